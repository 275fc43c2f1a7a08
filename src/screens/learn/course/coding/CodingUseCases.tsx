/*
 * Draws a heading and a carousel of professions, with a table laid over the carousel. The table
 * belongs to no page, so it keeps its place while the pages move. Its position is worked out from
 * the size of the pictures, which is why one size is used for all of them.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../../components/Container';
import { CarouselPaginated } from '../../../../components/lists/CarouselPaginated';
import { MarkupText } from '../../../../components/older/widgets/MarkupText';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import {
  CODING_USECASE_DOCTOR_IMG,
  CODING_USECASE_GAME_DEV_IMG,
  CODING_USECASE_LAPTOP_TABLE_IMG,
  CODING_USECASE_SCIENTISTS_IMG,
} from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';
import { Heading, Lead } from '../../comps/texts';

const CODING_USE_CASES = [
  {
    statement: '<b>Doctors</b> write small programs that find a sick cell among thousands of healthy ones.',
    image: CODING_USECASE_DOCTOR_IMG,
  },
  {
    statement: '<b>Designers</b> let a program draw a hundred versions, and then choose the best one.',
    image: CODING_USECASE_GAME_DEV_IMG,
  },
  {
    statement: '<b>Scientists</b> try tomorrow’s weather on a computer before it comes.',
    image: CODING_USECASE_SCIENTISTS_IMG,
  },
];

/** Professions slide by behind a table that stands still. */
export function CodingUseCases() {
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = useTheme().LAYOUT;
  // Measured on the first picture and applied to the others as well, so they should share its
  // proportions. The 5 gutters are the page's padding of 2.5 on either side.
  const picture = getScaledImageByWidth(CODING_USECASE_DOCTOR_IMG, CONTAINER_WIDTH - 5 * GUTTER);
  const table = getScaledImageByWidth(CODING_USECASE_LAPTOP_TABLE_IMG, CONTAINER_WIDTH - 4 * GUTTER);
  const inset = (DEVICE_WIDTH - CONTAINER_WIDTH) / 2;
  // Brings the table's lower edge level with the picture's: a picture 300 high and a table 80 high
  // give 220.
  const top = picture.height - table.height;
  // The table is drawn twice. The first copy lies a gutter lower and a little to the right, and
  // the second is painted over it. An offset of 2 gutters centres a table that is 4 gutters
  // narrower than the container.
  const places = [
    { left: inset + 2.375 * GUTTER, top: top + GUTTER },
    { left: inset + 2 * GUTTER, top },
  ];
  return (
    <View>
      <Container>
        <Heading>Coding is no longer optional</Heading>
        <Separator heightX={1} />
        <Lead gutter={2 * GUTTER}>In less than a decade, almost every meaningful career will require coding</Lead>
      </Container>
      <Separator heightX={2} />
      <View>
        <CarouselPaginated
          data={CODING_USE_CASES}
          keyExtractor={({ statement }) => statement}
          renderItem={({ item }) => (
            <View style={[styles.column, { paddingHorizontal: 2.5 * GUTTER }]}>
              <RemoteImage {...item.image} {...picture} alt="" />
              <Separator heightX={1.25} />
              <MarkupText html={item.statement} align="center" lineHeight={1.25 * GUTTER} />
            </View>
          )}
        />
        {places.map((place) => (
          <View key={place.left} style={[styles.table, place]}>
            <RemoteImage {...CODING_USECASE_LAPTOP_TABLE_IMG} {...table} alt="" />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The table takes no touches, so a swipe that begins on it still reaches the carousel beneath.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  table: { position: 'absolute', pointerEvents: 'none' },
});
