/*
 * Small parts shared by the elective card and the header of the elective's page: a progress bar, a
 * line of hashtags and a rating chip. Each draws from its props and the theme and keeps no state.
 * Tags leaves the choice of the state word to getStateTag and only picks its colour.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import { useOwnStop } from '../../../device/PlatformPressable';
import type { ElectiveRecord } from '../../../store/resources/electives';
import { useTheme } from '../../../theme/useTheme';
import { getStateTag } from '../electivesData';

const Star = svgPicture(16, 16, [{ d: 'M8 1l2.1 4.5 4.9.6-3.6 3.4.9 4.9L8 12l-4.3 2.4.9-4.9L1 6.1l4.9-.6z' }]);

type ProgressProps = { progressValue: number; renderAs?: 'primary' | 'secondary' };

/**
 * Takes a percentage from 0 to 100 and doesn't clamp it, so callers pass what getProgress has
 * already limited. A value of 37.5 fills 37.5% of the width and is announced as 38. The secondary
 * form is thinner and has square ends, to lie along the edge of a picture.
 */
export function ProgressBar({ progressValue, renderAs = 'primary' }: ProgressProps) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const isStop = useOwnStop();
  const isThin = renderAs === 'secondary';
  const track = { height: (isThin ? 0.3 : 0.8) * GUTTER, borderRadius: isThin ? 0 : GUTTER };
  const fill = {
    width: `${progressValue}%` as const,
    backgroundColor: COLORS.CARIBBEAN_GREEN,
    borderTopRightRadius: GUTTER,
    borderBottomRightRadius: GUTTER,
  };
  return (
    <View
      accessible={isStop}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progressValue)}
      style={[styles.clipped, track]}
    >
      <View style={[StyleSheet.absoluteFill, styles.track, { backgroundColor: CLRS.REAL_BLACK }]} />
      {progressValue > 0 && <View style={[styles.fill, fill]} />}
    </View>
  );
}

type TagsProps = { courseHashtag: string; userProgram?: ElectiveRecord['user_program']; title?: string };

/**
 * A title turns this into the page's heading block: the tags are centred and the title follows as
 * a heading. Without one, only the row of tags is drawn, aligned as its parent has it. At most one
 * state word appears, after the course.
 */
export function Tags({ courseHashtag, userProgram, title }: TagsProps) {
  const { LAYOUT, COLORS } = useTheme();
  const state = getStateTag(userProgram);
  return (
    <View style={title ? styles.centred : undefined}>
      <View style={[styles.row, { gap: LAYOUT.GUTTER / 2 }]}>
        {courseHashtag && (
          <Text size="small" weight="medium" color={COLORS.SUN} numberOfLines={1}>{`#${courseHashtag}`}</Text>
        )}
        {state && (
          <Text
            size="small"
            weight="medium"
            color={state === 'Recommended' ? COLORS.HEART : COLORS.CARIBBEAN_GREEN}
          >{`#${state}`}</Text>
        )}
      </View>
      {title && (
        <Text size="xlarge" weight="bold" align="center" role="heading">
          {title}
        </Text>
      )}
    </View>
  );
}

/**
 * The label on the chip speaks for the whole, so the number inside is hidden from screen readers
 * and isn't read twice.
 */
export function Rating({ rating }: { rating: number | string }) {
  const { LAYOUT, CLRS, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View
      aria-label={`Rated ${rating}`}
      style={[
        styles.row,
        styles.chip,
        { backgroundColor: CLRS.WHITE_70, gap: GUTTER / 4, paddingHorizontal: GUTTER / 2 },
      ]}
    >
      <SVGImage SVGComponent={Star} width={GUTTER} fill={COLORS.SUN} />
      <Text weight="bold" color={COLORS.BLACK} aria-hidden>
        {rating}
      </Text>
    </View>
  );
}

/**
 * The dark track is faint through opacity, so it has to be a sibling of the fill: on the outer
 * view the opacity would fade the green part too.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  track: { opacity: 0.12 },
  fill: { height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { alignItems: 'center' },
  chip: { borderRadius: 16, paddingVertical: 2 },
});
