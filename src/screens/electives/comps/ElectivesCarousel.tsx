/*
 * Shows a list of electives as a horizontal row of cards under a heading, or nothing at all when
 * the list is empty. The heading has two forms: the primary one with a "know more" link and an
 * arrow to the full catalogue, and a plain one that only names a category. One navType runs
 * through the whole row: it reaches the cards and the arrow, and the arrow also hands it on to the
 * catalogue screen as a param.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { Text } from '../../../components/older/Text';
import { Pressable } from '../../../components/Pressable';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import { useOpenRoute } from '../../../hooks/openRoute';
import { ALL_ELECTIVES_SCREEN, ELECTIVES_KNOW_MORE_BOTTOM_SHEET } from '../../../routes';
import type { ElectiveRecord } from '../../../store/resources/electives';
import { useTheme } from '../../../theme/useTheme';
import { type NavType, useOpenAs } from '../openElective';
import { Elective } from './Elective';

const Arrow = svgPicture(16, 16, [{ d: 'M5.3 1.3 3.9 2.7 9.2 8l-5.3 5.3 1.4 1.4L12 8z' }]);

/**
 * Shared by the row and its header. All three are optional, so the row fills in its defaults
 * before it passes them down.
 */
type HeaderProps = { renderAs?: 'primary' | 'category'; categoryName?: string; navType?: NavType };
type Props = HeaderProps & { data: ElectiveRecord[] };

export function ElectivesCarousel({ data, renderAs = 'primary', categoryName = '', navType = 'navigate' }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Leaves before the heading is drawn, so an empty category doesn't show a title with nothing
  // under it.
  if (data.length === 0) return null;
  // One width serves both the carousel's itemWidth and the card itself; they must stay equal, or
  // the slots and the cards in them would differ. With a gutter of 16 a card is 200 wide.
  const width = 12.5 * GUTTER;
  return (
    <View style={{ backgroundColor: CLRS.GREY_1, paddingVertical: GUTTER }}>
      <ElectivesHeader renderAs={renderAs} categoryName={categoryName} navType={navType} />
      <Separator heightX={1} />
      <Carousel
        data={data}
        keyExtractor={({ tov_program }) => String(tov_program.id)}
        itemWidth={width}
        separatorWidth={GUTTER}
        leftPadding={GUTTER}
        rightPadding={GUTTER}
        // A catalogue has many rows: none draws more cards than somebody may soon see.
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={5}
        renderItem={({ item }) => <Elective data={item} width={width} navType={navType} />}
      />
    </View>
  );
}

/**
 * Both openers are fetched before the category form returns, because hooks must run in the same
 * order on each render, whichever form is drawn. The sheet behind "know more" opens through the
 * plain opener; only the arrow follows navType.
 */
function ElectivesHeader({ renderAs, categoryName, navType = 'navigate' }: HeaderProps) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const openAs = useOpenAs(navType);
  if (renderAs === 'category') {
    return (
      <View style={{ paddingHorizontal: GUTTER }}>
        <Text size="medium" weight="medium" renderAs="light" role="heading">
          {categoryName}
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.row, styles.spread, { paddingHorizontal: GUTTER }]}>
      <View>
        <Text size="large" weight="bold" color={COLORS.BLACK} role="heading">
          Electives
        </Text>
        <View style={styles.row}>
          <Text size="medium" renderAs="light">
            {'Math Beyond School, '}
          </Text>
          <Pressable label="Electives Know More" onPress={() => open(ELECTIVES_KNOW_MORE_BOTTOM_SHEET)}>
            <Text size="medium" weight="medium" color={COLORS.SKY_DARK}>
              know more
            </Text>
          </Pressable>
        </View>
      </View>
      <Pressable
        label="All Elective Arrow"
        aria-label="All electives"
        hitSlop={GUTTER}
        alignSelf="center"
        onPress={() => openAs(ALL_ELECTIVES_SCREEN, { navType })}
      >
        <SVGImage SVGComponent={Arrow} width={GUTTER} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  spread: { justifyContent: 'space-between' },
});
