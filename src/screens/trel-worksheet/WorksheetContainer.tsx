/*
 * Runs a sheet from loading to handing in. A first request brings the node; if it is playable, the
 * player gets it and prepares under the overview, which covers it until the student starts. During
 * the work, settled questions are synced to the service. Handing in goes from the player's submit
 * signal through its attempt data to a patch, whose answer is passed to the owner. The phase only
 * moves away from loading, so another try needs a new mount.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ToldLater } from '../../analytics';
import { RequestProcessorGet } from '../../components/requests/RequestProcessorGet';
import { RequestProcessorPatch } from '../../components/requests/RequestProcessorPatch';
import { useRequest } from '../../components/requests/useRequest';
import type { Id } from '../../constants/records';
import { uuid1 } from '../../device/random';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useSameHandler } from '../../hooks/useSameHandler';
import { CHAPTER_LOCKED_MODAL } from '../../routes';
import { playCorrect, playIncorrect, stopAnswerSounds } from '../../sounds/answers';
import { useAppStore } from '../../store/hooks';
import { patch as patchSession } from '../../store/resources/learnositySessions';
import type { PlayableNode, WorksheetNode } from '../../store/resources/records/worksheet';
import { patch as patchAttempt, type SheetSubmitResult } from '../../store/resources/trelWorksheetAttempts';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { SheetOverview } from './overview/SheetOverview';
import { Player } from './player/Player';
import { type QuestionAttempt, type QuestionRecord, readSignedRequest, type SheetAttemptData } from './player/protocol';
import { getDynamicContentQuestions, resumePayload, reviewPayload, submitPayload } from './requests';

type Props = {
  mode: 'worksheet' | 'review';
  nodeId: Id;
  nodeType?: string;
  title: string;
  isTimed: boolean;
  sheetTime?: number;
  label: string;
  studentEnrollmentId: Id;
  /** What analytics hears once the sheet is handed in. */
  tells: ToldLater<unknown>;
  onSheetSubmit: (answer: SheetSubmitResult) => void;
  /** The page is gone, and with it what this knows of the sheet. */
  onPageEnd: () => void;
};

const WRONG = 'Something went wrong';

/**
 * The guard also narrows the type: code behind it uses the id without a check. A node whose signed
 * request can't be read fails like one that is missing.
 */
const isPlayable = (node?: WorksheetNode): node is PlayableNode =>
  node?.id !== undefined && !!node.player_config && !!readSignedRequest(node.signed_request);

