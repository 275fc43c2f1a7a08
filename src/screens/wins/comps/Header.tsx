/*
 * Draws the heading of a section of wins, with a lock where the item is locked and an info button
 * at the right end. The theme picks the background, text and icon colours together, and the button
 * opens the route that the item carries.
 */
import { StyleSheet } from 'react-native';
import { Container } from '../../../components/Container';
import { FlexView } from '../../../components/FlexView';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_INFO_IMG, SYSTEM_ICON_LOCK_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import type { WinsItem } from '../winsItems';

/**
 * Derived from the title member of WinsItem, so a change to that item reaches these props by
 * itself. The type field has done its work by then and is dropped.
 */
type Props = Omit<Extract<WinsItem, { type: 'title' }>, 'type'>;

/** The lock is a mark only: it disables nothing. */
export function Header({ heading, theme, locked, route }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const isDark = theme === 'DARK';
  const tintColor = isDark ? CLRS.GREY_4 : CLRS.BLACK_75;
  const [lock, info] = [1.25 * GUTTER, 1.5 * GUTTER];
  // The button's hitSlop adds 0.75 GUTTER on each side, so an icon of 1.5 GUTTER can be touched
  // over 3. Its picture has an empty alt because the button already carries a spoken label.
  return (
    <FlexView background={isDark ? 'BLACK' : 'WHITE'}>
      <Container inherit={false} gutterX={1.5} style={styles.row}>
        <Text renderAs="h5" color={isDark ? 'WHITE' : 'BLACK'} role="heading">
          {heading}
        </Text>
        {locked && (
          <RemoteImage
            {...SYSTEM_ICON_LOCK_IMG}
            width={lock}
            height={lock}
            tintColor={tintColor}
            alt="Locked"
            style={{ marginLeft: GUTTER / 4 }}
          />
        )}
        <Pressable
          label={heading}
          aria-label={`About ${heading}`}
          feedback
          hitSlop={0.75 * GUTTER}
          style={styles.end}
          onPress={() => open(route.name)}
        >
          <RemoteImage {...SYSTEM_ICON_INFO_IMG} width={info} height={info} tintColor={tintColor} alt="" />
        </Pressable>
      </Container>
    </FlexView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  end: { marginLeft: 'auto' },
});
