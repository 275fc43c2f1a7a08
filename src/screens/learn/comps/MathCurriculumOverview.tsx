/*
 * Presents the math curriculum of one grade: heading, animation and the chapters in two numbered
 * columns. The chapters are split in half, and baseIndex carries the numbering from the first
 * column into the second. A button for the detailed curriculum appears when its URL passes
 * isWebAddress.
 */
import { StyleSheet, View } from 'react-native';
import { ConnectedList } from '../../../components/lists/ConnectedList';
import { Text } from '../../../components/older/Text';
import { Separator } from '../../../components/Separator';
import { TextButton } from '../../../components/TextButton';
import { withContentContainer } from '../../../components/withContentContainer';
import { gradeLabel } from '../../../constants/grades';
import { useTheme } from '../../../theme/useTheme';
import { isWebAddress, openURL } from '../../../utils/urls';
import { CurriculumLottieCard } from './CurriculumLottieCard';
import { Heading, Lead } from './texts';

type Props = {
  grade: number;
  /**
   * In teaching order, as their positions become the printed numbers. A name is also the key in
   * its column's list, so it must not occur twice there.
   */
  chapters: readonly string[];
  detailedCurriculumUrl?: string;
  isInViewport: boolean;
};

export const MathCurriculumOverview = withContentContainer((props: Props) => {
  // The default lets isWebAddress and openURL take a plain string when the URL is left out.
  const { grade, chapters, detailedCurriculumUrl = '', isInViewport } = props;
  const { GUTTER } = useTheme().LAYOUT;
  // Rounded up, so the first column gets the odd chapter: 5 chapters give 3 and 2, numbered 1 to 3
  // and 4 to 5. A single chapter gives 1, and the second column is left out, so the first has the
  // full width. With no chapters the block is skipped.
  const half = Math.ceil(chapters.length / 2);
  return (
    <View style={[styles.column, { paddingHorizontal: GUTTER }]}>
      <Heading>{`Our math curriculum for\n${gradeLabel(grade)}`}</Heading>
      <Separator heightX={0.5} />
      <Lead gutter={GUTTER}>
        Made by teachers who have taught this grade for years, and by people who love puzzles.
      </Lead>
      <Separator heightX={1.5} />
      <CurriculumLottieCard grade={grade} isInViewport={isInViewport} />
      <Separator heightX={2} />
      {chapters.length > 0 && (
        <View style={[styles.row, { gap: GUTTER, paddingHorizontal: GUTTER / 2 }]}>
          <Chapters chapters={chapters.slice(0, half)} baseIndex={0} />
          {chapters.length > 1 && <Chapters chapters={chapters.slice(half)} baseIndex={half} />}
        </View>
      )}
      {isWebAddress(detailedCurriculumUrl) && (
        <>
          <Separator heightX={1.5} />
          <TextButton
            label="View Detailed Curriculum"
            alignSelf="center"
            onPress={() => openURL(detailedCurriculumUrl)}
          />
        </>
      )}
    </View>
  );
});

/** One column of numbered chapters. */
function Chapters({ chapters, baseIndex }: { chapters: readonly string[]; baseIndex: number }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Used for the circle and as the list's elementWidth, so both must change together for the
  // connector to keep matching the circles. It is 24 when GUTTER is 16.
  const size = 1.5 * GUTTER;
  // The fill is the same grey as the connector's, named here by value and there by its key GREY_2,
  // so that circles and line look like one piece.
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.GREY_2 };
  return (
    <View style={styles.rest}>
      <ConnectedList
        data={chapters}
        keyExtractor={(chapter) => chapter}
        elementWidth={size}
        connectorThickness={GUTTER / 8}
        connectorColor="GREY_2"
        maskColor="WHITE"
        itemsCentered={false}
        ItemSeparatorComponent={() => <Separator heightX={1} />}
        renderItem={({ item, index }) => (
          <View style={[styles.row, { gap: GUTTER / 2 }]}>
            <View style={[styles.circle, circle]}>
              <Text size="small" weight="bold" renderAs="light">
                {baseIndex + index + 1}
              </Text>
            </View>
            <Text lineHeight={1.25 * GUTTER} style={styles.rest}>
              {item}
            </Text>
          </View>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