/** Loads a sheet, and keeps the service informed until the sheet is handed in. */
export function WorksheetContainer(props: Props) {
  // Whatever isn't taken out here goes to the overview, so a prop added to Props lands there
  // unless it is named in this line.
  const { mode, nodeId, isTimed, studentEnrollmentId, tells, onSheetSubmit, onPageEnd, ...facts } = props;
  const { CLRS } = useTheme();
  // The store itself, not a selected value: the connection is read at the moment of a failure, and
  // its changes cause no rendering here.
  const store = useAppStore();
  const { dispatch } = store;
  const open = useOpenRoute();
  const [nodeData, setNodeData] = useState<PlayableNode>();
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'failed' | 'locked'>('loading');
  const [sheetInitialized, setInitialized] = useState(false);
  const [sheetStarted, setStarted] = useState(false);
  const [sheetSubmitting, setSubmitting] = useState(false);
  // Returned as the cleanup, so it runs on unmount: a sound must not outlast the sheet.
  useEffect(() => stopAnswerSounds, []);

  const navigation = useNavigation();
  const close = useSameHandler(useCloseRoute());
  // The card with the reason lies over nothing: they go together.
  useEffect(
    () => (phase === 'locked' ? navigation.addListener('focus', close) : undefined),
    [phase, navigation, close],
  );

  const tell = (message: string) => dispatch(show({ type: 'error', message: message || WRONG }));
  /** A lost connection has a message of its own, which would be gone at once. */
  const tellUnlessOffline = (message: string) => {
    if (store.getState().connection.connected) tell(message);
  };

  const handleNodeData = (error: string | null, node?: WorksheetNode) => {
    const { access, reason = '' } = node?.permissions?.can_do ?? {};
    // Only an explicit false locks. This comes before the check for playability, so a locked node
    // opens the reason instead of an error message.
    if (node && access === false) {
      setPhase('locked');
      open(CHAPTER_LOCKED_MODAL, { reason });
    } else if (isPlayable(node)) {
      setPhase('loaded');
      setNodeData(node);
    } else {
      setPhase('failed');
      tellUnlessOffline(error ?? WRONG);
    }
  };

  const handleSheetInitialization = (questions?: QuestionRecord[]) => {
    setInitialized(true);
    const dynamicItems = getDynamicContentQuestions(questions);
    // A review writes to the session of the last attempt, other work to the node's own. Without
    // such a session, or without dynamic items, nothing is sent.
    const session = mode === 'review' ? nodeData?.last_attempt_id : nodeData?.id;
    if (dynamicItems && session !== undefined)
      dispatch(patchSession(uuid1(), session, { user_id: studentEnrollmentId, meta: { dynamicItems } }));
  };

  const handleQuestionSubmit = ({ isCorrect, canAttempt, canRevealAnswer, attemptsCount }: QuestionAttempt) => {
    if (canRevealAnswer) (isCorrect ? playCorrect : playIncorrect)();
    // A wrong answer with tries left isn't synced yet. Right with an attemptsCount of 3 sends 3;
    // wrong with no tries left sends 0.
    if (!nodeData || (!isCorrect && canAttempt)) return;
    const attempt_stats = { correct_attempt: isCorrect ? attemptsCount : 0, is_timed: isTimed };
    dispatch(patchAttempt(uuid1(), nodeData.id, { action: 'sync_attempt', attempt_stats }));
  };

  const handleSubmitFailure = (message: string) => {
    setSubmitting(false);
    tell(message);
  };
  // A missing answer becomes {}, which the modal still takes for a result, while undefined would
  // leave the sheet standing. After a success the submitting flag stays set, as the result takes
  // this component's place.
  const { isBusy, send } = useRequest<typeof patchAttempt>((answer) => onSheetSubmit(answer ?? {}), {
    onFailed(message) {
      setSubmitting(false);
      tellUnlessOffline(message);
    },
  });
  const submit = (attemptData: SheetAttemptData) => {
    if (!nodeData) return;
    const { id: attemptId, total_questions_count: totalQuestions } = nodeData;
    // The event goes along with the request, since it is due only once the sheet is handed in.
    send({ ...submitPayload({ attemptId, isTimed, totalQuestions, attemptData }), tells });
  };

  // The hooks all stand above this return, as their order must not change between renders.
  if (phase === 'locked') return null;
  // The player is mounted before there is a node. The overview's start waits for the player's
  // initialization, so mounting the player only after the start would leave the start disabled for
  // good.
  return (
    <View style={styles.fill}>
      <Player
        nodeData={nodeData}
        sheetStarted={sheetStarted}
        sheetSubmitting={sheetSubmitting}
        onInitialized={handleSheetInitialization}
        onQuestionSubmit={handleQuestionSubmit}
        onSheetSubmit={() => setSubmitting(true)}
        onSheetSubmitFailure={handleSubmitFailure}
        onAttemptData={submit}
        // A sheet that is on its way to the service needs its page no more.
        onPageEnd={() => isBusy || onPageEnd()}
      />
      {!sheetStarted && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.WHITE }]}>
          <SheetOverview
            {...facts}
            isTimed={isTimed}
            totalQuestions={nodeData?.total_questions_count ?? 0}
            subscriptions={nodeData?.subscriptions}
            rewards={nodeData?.rewards}
            dueDate={nodeData?.due_date}
            canShow={phase === 'loaded'}
            enableStart={sheetInitialized}
            onStart={() => setStarted(true)}
          />
        </View>
      )}
      {phase === 'loading' &&
        (mode === 'review' ? (
          <RequestProcessorGet payload={reviewPayload(nodeId)} loader={false} onComplete={handleNodeData} />
        ) : (
          <RequestProcessorPatch
            payload={resumePayload(nodeId, studentEnrollmentId)}
            loader={false}
            onComplete={handleNodeData}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
