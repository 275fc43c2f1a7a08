/*
 * Shows quotes about coding as a paginated carousel of cards, with an avatar beside the words and
 * a large tinted quotation mark behind them. QUOTES supplies the content, and the page index picks
 * the mark's tint from TINTS. Paddings and negative margins are balanced against each other so
 * that the card's shadow isn't cut off.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselPaginated } from '../../../components/lists/CarouselPaginated';
import { Quote } from '../../../components/marks';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import {
  QUOTE_AUTHOR_1_AVATAR_IMG,
  QUOTE_AUTHOR_2_AVATAR_IMG,
  QUOTE_AUTHOR_3_AVATAR_IMG,
  QUOTE_AUTHOR_4_AVATAR_IMG,
} from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

/**
 * The array's order is the order of the pages. The author string is the React key and is printed
 * after a dash, so it must be unique and include the profession.
 */
const QUOTES = [
  {
    author: 'Emil Varga, founder',
    quote: 'I learned to code to save myself an hour. It gave me a company.',
    image: QUOTE_AUTHOR_1_AVATAR_IMG,
  },
  {
    author: 'Rosa Adeyemi, astronaut',
    quote: 'Code is how we ask a machine for help. Every child should know how to ask.',
    image: QUOTE_AUTHOR_2_AVATAR_IMG,
  },
  {
    author: 'Margit Holm, surgeon',
    quote: 'My best tool was written by somebody who began with a game of snake.',
    image: QUOTE_AUTHOR_4_AVATAR_IMG,
  },
  {
    author: 'Tomás Arrieta, film maker',
    quote: 'You don’t have to become a programmer. You will think more clearly anyway.',
    image: QUOTE_AUTHOR_3_AVATAR_IMG,
  },
];

/**
 * Taken in turn by page: index 3 gets the grass tint, and a fifth quote would start again with the
 * sun, since 4 % 4 is 0. The remainder stays within the array, so the fallback at the lookup
 * serves the type checker.
 */
const TINTS = ['SUN_XXLIGHT', 'SKY_XXLIGHT', 'HEART_XXLIGHT', 'GRASS_XXLIGHT'] as const;

/** What people who made their way say about learning to code. */
export function Quotes() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The pages cut off what lies beyond them: the card's shadow needs room above it.
  const mark = { left: 0.375 * GUTTER, top: -0.25 * GUTTER };
  // The outer View moves up by half a gutter and each page pads its top by the same amount. The
  // two cancel out: the card stays where it was while the page reaches 8 higher when GUTTER is 16.
  // Change one and the other must follow.
  return (
    <View style={{ marginTop: -GUTTER / 2 }}>
      <CarouselPaginated
        data={QUOTES}
        keyExtractor={({ author }) => author}
        paginatorGapWidth={0}
        paginatorSize={GUTTER / 2}
        renderItem={({ item, index }) => (
          <View style={{ paddingHorizontal: GUTTER, paddingTop: GUTTER / 2 }}>
            <Card gutter={GUTTER} gap={GUTTER} borderRadius={GUTTER}>
              <View style={[styles.row, { gap: GUTTER }]}>
                <RemoteImage {...item.image} {...getScaledImageByWidth(item.image, 3.5 * GUTTER)} alt="" />
                <View style={styles.rest}>
                  <View style={[styles.mark, mark]}>
                    <SVGImage
                      SVGComponent={Quote}
                      width={4 * GUTTER}
                      fill={COLORS[TINTS[index % TINTS.length] ?? 'SUN_XXLIGHT']}
                    />
                  </View>
                  <Text lineHeight={1.25 * GUTTER}>{item.quote}</Text>
                  <Separator heightX={0.25} />
                  <Text weight="bold" lineHeight={1.25 * GUTTER}>{`- ${item.author}`}</Text>
                </View>
              </View>
            </Card>
            <Separator heightX={1} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The mark is absolute within the text column, so it takes no room there, and it comes before the
 * words in the tree, so they are painted over it. The text column's flex makes long quotes wrap
 * beside the avatar.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  rest: { flex: 1 },
  mark: { position: 'absolute' },
});
