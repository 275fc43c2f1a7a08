/*
 * Shows what the active student will get out of an elective: a heading with the student's short
 * name, the film, the topics and the outcomes. The film's player decides for itself whether it has
 * an address it can show. The two lists are checked here instead, so that an empty one takes its
 * heading and gaps away with it. Outcomes are drawn one by one through `OutcomeView`.
 */
import { StyleSheet, View } from 'react-native';
import { Bullet } from '../../../../components/marks';
import { Text } from '../../../../components/older/Text';
import { Separator } from '../../../../components/Separator';
import { SVGImage } from '../../../../components/SVGImage';
import { useActiveStudent } from '../../../../hooks/useActiveStudent';
import { useTheme } from '../../../../theme/useTheme';
import { getShortName } from '../../../../utils/students';
import { VideoPlayer } from './VideoPlayer';

/**
 * The title is also the React key in the list, so two outcomes of one course must not share a
 * title.
 */
type Outcome = { title: string; text?: string };
type Props = { videoUrl?: string; topicsCovered: string[]; outcomes: Outcome[] };

/**
 * Topics run together as one text: ["Loops", "Events"] becomes "Loops. Events", with no full stop
 * after the last.
 */
export function Learnings({ videoUrl, topicsCovered, outcomes }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { name } = useActiveStudent();
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Text size="large" weight="bold" align="center" role="heading">
        {`What will ${getShortName(name)} learn?`}
      </Text>
      <Separator heightX={1} />
      <VideoPlayer videoUrl={videoUrl} />
      {topicsCovered.length > 0 && (
        <>
          <Separator heightX={1} />
          <Text weight="bold" role="heading">
            TOPICS MASTERED
          </Text>
          <Separator heightX={0.5} />
          <Text size="medium">{topicsCovered.join('. ')}</Text>
        </>
      )}
      {outcomes.length > 0 && (
        <>
          <Separator heightX={1} />
          <Text weight="bold" role="heading">
            OUTCOMES
          </Text>
          {outcomes.map((outcome) => (
            <OutcomeView key={outcome.title} {...outcome} />
          ))}
        </>
      )}
    </View>
  );
}

/**
 * The bullet's own top margin lowers it towards the middle of the title's first line.
 */
function OutcomeView({ title, text }: Outcome) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER, marginTop: GUTTER / 2 }]}>
      <View style={{ marginTop: GUTTER / 2 }}>
        <SVGImage SVGComponent={Bullet} width={GUTTER / 2} fill={COLORS.SUN} />
      </View>
      <View style={styles.text}>
        <Text size="medium" weight="bold">
          {title}
        </Text>
        {text && <Text size="medium">{text}</Text>}
      </View>
    </View>
  );
}

/**
 * `flex: 1` holds the text to the width left beside the bullet, so long outcomes wrap there.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { flex: 1 } });
