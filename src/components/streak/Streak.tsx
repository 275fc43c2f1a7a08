/*
 * Draws the streak card: a picture and text for the current status, a strip of days that opens at
 * this week, and a footer with the longest streak and the coins. One StreakSummary feeds all
 * three: statusOf makes a status and a button label of it, getSessionData makes the cells, and the
 * footer reads it directly. The strip at first draws just the days in view and the rest once it is
 * moved. The game button appears in the light theme only.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useResourceList } from '../../hooks/useResource';
import { INACTIVE_STREAK_IMG, STREAK_LOST_IMG, STREAK_PROGRESS_IMG } from '../../img';
import type { PictureRecord } from '../../img/picture';
import type { StreakSummary } from '../../store/resources/streakSummary';
import { useTheme } from '../../theme/useTheme';
import { getCompactIntegerValue } from '../../utils/numbers';
import { counted } from '../../utils/words';
import { Button } from '../Button';
import { Text } from '../older/Text';
import { Touchable } from '../older/Touchable';
import { RemoteImage } from '../RemoteImage';
import { Separator } from '../Separator';
import { SVGImage } from '../SVGImage';
import { DayCell, useStripColors } from './cells';
import { CloseMark, CoinMark } from './drawings';
import { getSessionData, type StreakStatus as Status, type StreakDayCell, statusOf } from './sessionData';

type Props = {
  streakSummary?: StreakSummary;
  /** On the play tab; else it offers the game, too. */
  darkTheme?: boolean;
  onClose: () => void;
  /**
   * Called by the button unless a phone number is wanted first; then handlePhoneVerification is
   * called instead.
   */
  handlePlayGameBtn?: () => void;
  handlePhoneVerification?: () => void;
  isOneOrMoreNDCompleted?: boolean;
  isPhoneVerified?: boolean;
};

/** How the streak stands, day by day, and what it has brought. Its notch points at the pill in the header. */
export function Streak({ streakSummary, darkTheme = true, onClose, ...game }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Stays below the hook, since React needs the same hooks on each render; the parts below can
  // count on a summary.
  if (!streakSummary) return null;
  return (
    // With room for the notch, which the header would cover, or the scrolling page cut off.
    <View style={{ marginTop: GUTTER / 2, backgroundColor: darkTheme ? COLORS.MINE_SHAFT : COLORS.WHITE }}>
      <Notch darkTheme={darkTheme} />
      <View style={[styles.close, { top: 1.25 * GUTTER, right: 1.25 * GUTTER }]}>
        <Touchable label="Close Streak" aria-label="Close" hitSlop={GUTTER} onPress={onClose}>
          <SVGImage
            SVGComponent={CloseMark}
            width={GUTTER}
            fill="none"
            stroke={darkTheme ? COLORS.DOVE_GRAY_LIGHT : COLORS.ALTO}
          />
        </Touchable>
      </View>
      <Separator heightX={2} />
      <StreakStatus streakSummary={streakSummary} darkTheme={darkTheme} {...game} />
      <Separator heightX={1.75} />
      <StreakProgress sessions={getSessionData(streakSummary)} darkTheme={darkTheme} />
      <Separator heightX={1} />
      {darkTheme && <View style={styles.rule} />}
      <StreakFooter streakSummary={streakSummary} darkTheme={darkTheme} />
    </View>
  );
}

/**
 * Drawn with borders alone: in a box without size, the bottom border forms a triangle whose slopes
 * are cut by the transparent side borders. The light theme lays a smaller white triangle over the
 * first, so that a thin outline remains, which runs on into the edge line of the card.
 */
