/*
 * Draws a heading, a lead-in and a connected list of five steps, each a coloured disc with a
 * picture beside a sentence. The steps are constant data; the theme supplies the gutter, from
 * which the sizes are derived, and the colours that the steps refer to by name.
 */
import { StyleSheet, View } from 'react-native';
import { ConnectedList } from '../../../../components/lists/ConnectedList';
import { MarkupText } from '../../../../components/older/widgets/MarkupText';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { withContentContainer } from '../../../../components/withContentContainer';
import {
  CODING_APPROACH_EVALUATION_IMG,
  CODING_APPROACH_FINDINGS_IMG,
  CODING_APPROACH_SOLUTIONS_IMG,
  CODING_APPROACH_TESTING_IDEAS_IMG,
  CODING_APPROACH_UNDERSTANDING_IMG,
} from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../../utils/sizes';

/**
 * The const assertion keeps each imageBackground a literal type, so that the compiler can check it
 * as a key of CLRS; as a plain string it could not be checked. Statements double as list keys and
 * must differ. The lead-in above the list says five steps in words, so adding or removing an entry
 * means changing that sentence too.
 */
const CODING_APPROACH_STEPS = [
  {
    statement: '<b>Understand</b> what the problem really is',
    image: CODING_APPROACH_UNDERSTANDING_IMG,
    imageBackground: 'PURPLE_1',
  },
  {
    statement: '<b>Evaluate</b> what you have to work with',
    image: CODING_APPROACH_EVALUATION_IMG,
    imageBackground: 'YELLOW_1',
  },
  {
    statement: 'Think of more than one of the <b>solutions</b>',
    image: CODING_APPROACH_SOLUTIONS_IMG,
    imageBackground: 'BLUE_1',
  },
  {
    statement: '<b>Test</b> the idea on something small',
    image: CODING_APPROACH_TESTING_IDEAS_IMG,
    imageBackground: 'ORANGE_1',
  },
  {
    statement: 'Look at what happens, and <b>find out</b> why',
    image: CODING_APPROACH_FINDINGS_IMG,
    imageBackground: 'GREEN_1',
  },
] as const;

export const CodingApproach = withContentContainer(() => {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Used for the discs and also as the list's elementWidth, so the list is told the real width of
  // what it connects. With a gutter of 16 the disc is 56 across with a radius of 28, and the
  // picture in it is 28 high, half the disc.
  const size = 3.5 * GUTTER;
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Text renderAs="h4" style={styles.centred} role="heading">
        Coding is like a language
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body2" style={styles.centred}>
        Who speaks it can talk to machines. On the way, children learn to think in five steps:
      </Text>
      <Separator heightX={1.5} />
      <ConnectedList
        data={CODING_APPROACH_STEPS}
        keyExtractor={({ statement }) => statement}
        elementWidth={size}
        connectorThickness={GUTTER / 8}
        connectorColor="GREY_2"
        maskColor="WHITE"
        ItemSeparatorComponent={() => <Separator heightX={1.5} />}
        renderItem={({ item: { statement, image, imageBackground } }) => (
          <View style={[styles.row, { gap: GUTTER }]}>
            <View
              style={[
                styles.disc,
                { width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS[imageBackground] },
              ]}
            >
              <RemoteImage {...image} {...getScaledImageByHeight(image, 1.75 * GUTTER)} alt="" />
            </View>
            <View style={styles.rest}>
              <MarkupText html={statement} lineHeight={1.25 * GUTTER} />
            </View>
          </View>
        )}
      />
    </View>
  );
});

/**
 * Without the flex in rest, a long statement could run past the row's edge instead of wrapping
 * beside its disc.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  disc: { alignItems: 'center', justifyContent: 'center' },
});
