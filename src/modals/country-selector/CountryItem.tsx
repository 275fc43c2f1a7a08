/*
 * Draws one country as a radio row with its icon, name and dial code. It keeps no state: the
 * parent says whether the row is selected and gets the whole country back on a press.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../components/older/Text';
import { Pressable } from '../../components/Pressable';
import type { CountryOption } from '../../constants/countries';
import { useTheme } from '../../theme/useTheme';

type Props = { country: CountryOption; selected: boolean; onSelect: (country: CountryOption) => void };

export function CountryItem({ country, selected, onSelect }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The list's "No results found!" message uses the same 2.25 gutters of height, so change the two
  // together.
  const size = { height: 2.25 * GUTTER, paddingHorizontal: GUTTER, gap: GUTTER };
  const weight = selected ? 'bold' : 'light';
  return (
    <Pressable
      label="Country code pressed"
      role="radio"
      aria-checked={selected}
      onPress={() => onSelect(country)}
      style={[styles.row, size, selected && { backgroundColor: CLRS.BLUE_1 }]}
    >
      <Text size="medium" aria-hidden>
        {country.icon}
      </Text>
      <Text size="medium" weight={weight} numberOfLines={1} style={styles.name}>
        {country.name}
      </Text>
      <Text size="medium" weight={weight} align="right">{`+ ${country.code}`}</Text>
    </Pressable>
  );
}

/**
 * The name takes the width that is left, which keeps the code at the right edge and cuts a long
 * name to its one line.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, name: { flex: 1 } });