function Notch({ darkTheme }: { darkTheme: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const triangle = (width: number, height: number, color: string) => ({
    borderLeftWidth: width / 2,
    borderRightWidth: width / 2,
    borderBottomWidth: height,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: color,
  });
  // Measured from the right, on the assumption that the card is as wide as the window. The notch
  // is 0.625 gutters wide, so its tip lies 2.34 - 0.3125 = 2.0275 gutters from that side.
  const left = DEVICE_WIDTH - 2.34 * GUTTER;
  // The height equals the top margin of the card, so the notch just fills the room kept for it;
  // change both together.
  const [width, height] = [0.625 * GUTTER, GUTTER / 2];
  return (
    <>
      {!darkTheme && <View style={[styles.edge, { backgroundColor: COLORS.MERCURY }]} />}
      <View
        style={[
          styles.notch,
          { left, top: -height },
          triangle(width, height, darkTheme ? COLORS.MINE_SHAFT : COLORS.MERCURY),
        ]}
      />
      {!darkTheme && (
        <View
          style={[
            styles.notch,
            { left: left + 1, top: 0.1 * GUTTER - height },
            // Over the edge, too: it opens into the card.
            triangle(width - 2, 0.4 * GUTTER + 1, COLORS.WHITE),
          ]}
        />
      )}
    </>
  );
}

type Look = {
  /**
   * Gets both counts, because a running streak names the current one, while a lost streak has only
   * the most recent one left to name.
   */
  heading: (current: number, latest: number) => string;
  text: string;
  image: PictureRecord;
  /**
   * Width and height, in gutters.
   */
  size: [number, number];
};

/**
 * As a Record over Status, it makes the type checker demand a look for each status that statusOf
 * can return.
 */
const LOOKS: Record<Status, Look> = {
  startStreak: {
    heading: () => 'Build your streak!',
    text: 'Complete workout everyday to continue\nbuilding your streak.',
    image: INACTIVE_STREAK_IMG,
    size: [3.5, 3.5],
  },
  activeStreak: {
    heading: (current) => `${counted(current, 'day')} streak!`,
    text: 'Keep completing your daily workout to\ncontinue your STREAK!',
    image: STREAK_PROGRESS_IMG,
    size: [4, 3.125],
  },
  lostStreak: {
    heading: (_, latest) => `${counted(latest, 'day')} streak lost!`,
    text: 'Keep completing your daily workout to\nbuild your streak again.',
    image: STREAK_LOST_IMG,
    size: [3.75, 4],
  },
  resumeStreak: {
    heading: () => 'Resume today’s workout',
    text: 'Hurry up! Finish your practice to avoid\nlosing out on streak.',
    image: STREAK_PROGRESS_IMG,
    size: [4, 3.125],
  },
};

type StatusProps = Omit<Props, 'onClose'> & { streakSummary: StreakSummary; darkTheme: boolean };

function StreakStatus(props: StatusProps) {
  const { streakSummary, darkTheme, isOneOrMoreNDCompleted, isPhoneVerified } = props;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { id: studentId } = useActiveStudent();
  const { data: feed } = useResourceList('feeds', { studentId }, { reads: 'due' });
  // Until there is a feed, the comparison gives false: that counts as no session, so there is no
  // label, no button and no "resume" status.
  const { label, status, isBegun } = statusOf(
    streakSummary,
    feed?.some((item) => item.card_type === 'PS_SESSION') === true,
  );
  const { heading, text, image, size } = LOOKS[status];
  const { current_streak: current = 0, most_recent_streak: latest = 0 } = streakSummary;
  // The first session is free; later ones want a number that somebody can be reached at. What was begun goes on.
  const wantsPhone = isOneOrMoreNDCompleted && !isPhoneVerified && !isBegun;
  // The label is null when there is nothing to play today, and the button goes with it.
  return (
    <View style={styles.column}>
      <RemoteImage {...image} width={size[0] * GUTTER} height={size[1] * GUTTER} alt="" />
      <Text weight="bold" size="medium" align="center" color={darkTheme ? COLORS.WHITE : COLORS.TEXT_REGULAR}>
        {heading(current, latest)}
      </Text>
      <Separator heightX={0.25} />
      <Text size="small" align="center" color={darkTheme ? COLORS.WHITE : COLORS.TEXT_LIGHT}>
        {text}
      </Text>
      {!darkTheme && label && (
        <>
          <Separator heightX={0.5} />
          <Button
            label={label}
            size="xsmall"
            alignSelf="center"
            onPress={wantsPhone ? props.handlePhoneVerification : props.handlePlayGameBtn}
          />
        </>
      )}
    </View>
  );
}

/** Weeks before this one, by the number of days that the service sends. */
const DAYS_BEFORE: Record<number, number> = { 28: 14, 21: 7 };

/** The line reaches from a day into the next one: the day before this week is seen, too. */
const DAYS_SEEN = 8;

/** Other weeks are drawn once somebody wants to see them. */
function StreakProgress({ sessions, darkTheme }: { sessions: StreakDayCell[]; darkTheme: boolean }) {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // Holds the very array that was on display when the strip was moved, not a flag. The comparison
  // below goes by identity, so a new `sessions` array, even one with equal content, brings the
  // strip back to this week and to its few cells.
  const [moved, setMoved] = useState<StreakDayCell[]>();
  const isWhole = moved === sessions;
  // DayCell gives itself the same 0.138 of the window. The two must agree, or the scroll offset
  // and the blank boxes no longer match the cells.
  const width = 0.138 * DEVICE_WIDTH;
  // A length that isn't in the table counts as having no earlier weeks, so the strip opens at its
  // first cell.
  const before = DAYS_BEFORE[sessions.length] ?? 0;
  // In a window 400 wide a cell takes 55.2, so 14 days before this week give an offset of 772.8.
  // The left padding of the content then shows as a gap before this week, in which the end of the
  // previous day's line is seen.
  const x = before * width;
  // Cells not drawn yet are replaced by two blank boxes of the same total width, so offsets hold
  // before and after the rest is drawn. With 28 sessions, before is 14 and first is 13: cells 13
  // to 20 are drawn, with 13 blank widths ahead and 28 - 13 - 8 = 7 behind. With 7 sessions, first
  // is 0 and the slice already holds them all.
  const first = isWhole ? 0 : Math.max(0, before - 1);
  const shown = isWhole ? sessions : sessions.slice(first, first + DAYS_SEEN);
  const showThisWeek = () => {
    if (!isWhole) strip.current?.scrollTo({ x, animated: false });
  };
  // Without a dependency list it runs after each render, and so keeps this week in place until the
  // strip is moved; from then on it does nothing. The content may not have its size yet at this
  // point, which is why onContentSizeChange calls it again.
  useEffect(showThisWeek);
  // May be called any number of times during a scroll: setting the same array again changes no
  // state.
  const drawAll = () => setMoved(sessions);
  // The jump to `x` reports a scroll as well; the tolerance of one point in onScroll keeps it from
  // counting as a move by the user.
  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingLeft: 0.0426 * DEVICE_WIDTH }}
      onContentSizeChange={showThisWeek}
      onTouchStart={drawAll}
      // By a wheel, or by a screen reader.
      onScroll={({ nativeEvent }) => Math.abs(nativeEvent.contentOffset.x - x) > 1 && drawAll()}
      scrollEventThrottle={16}
    >
      <View style={{ width: first * width }} />
      {shown.map((cell) => (
        <DayCell key={cell.id} cell={cell} darkTheme={darkTheme} />
      ))}
      <View style={{ width: (sessions.length - first - shown.length) * width }} />
    </ScrollView>
  );
}

