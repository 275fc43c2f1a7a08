import { StyleSheet } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { Text } from '../../components/older/Text';
import { Pressable } from '../../components/Pressable';
import type { CountryOption } from '../../constants/countries';
import { useTheme } from '../../theme/useTheme';

type Props = { country: CountryOption; selected: boolean; onSelect: (country: CountryOption) => void };

export function CountryItem({ country, selected, onSelect }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const text = { size: 'medium', weight: selected ? 'bold' : 'light' } as const;
  return (
    <Pressable label="Country code pressed" aria-selected={selected} onPress={() => onSelect(country)}>
      <FlexView
        flexDirection="row"
        alignItems="center"
        height={2.25 * GUTTER}
        gutterX={1}
        background={selected ? 'BLUE_1' : undefined}
        style={{ gap: GUTTER }}
      >
        <Text size="medium" aria-hidden>
          {country.icon}
        </Text>
        <Text {...text} numberOfLines={1} style={styles.name}>
          {country.name}
        </Text>
        <Text {...text} align="right">{`+ ${country.code}`}</Text>
      </FlexView>
    </Pressable>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 } });
