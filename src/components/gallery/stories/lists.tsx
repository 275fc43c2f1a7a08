/*
 * Shows the list components, from a plain List through carousels to lists whose items are joined
 * by a line. Apart from the empty list, they draw on CHAPTERS, cut shorter where a story wants
 * fewer items, and Card or Step renders each entry. NODE ties Step to ConnectedList: it sizes the
 * circle and is also passed as elementWidth, so the two cannot drift apart.
 */
import { useTheme } from '../../../theme/useTheme';
import { FlexView } from '../../FlexView';
import { Carousel } from '../../lists/Carousel';
import { CarouselPaginated } from '../../lists/CarouselPaginated';
import { ConnectedList } from '../../lists/ConnectedList';
import { DashedLine } from '../../lists/DashedLine';
import { List } from '../../lists/List';
import { Separator } from '../../Separator';
import { Text } from '../../Text';
import type { Story } from '../story';

type Chapter = { id: string; title: string };
/**
 * The title doubles as the id, so two chapters with the same title would share an id.
 */
const CHAPTERS: Chapter[] = ['Fractions', 'Decimals', 'Angles', 'Graphs', 'Area'].map((title) => ({
  id: title,
  title,
}));
const NODE = 24;

const Card = ({ title, width }: { title: string; width?: number }) => (
  <FlexView background="BLUE_1" borderRadius={12} gutterX={1} gapX={1.5} width={width} alignItems="center">
    <Text renderAs="h4">{title}</Text>
  </FlexView>
);

function Step({ title, top }: { title: string; top?: boolean }) {
  // A radius of half the side turns the square into a circle: 24 by 24 with a radius of 12.
  const node = { width: NODE, height: NODE, borderRadius: NODE / 2 };
  return (
    <FlexView flexDirection="row" alignItems={top ? 'flex-start' : 'center'} gapX={0.5} style={{ gap: 12 }}>
      <FlexView background="GREEN_4" style={node} />
      <FlexView>
        <Text renderAs="body1Medium">{title}</Text>
        <Text renderAs="body3">Three lessons and a quiz</Text>
      </FlexView>
    </FlexView>
  );
}

const Gap = () => <Separator heightX={0.5} />;

function Sideways() {
  const { DEVICE_WIDTH, GUTTER } = useTheme().LAYOUT;
  // The negative margin widens the view by GUTTER on both sides, and the left and right padding
  // give the same amount back inside the carousel. Cards can thus scroll through the full width
  // while the first one still starts indented. The item width is stated twice, for Carousel and
  // for Card, and has to agree: on a device 400 wide both are 240.
  return (
    <FlexView style={{ marginHorizontal: -GUTTER }}>
      <Carousel
        data={[{ id: 'Long', title: 'Numbers to a million and beyond' }, ...CHAPTERS]}
        itemWidth={0.6 * DEVICE_WIDTH}
        separatorWidth={GUTTER}
        leftPadding={GUTTER}
        rightPadding={GUTTER}
        renderItem={({ item }) => <Card title={item.title} width={0.6 * DEVICE_WIDTH} />}
      />
    </FlexView>
  );
}

/**
 * Widened by the same negative margin, but here every page brings its own gutter around the card.
 */
const Pages = () => (
  <FlexView style={{ marginHorizontal: -useTheme().LAYOUT.GUTTER }}>
    <CarouselPaginated
      data={CHAPTERS}
      renderItem={({ item }) => (
        <FlexView gutterX={1}>
          <Card title={item.title} />
        </FlexView>
      )}
    />
  </FlexView>
);

export const stories: Story[] = [
  {
    name: 'List, and one that is empty',
    // The second list has no data, so renderItem has nothing to draw and the heading and the empty
    // text are what it has to show.
    Example: () => (
      <>
        <List data={CHAPTERS.slice(0, 2)} renderItem={({ item }) => <Card {...item} />} ItemSeparatorComponent={Gap} />
        <List
          data={[]}
          renderItem={() => null}
          ListHeaderComponent={() => <Text renderAs="body1Medium">Homework</Text>}
          ListEmptyComponent={() => <Text renderAs="body2">Nothing to do today</Text>}
        />
      </>
    ),
  },
  { name: 'Carousel', Example: Sideways },
  { name: 'CarouselPaginated', Example: Pages },
  {
    name: 'ConnectedList',
    Example: () => (
      <ConnectedList
        data={CHAPTERS.slice(0, 3)}
        elementWidth={NODE}
        connectorThickness={2}
        connectorColor="GREEN_4"
        maskColor="WHITE"
        renderItem={({ item }) => <Step {...item} />}
      />
    ),
  },
  {
    name: 'ConnectedList, dashed, with its nodes at the top',
    // These settings belong together: Step puts its circle at the start of the row, itemsCentered
    // is off to match, and top is 12, half the height of the circle.
    Example: () => (
      <ConnectedList
        dashed
        itemsCentered={false}
        top={NODE / 2}
        data={CHAPTERS.slice(0, 3)}
        elementWidth={NODE}
        connectorThickness={2}
        connectorDashLength={4}
        connectorColor="GREY_3"
        maskColor="WHITE"
        renderItem={({ item }) => <Step top {...item} />}
      />
    ),
  },
  {
    name: 'DashedLine',
    Example: () => (
      <>
        <DashedLine horizontal color="GREY_4" />
        <DashedLine horizontal color="PURPLE_5" thickness={4} dashLength={10} length={200} />
      </>
    ),
  },
];