function StreakFooter({ streakSummary, darkTheme }: { streakSummary: StreakSummary; darkTheme: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { letter: color } = useStripColors(darkTheme);
  const { longest_streak: longest, total_silver_coins: coins } = streakSummary;
  // A total of zero coins is still shown, whereas a longest streak of zero is not.
  const hasCoins = coins !== undefined && coins >= 0;
  // Keeps an empty coloured band from being drawn when there is nothing to tell.
  if (!longest && !hasCoins) return null;
  // `as const` keeps 'small' a literal type; as a plain string it could not be spread into a prop
  // that takes certain sizes only.
  const look = { size: 'small', color } as const;
  const background = darkTheme ? 'transparent' : COLORS.BG_CLOUD;
  // The divider needs both halves; with just one of them, that one stands alone in the middle.
  return (
    <View style={[styles.row, { height: 2 * GUTTER, backgroundColor: background }]}>
      {!!longest && (
        <Text {...look}>
          {'Longest streak -'}
          <Text {...look} weight="bold" style={styles.spaced}>{` ${counted(longest, 'day')}`}</Text>
        </Text>
      )}
      {!!longest && hasCoins && (
        <Text {...look} gutter={1.25 * GUTTER} aria-hidden>
          |
        </Text>
      )}
      {hasCoins && (
        <>
          <Text {...look}>
            {'Total earnings -'}
            <Text {...look} weight="bold">{` ${getCompactIntegerValue(coins)} `}</Text>
          </Text>
          <SVGImage SVGComponent={CoinMark} width={0.837 * GUTTER} />
        </>
      )}
    </View>
  );
}

/**
 * The close button comes early in the card, and later siblings would be drawn over it: the zIndex
 * of `close` keeps it on top and within reach of a press.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', zIndex: 1 },
  edge: { position: 'absolute', left: 0, right: 0, top: 0, height: 1 },
  notch: { position: 'absolute', width: 0, height: 0 },
  rule: { height: 1, backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spaced: { letterSpacing: 1 },
});
