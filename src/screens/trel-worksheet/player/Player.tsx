/*
 * Hosts the worksheet page in a web frame and draws the bar, the timer, the time-up notice and the
 * summary over it. Commands go to the page through sendEvent and the channel; its answers come in
 * through handleMessage, which calls the parent and folds the event into the page state. That
 * state in turn feeds the navigation, the controls and the summary. INIT waits until the page has
 * reported ready and nodeData holds a readable signed request.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { TREL_WORKSHEET_URL } from '../../../constants/config';
import { clock } from '../../../device/clock';
import { Inert } from '../../../device/Inert';
import { platform } from '../../../device/platform';
import { WebFrame } from '../../../device/WebFrame';
import type { WebFrameHandle } from '../../../device/WebFrame.types';
import { useCloseRoute } from '../../../hooks/openRoute';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { WORKSHEET_HOME_IMG } from '../../../img';
import { useAppSelector } from '../../../store/hooks';
import type { PlayableNode } from '../../../store/resources/records/worksheet';
import { useTheme } from '../../../theme/useTheme';
import { useSheetInsets } from '../useSheetInsets';
import { Controls } from './Controls';
import { makeChannel } from './channel';
import { Navigation } from './Navigation';
import { NEW_PAGE, pageAfter, withoutPage } from './page';
import { getPosition } from './position';
import {
  type AppEventName,
  type QuestionAttempt,
  type QuestionRecord,
  readPageEvent,
  readSignedRequest,
  type SheetAttemptData,
} from './protocol';
import { SheetSummary } from './SheetSummary';
import { getTimeSpent } from './stopwatch';
import { Timer } from './Timer';
import { TimeUp } from './TimeUp';

export type SendEvent = (name: AppEventName, data?: object) => void;

type Props = {
  nodeData?: PlayableNode;
  sheetStarted: boolean;
  sheetSubmitting: boolean;
  onInitialized: (questions?: QuestionRecord[]) => void;
  onQuestionSubmit: (attempt: QuestionAttempt) => void;
  onAttemptData: (data: SheetAttemptData) => void;
  onSheetSubmit: () => void;
  onSheetSubmitFailure: (message: string) => void;
  onPageEnd: () => void;
};

const FAILED = 'Failed to submit sheet';

/** The worksheet page, and over it what the app draws itself. */
export function Player(props: Props) {
  const { nodeData, sheetStarted, sheetSubmitting } = props;
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const insets = useSheetInsets();
  const close = useCloseRoute();
  const frame = useRef<WebFrameHandle>(null);
  // Made once, since a new timestamp on each render would give the frame a new address and load
  // the page again.
  const [uri] = useState(() => `${TREL_WORKSHEET_URL}?timestamp=${clock.now().getTime()}`);
  const [channel] = useState(makeChannel);
  const [page, setPage] = useState(NEW_PAGE);
  const [summaryOpen, setSummaryOpen] = useState(false);
  const [timeUp, setTimeUp] = useState(false);
  const { readies, isLost, given, controls, navigation } = page;
  // One that came anew has to be there before it is asked, or it hands in nothing.
  const sheetLoaded = page.sheetLoaded || (isLost && !!given);
  const { gap, gutter, spacer } = useMeasures();

  // Without a mounted frame the script is dropped.
  const run = (script: string) => frame.current?.run(script);
  const sendEvent = useSameHandler<Parameters<SendEvent>>((name, data) => channel.send(run, name, data));

  // Runs again when the page reports ready anew or the measures change, so a fresh page gets its
  // INIT too. sendEvent is among the dependencies and has to keep its identity, or each render
  // would send another INIT.
  useEffect(() => {
    const signedRequest = nodeData && readSignedRequest(nodeData.signed_request);
    if (readies && signedRequest) sendEvent('INIT', { signedRequest, config: nodeData.player_config, gap, gutter });
  }, [nodeData, readies, gap, gutter, sendEvent]);

  // A page that got lost with the line comes back with it.
  const isOnline = useAppSelector(({ connection }) => connection.connected && connection.pubnubConnected);
  // Fires when the line returns to a lost page, and also when a page gets lost while online. A
  // reload that fails again leaves both values as they were and so starts no further one by
  // itself.
  useEffect(() => {
    if (isOnline && isLost) frame.current?.reload();
  }, [isOnline, isLost]);

  // When renew reports true, the parent is told that the submission failed, so that it doesn't
  // wait for an answer from the former page.
  const renewPage = () => {
    if (channel.renew()) props.onSheetSubmitFailure(FAILED);
    setPage(withoutPage);
  };
  const handleMessage = (said: string) => {
    const event = readPageEvent(said);
    // Unreadable messages, and events for which the channel returns false, end here and touch
    // neither the parent nor the page state.
    if (!event || !channel.heard(run, event)) return;
    const { name, data } = event;
    // Has to come before the setPage at the end. Both updates are functions and run in order, so
    // pageAfter counts the READY on the cleared state; the other way round it would be wiped out.
    if (name === 'READY') renewPage();
    if (name === 'INITIALIZED' || name === 'FULLY_LOADED') props.onInitialized(data.questions);
    if (name === 'QUESTION_SUBMITTED') props.onQuestionSubmit(data.attempt ?? {});
    if (name === 'SHEET_SUBMISSION_FAILED') props.onSheetSubmitFailure(data.message || FAILED);
    // A submission without attempt data is reported as a failure, as there is nothing to pass on.
    if (name === 'SHEET_SUBMITTED') {
      if (data.attemptData) props.onAttemptData(data.attemptData);
      else props.onSheetSubmitFailure(FAILED);
    }
    setPage((before) => pageAfter(before, event));
  };

  const isBusy = sheetSubmitting || !sheetLoaded;
  // Used by both the time-up notice and the summary. The parent hears of the submission first,
  // before any data or failure can follow. Kept data of a newer page is handed over directly;
  // otherwise the page is asked and answers later through handleMessage.
  const submitSheet = () => {
    if (isBusy) return;
    props.onSheetSubmit();
    if (page.isNewer && given) props.onAttemptData(given);
    else sendEvent('SUBMIT_SHEET');
  };
  const openSummary = () => setSummaryOpen(true);

  // The config is split off because the rest goes to getTimeSpent. Until nodeData is there both
  // are empty objects, so the reads below give undefined and don't throw.
  const { player_config: config = {}, ...node } = nodeData ?? {};
  const position = sheetStarted && navigation && getPosition(navigation, config.navigationMode);
  return (
    <View style={styles.fill}>
      <Inert inert={!sheetStarted || summaryOpen || timeUp || sheetSubmitting}>
        <WebFrame
          ref={frame}
          uri={uri}
          title="Worksheet"
          stays
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.fill}
          onMessage={handleMessage}
          onLoadEnd={({ code }) => {
            // A load that ends with a code marks the page as lost, unless the sheet was loaded
            // before. The effect above then brings it back.
            if (code !== undefined) setPage((before) => ({ ...before, isLost: !before.sheetLoaded }));
          }}
          // What was handed in and didn't arrive is kept.
          onEnd={given ? renewPage : props.onPageEnd}
        />
        {sheetStarted && (
          <>
            <View style={[styles.bar, { paddingTop: GAP / 2, paddingBottom: spacer }]}>
              <View style={[styles.row, { marginHorizontal: Math.max(GUTTER, insets.left) }]}>
                {position && (
                  <Navigation
                    {...position}
                    sheetLoaded={sheetLoaded}
                    sheetSubmitting={sheetSubmitting}
                    onChangeQuestion={(itemIndex, questionIndex) =>
                      sendEvent('CHANGE_QUESTION', { itemIndex, questionIndex })
                    }
                    onSummary={openSummary}
                  />
                )}
                <Controls
                  {...controls}
                  checkButtonLabel={config.checkButtonLabel}
                  retryButtonLabel={config.retryButtonLabel}
                  next={position ? position.next : undefined}
                  sheetLoaded={sheetLoaded}
                  sheetSubmitting={sheetSubmitting}
                  sendEvent={sendEvent}
                  onSummary={openSummary}
                />
              </View>
            </View>
            {nodeData?.is_timed && nodeData.sheet_time && config.canAttempt && !timeUp ? (
              <Timer
                attemptId={nodeData.id}
                totalTime={nodeData.sheet_time}
                timeSpent={getTimeSpent(node)}
                onTimeUp={() => {
                  // The summary comes later in the tree and would cover the time-up notice if it
                  // stayed open.
                  setSummaryOpen(false);
                  setTimeUp(true);
                }}
              />
            ) : null}
          </>
        )}
      </Inert>
      {sheetStarted && !summaryOpen && !timeUp && (
        <View style={[styles.home, { top: GAP / 2, right: Math.max(insets.right, GUTTER / 2) }]}>
          <IconButton
            aria-label="Home"
            icon={WORKSHEET_HOME_IMG}
            fill
            size={2.25 * GUTTER}
            iconSize={GUTTER}
            tintColor={COLORS.PERSIAN_BLUE}
            onPress={close}
          />
        </View>
      )}
      {timeUp && <TimeUp isBusy={isBusy} onSheetSubmit={submitSheet} onClose={close} />}
      {summaryOpen && navigation && (
        <SheetSummary
          items={navigation.items}
          navigationMode={config.navigationMode}
          canAttempt={config.canAttempt}
          submitSheetButton={controls.submitSheetButton || !!given}
          isBusy={isBusy}
          sendEvent={sendEvent}
          onSheetSubmit={submitSheet}
          onSummaryClose={() => setSummaryOpen(false)}
        />
      )}
    </View>
  );
}

/** What the page has to keep clear of the app's bar and of the phone's edges. */
function useMeasures() {
  const { LAYOUT, BTN } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const { right, bottom } = useSheetInsets();
  const isIos = platform.os() === 'ios';
  // On iOS the inset and the padding overlap, elsewhere they add up. With a GAP of 16 and a bottom
  // inset of 34 that gives 34 against 42.
  const spacer = isIos ? Math.max(bottom, GAP / 2) : bottom + GAP / 2;
  // Adds up the parts of the bar: the navigation card, the top padding and the spacer. The 1 added
  // below is its border, so the page keeps clear of the whole bar.
  const barHeight = BTN.HEIGHT.xsmall + 4 + GAP / 2 + spacer;
  return { spacer, gap: barHeight + 1, gutter: isIos ? GUTTER + Math.max(right, bottom) : GUTTER };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopWidth: 1,
    borderColor: '#E0E0E0',
    backgroundColor: '#FFFFFF',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  home: { position: 'absolute' },
});
