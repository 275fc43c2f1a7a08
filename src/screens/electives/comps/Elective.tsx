/*
 * Draws one elective as a pressable card: a square picture with overlays, then tags, a one-line
 * name and a short description. A press opens the elective's page by its program id, through the
 * opener that useOpenAs picks for navType, so the caller decides how pages stack. The state in
 * user_program chooses the overlay: a finished one gets a veil and a tick, a started one a
 * progress bar fed by getProgress. The card keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import { ELECTIVE_SCREEN } from '../../../routes';
import type { ElectiveRecord } from '../../../store/resources/electives';
import { useTheme } from '../../../theme/useTheme';
import { getProgress } from '../electivesData';
import { type NavType, useOpenAs } from '../openElective';
import { ProgressBar, Rating, Tags } from './pieces';

/**
 * The disc has no colour here and gets its fill where it is drawn; the tick brings its own white
 * stroke and no fill, so it stays a line.
 */
const FinishedMark = svgPicture(32, 32, [
  { d: 'M16 1a15 15 0 1 0 0 30 15 15 0 0 0 0-30Z' },
  { d: 'm9 16.5 5 5 9.5-10', fill: 'none', stroke: '#FFFFFF', strokeWidth: 3, strokeLinecap: 'round' },
]);

type Props = { data: ElectiveRecord; width: number; navType: NavType };

/**
 * The caller sets the width, and the picture takes it as its height too. The description box is
 * three gutters high whether the text fills one line or two, so the length of a text doesn't
 * change the height of a card.
 */
export function Elective({ data, width, navType }: Props) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenAs(navType);
  // Only tov_program is read without a guard. The other three may be absent: no course gives an
  // empty hashtag, no chapter gives a progress of 0.
  const { tov_program, user_program, course, chapter } = data;
  const isFinished = user_program?.state === 'FINISHED';
  const look = {
    height: width,
    borderTopLeftRadius: GUTTER,
    borderTopRightRadius: GUTTER,
    backgroundColor: CLRS.YELLOW_4,
  };
  return (
    <Pressable label="Elective Pressed" onPress={() => open(ELECTIVE_SCREEN, { id: tov_program.id })}>
      <Card borderRadius={16} width={width} style={styles.card}>
        <View style={[styles.picture, look]}>
          {tov_program.image_url && <RemoteImage url={tov_program.image_url} width={width} height={width} alt="" />}
          {isFinished && (
            <>
              <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: CLRS.WHITE }]} />
              <View style={[styles.over, { right: GUTTER / 2, bottom: GUTTER / 2 }]}>
                <SVGImage SVGComponent={FinishedMark} width={2 * GUTTER} fill={COLORS.CARIBBEAN_GREEN} />
              </View>
            </>
          )}
          {user_program?.state === 'STARTED' && (
            <View style={[styles.over, styles.edge]}>
              <ProgressBar renderAs="secondary" progressValue={getProgress(chapter?.sheets_progress)} />
            </View>
          )}
          {tov_program.rating !== undefined && (
            <View style={[styles.over, { left: GUTTER / 4, top: GUTTER / 4 }]}>
              <Rating rating={tov_program.rating} />
            </View>
          )}
        </View>
        <View style={{ padding: GUTTER, paddingTop: GUTTER / 2 }}>
          <Tags courseHashtag={course?.course_hashtag ?? ''} userProgram={user_program} />
          <Separator heightX={0.25} />
          <Text size="medium" weight="bold" color={COLORS.BLACK} numberOfLines={1}>
            {tov_program.name}
          </Text>
          <Separator heightX={0.25} />
          <View style={{ height: 3 * GUTTER }}>
            <Text color={CLRS.BLACK_75} numberOfLines={2}>
              {tov_program.description}
            </Text>
          </View>
        </View>
      </Card>
    </Pressable>
  );
}

/**
 * The veil is a layer of its own because opacity also fades children: on the picture's view it
 * would fade the tick as well.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  picture: { overflow: 'hidden' },
  over: { position: 'absolute' },
  edge: { left: 0, right: 0, bottom: 0 },
  veil: { opacity: 0.5 },
});
