/*
 * Shows the latest practice sessions as a bar chart over the details of one of them: performance,
 * a review button if there were mistakes, and tasks. Pressing a bar looks the session up and keeps
 * it as the chosen one, from which the details are drawn again. The scroll offset is a shared
 * value: the scroll handler writes it, and both the pinned chart and the jump back to the details
 * read it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { Later } from '../../components/Later';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import type { Id } from '../../constants/records';
import { useInsets } from '../../device/insets';
import { STAR_BURST_2_IMG, STARS_BG_IMG } from '../../img';
import type { PastSession, PracticeProgress } from '../../store/resources/progress';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { counted } from '../../utils/words';
import { NumDojoBarChart } from './chart/NumDojoBarChart';
import { SESSIONS_SHOWN } from './chart/sessionBars';
import { Performance } from './comps/Performance';
import { Tasks } from './comps/Tasks';
import { getMistakes, getSession } from './summary';

type Props = { data: PracticeProgress; initialSessionId?: Id; onReview: (sessionId: Id) => void };

/**
 * The initial id counts until a bar is pressed, after that the chosen session wins. To make a new
 * initial id count again, the parent has to mount this anew with another key.
 */
export function NumDojoSummary({ data, initialSessionId, onReview }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  const { bottom } = useInsets();
  // Cut to the number of bars the chart draws, so a pressed bar is found in this same list. An
  // initial id of an older session isn't in it, and the newest session is shown instead.
  const sessions = (data.previous_sessions ?? []).slice(0, SESSIONS_SHOWN);
  // Kept whole: a record read anew takes nobody's session away.
  const [chosen, choose] = useState<PastSession>();
  // Undefined only when there are no sessions at all, since getSession falls back to the first
  // one.
  const session = chosen ?? getSession(sessions, initialSessionId);

  // Scrolled beyond its bars, the chart keeps its dates and slider in sight.
  const barsHeight = 0.45 * CONTAINER_WIDTH + 1.5 * GUTTER + GUTTER / 8;
  const scroll = useAnimatedRef<Animated.ScrollView>();
  // Read and written in worklets, so the chart follows the finger without a React render for each
  // scroll event.
  const offset = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  // With a container width of 360 and a gutter of 16 the bars are 162 + 24 + 2 = 188 high. At
  // offset 100 the chart scrolls along with the content; at 250 it is moved down by 62, so just
  // its upper 188 have left the screen.
  const pinned = useAnimatedStyle(() => ({ transform: [{ translateY: Math.max(0, offset.get() - barsHeight) }] }));

  // An effect event sees the latest barsHeight without being a dependency, so a change of layout
  // alone doesn't scroll anything.
  const showDetails = useEffectEvent(() => {
    // The offset is kept up to date on the UI thread and scrollTo works there, so the comparison
    // is made there too.
    scheduleOnUI(() => {
      'worklet';
      // From offset 400 the list goes back to 188, where the new details begin right below the
      // pinned part. From 100 it stays, as their beginning hasn't been passed.
      if (offset.get() > barsHeight) scrollTo(scroll, 0, barsHeight, true);
    });
  });
  // Once the new details are there: they may be shorter.
  useEffect(() => {
    // Nothing is chosen on mounting, so the first session shows without a scroll. Pressing the
    // selected bar again sets the same object and doesn't run this either, unless the record was
    // read anew in between.
    if (chosen) showDetails();
  }, [chosen]);
  // Has to stay below the hooks, which must run in the same order on every render.
  if (!session) return null;
  const mistakes = getMistakes(session);
  return (
    <View style={styles.fill}>
      {/* What shows when the content is pulled beyond its end. */}
      <View style={[styles.beyond, { backgroundColor: CLRS.WHITE }]} />
      <Animated.ScrollView
        ref={scroll}
        onScroll={follow}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Animated.View style={[styles.chart, { backgroundColor: CLRS.BLACK }, pinned]}>
          <Sky />
          <NumDojoBarChart
            sessions={sessions}
            selectedBarId={session.id}
            maxScore={data.session_score_max_human}
            theme="dark"
            slider
            onPress={(id) => choose(getSession(sessions, id))}
          />
        </Animated.View>
        <View style={[styles.details, { backgroundColor: CLRS.WHITE }]}>
          <Container inherit={false} gutterX={1.5}>
            <Separator heightX={2.5} />
            <Performance session={session} />
            {mistakes > 0 && (
              <>
                <Separator heightX={2.5} />
                <Button
                  label={`Review ${counted(mistakes, 'incorrect')}`}
                  renderAs="secondary"
                  width={15 * GUTTER}
                  onPress={() => onReview(session.id)}
                />
              </>
            )}
            <Separator heightX={3.5} />
            <Later>
              <Tasks session={session} />
            </Later>
            <Separator height={2.5 * GUTTER + bottom} />
          </Container>
        </View>
      </Animated.ScrollView>
    </View>
  );
}

/**
 * A backdrop that fills the chart. It takes no touches, so presses reach the bars, and it clips
 * the star burst that hangs over its lower right corner.
 */
function Sky() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  return (
    <View style={styles.sky} pointerEvents="none">
      <RemoteImage {...STARS_BG_IMG} {...getScaledImageByWidth(STARS_BG_IMG, DEVICE_WIDTH)} alt="" />
      <View style={{ position: 'absolute', bottom: -6.25 * GUTTER, right: -8.75 * GUTTER }}>
        <RemoteImage
          {...STAR_BURST_2_IMG}
          width={18.75 * GUTTER}
          height={18.75 * GUTTER}
          tintColor={CLRS.REAL_BLACK_30}
          alt=""
        />
      </View>
    </View>
  );
}

/**
 * The pinned chart slides over the details, which come later and would be painted on top of it
 * without the zIndex. The white of "beyond" starts halfway down, so a pull at the top doesn't
 * uncover it. Content and details both grow, which fills the screen with white below a short list
 * of tasks.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  beyond: { position: 'absolute', left: 0, right: 0, top: '50%', bottom: 0 },
  content: { flexGrow: 1 },
  chart: { zIndex: 1, overflow: 'hidden' },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  details: { flexGrow: 1 },
});
