/*
 * Draws the top of a timeline sheet: a coloured strip with an icon, a title and an optional time
 * label, and apart from it a row with a day's score and streak. The whole strip is one button that
 * calls `onPress`, and its type picks the background. For `numDojo` a picture lies behind the
 * text, and the strip's measured height is fed back into state so that the picture covers it. Both
 * rows share one style and take their spacing from the theme.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { TIMELINE_NUMDOJO_HEADER_IMG } from '../../../img';
import type { TimelineSheetHeader, TimelineSheetParams } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { counted } from '../../../utils/words';
import { TimelineIcon } from '../icons/IconComponents';

/**
 * The params may leave the type out; a caller has to settle on one before it draws the header.
 */
type Type = NonNullable<TimelineSheetParams['type']>;

/**
 * As a full `Record`, this stops compiling when the params gain a type that has no colour here.
 */
const BACKGROUNDS: Record<Type, string> = {
  primary: COLORS.SKY_DARK,
  secondary: COLORS.ASH,
  alert: COLORS.HEART,
  puzzle: COLORS.HELIOTROPE,
  numDojo: COLORS.SKY_XDARK,
};

type Props = { header: TimelineSheetHeader; type: Type; onPress: () => void };

/** Its colour tells the kind. */
export function Header({ header: { title, dateTimeLabel, mainIcon }, type, onPress }: Props) {
  const { GUTTER, CONTAINER_WIDTH, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = useTheme().LAYOUT;
  // On narrow phones the header outgrows the picture's own height.
  const [height, setHeight] = useState(0);
  // Gives the least height of the picture. Before the first layout `height` is 0, so this one
  // counts; if it is 120 and the strip then measures 150, the picture is stretched to 150.
  const picture = getScaledImageByWidth(TIMELINE_NUMDOJO_HEADER_IMG, CONTAINER_WIDTH);
  // `paddingTop` wins over `padding` at the top: with a gutter of 16 and a handle of 24 that is 12
  // + 8 = 20 above and 16 on the other sides.
  const space = { padding: GUTTER, paddingTop: BOTTOM_SHEET_DRAG_HANDLER_HEIGHT / 2 + GUTTER / 2, gap: GUTTER };
  // The picture comes before the icon and the text so that they are painted over it.
  return (
    <Pressable aria-label={`${title}, close`} onPress={onPress}>
      <View
        style={[styles.row, space, { backgroundColor: BACKGROUNDS[type] }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {type === 'numDojo' && (
          <View style={styles.picture}>
            <RemoteImage
              {...TIMELINE_NUMDOJO_HEADER_IMG}
              width={CONTAINER_WIDTH}
              height={Math.max(picture.height, height)}
              resizeMode="stretch"
              alt=""
            />
          </View>
        )}
        <TimelineIcon icon={mainIcon} />
        <View style={styles.text}>
          {dateTimeLabel !== '' && (
            <Text size="small" color={COLORS.WHITE}>
              {dateTimeLabel}
            </Text>
          )}
          <Text size="medium" weight="bold" color={COLORS.WHITE}>
            {title}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

/** What a day of practice came to. */
export function ScoreAndStreak({
  sessionAccuracy = 0,
  streak = 0,
}: Pick<TimelineSheetParams, 'sessionAccuracy' | 'streak'>) {
  const { GUTTER } = useTheme().LAYOUT;
  // The accuracy is rounded here, so 79.6 reads 80/100, whereas the sheets of a block cut theirs.
  return (
    <View style={[styles.row, { height: 5 * GUTTER, backgroundColor: COLORS.SUN_XXLIGHT }]}>
      <View style={styles.half}>
        <Text style={styles.faint}>Score</Text>
        <Text size="medium">
          <Text size="medium" weight="bold">
            {Math.round(sessionAccuracy)}
          </Text>
          /100
        </Text>
      </View>
      <View style={styles.half}>
        <Text style={styles.faint}>Streak</Text>
        <Text size="medium" weight="bold">
          {counted(streak, 'day')}
        </Text>
      </View>
    </View>
  );
}

/**
 * `picture` is out of the flow: its height can't push the strip and set off another measuring.
 * `row` clips what sticks out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, left: 0 },
  text: { flex: 1 },
  half: { flex: 1, alignItems: 'center' },
  faint: { opacity: 0.5 },
});
