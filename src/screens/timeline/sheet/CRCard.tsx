/*
 * Shows one puzzle inside a web page, with its result and rewards below. CRCard fetches the signed
 * request and the widgets, and draws once both are there. Puzzle then waits for two things that
 * may finish in either order, the page's loading and the fetching, before it posts the message
 * that starts the puzzle. The page in turn sends messages back, from which the frame takes its
 * height.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SmallFailure } from '../../../components/Failure';
import { DashedLine } from '../../../components/lists/DashedLine';
import { Text } from '../../../components/older/Text';
import { ScrollViewScreen } from '../../../components/screens/ScrollViewScreen';
import { LEARNOSITY_QUESTION_PLAYER_URL } from '../../../constants/config';
import type { Id } from '../../../constants/records';
import { WebFrame } from '../../../device/WebFrame';
import type { WebFrameHandle } from '../../../device/WebFrame.types';
import { useResource, useResourceList } from '../../../hooks/useResource';
import type { TimelineSheetItem, TimelineSheetParams } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { openURL } from '../../../utils/urls';
import { TimelineIcon } from '../icons/IconComponents';
import { ChapterRow, SheetRow } from './layout';
import { getInitialization, getResult, readHeight } from './puzzle';
import { Rewards } from './rows';

/**
 * Height of the frame until the page tells its own.
 */
const FIRST_HEIGHT = 300;

/** A puzzle as the child saw it, in the service's own page, and how it went. */
export function CRCard({ data, studentId }: Pick<TimelineSheetParams, 'data'> & { studentId: Id }) {
  const { GUTTER, GAP, DEVICE_HEIGHT } = useTheme().LAYOUT;
  // A puzzle has a card to itself, so the first sheet of the first group is the one to show. With
  // no sheet nothing is drawn.
  const [group] = Object.values(data);
  const sheet = group?.sheets[0];
  const reference = sheet?.learnosityActivityRef ?? '';
  const key = useResource('questionSignedKey', studentId, { reads: 'once' });
  const questions = useResourceList('learnosityWidgets', { item_reference: [reference] }, { reads: 'once' });
  // Top of the puzzle's row, which sets the length of the dashed line from the chapter down to it.
  // No line is drawn while it is still 0.
  const [rowTop, setRowTop] = useState(0);
  const signedRequest = key.data?.signed_request;
  const widgets = questions.data?.data;
  // Both are fetched together, since the message is built from the two of them.
  const load = () => {
    key.load();
    questions.load();
  };
  return (
    <View style={{ height: DEVICE_HEIGHT / 2 }}>
      <ScrollViewScreen
        resource={[questions.resource, key.resource]}
        refreshable
        onRefresh={load}
        contentContainerStyle={{ paddingHorizontal: GUTTER, paddingVertical: GAP, gap: GAP }}
        renderScreen={() =>
          sheet &&
          signedRequest !== undefined &&
          widgets && (
            <>
              {rowTop > GAP && (
                <View style={[styles.line, { top: GAP + 8, left: GUTTER + 10 }]}>
                  <DashedLine color="PURPLE_6" length={rowTop - GAP} />
                </View>
              )}
              <ChapterRow title={group.chapterTitle} color={COLORS.FLOWER_XDARK} />
              <View onLayout={({ nativeEvent }) => setRowTop(nativeEvent.layout.y)}>
                <Puzzle
                  sheet={sheet}
                  // Those of an earlier time are no longer good.
                  isWaiting={key.isProcessing || questions.isProcessing}
                  getMessage={() =>
                    getInitialization({
                      signedRequest,
                      learnosityActivityRef: reference,
                      name: sheet.sheetName,
                      widgets,
                    })
                  }
                />
              </View>
            </>
          )
        }
      />
    </View>
  );
}

/**
 * The message comes as a function so that it is made at the moment of posting, from the data of
 * that moment.
 */
type PuzzleProps = { sheet: TimelineSheetItem; isWaiting: boolean; getMessage: () => string };

function Puzzle({ sheet, isWaiting, getMessage }: PuzzleProps) {
  const { GUTTER, GAP } = useTheme().LAYOUT;
  const frame = useRef<WebFrameHandle>(null);
  // Undefined while there is no failure to show. "repeated" keeps the failure in view, as loading,
  // until the new attempt ends.
  const [load, setLoad] = useState<'failed' | 'repeated'>();
  // True from a successful load until the message is posted, so one load gets one message.
  const [isListening, setListening] = useState(false);
  // getMessage is a new function at each render. As an effect event this reads the latest one
  // without being a dependency; otherwise the effect would run again after each render.
  const begin = useEffectEvent(() => {
    frame.current?.post(getMessage());
    setListening(false);
  });
  // Runs when either condition changes, so it does not matter whether the page or the data is
  // ready first.
  useEffect(() => {
    if (isListening && !isWaiting) begin();
  }, [isListening, isWaiting]);
  const height = useSharedValue(FIRST_HEIGHT);
  const growing = useAnimatedStyle(() => ({ height: height.get() }));
  const result = getResult(sheet.lastAttemptState);
  const hear = (message: string) => {
    const told = readHeight(message);
    // The frame's height includes its own padding, hence GAP twice. With a GAP of 16, a told
    // height of 400 gives 400 + 15 + 32 = 447. A message without a usable height leaves the frame
    // as it is.
    if (told) height.set(withTiming(told + 15 + 2 * GAP, { duration: 200, easing: Easing.linear }));
  };
  return (
    <SheetRow icon={<TimelineIcon icon={sheet.icon} />}>
      <Animated.View
        style={[
          styles.player,
          { borderColor: COLORS.BG_GHOST, paddingHorizontal: GUTTER, paddingVertical: GAP },
          growing,
        ]}
      >
        <WebFrame
          ref={frame}
          uri={LEARNOSITY_QUESTION_PLAYER_URL}
          title={sheet.sheetName}
          stays
          onLink={openURL}
          bounces={false}
          showsVerticalScrollIndicator={false}
          onLoadEnd={({ code }) => {
            // A code means that the load failed: the failure covers the page and nothing is
            // posted. A load without one takes the cover away, also after a retry.
            setLoad(code === undefined ? undefined : 'failed');
            // Each time: a page that was loaded anew knows nothing of the puzzle.
            setListening(code === undefined);
          }}
          onMessage={hear}
        />
        {load && (
          <View style={[StyleSheet.absoluteFill, styles.failure]}>
            <SmallFailure
              isLoading={load === 'repeated'}
              onRefresh={() => {
                // The cover stays up during the reload; onLoadEnd decides whether it goes.
                setLoad('repeated');
                frame.current?.reload();
              }}
            />
          </View>
        )}
      </Animated.View>
      {result && (
        <Text weight="bold" style={{ marginTop: GAP / 2 }}>
          {result}
        </Text>
      )}
      <View style={{ marginTop: GAP / 2 }}>
        <Rewards rewards={sheet.rewards} />
      </View>
    </SheetRow>
  );
}

/**
 * The clipping keeps the page inside the rounded border, also while the height is still growing.
 * The failure has a solid background because it lies over the page.
 */
const styles = StyleSheet.create({
  line: { position: 'absolute' },
  player: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  failure: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
