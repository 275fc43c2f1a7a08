/*
 * Tells the parent in a modal what became of a request: a reschedule was asked for, or the meeting
 * was cancelled. The route's `type` picks one of two sets of picture, texts and labels, and also
 * where the single button leads. The layout is the same for both.
 */
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { useOpenRoute } from '../../hooks/openRoute';
import { VALUE_PROP_ICON_FAILURE_IMG, VALUE_PROP_ICON_SUCCESS_IMG } from '../../img';
import { PTM_REPORT, type PTM_STATUS_MODAL, TIMELINE_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/**
 * Has the same fields as `CANCELLED`, so `Status` can take either apart in one go; a field added
 * to one is needed in the other.
 */
const REQUESTED = {
  icon: VALUE_PROP_ICON_SUCCESS_IMG,
  title: 'Request Sent!',
  text: 'Teacher will coordinate with you to reschedule the PTM slot',
  label: 'Ok got it!',
  analyticsLabel: 'Reschedule Acknowledged',
};
const CANCELLED = {
  icon: VALUE_PROP_ICON_FAILURE_IMG,
  title: 'PTM Cancelled',
  text: 'The PTM report has been shared with you. You can find it in the Reports tab.',
  label: 'Show me the report',
  analyticsLabel: 'Show Report',
};

/** What became of a request. */
function Status({ route, closeModal }: ModalProps<typeof PTM_STATUS_MODAL>) {
  // `ptmId` serves twice: for analytics in both cases, and to open the report of the cancelled
  // meeting.
  const { type, ptmId, ptmState } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // Any type other than this one is shown as a cancellation. The value is the modal's own and
  // differs from the action 'RESCHEDULE_REQUESTED' that the reschedule screen sends.
  const isRequested = type === 'PTM_RESCHEDULED';
  const { icon, title, text, label, analyticsLabel } = isRequested ? REQUESTED : CANCELLED;
  return (
    <ModalContainer gutterX={1.5} gapX={1.5} alignItems="center">
      <RemoteImage {...icon} width={3.5 * GUTTER} height={3.5 * GUTTER} alt="" />
      <Separator heightX={1} />
      <Text renderAs="h4" align="center" role="heading">
        {title}
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body2" align="center">
        {text}
      </Text>
      <Separator heightX={1.5} />
      <TextButton
        label={label}
        analyticsLabel={analyticsLabel}
        analyticsParams={{ ptmId, ptmState }}
        alignSelf="center"
        onPress={() => closeModal(() => (isRequested ? open(TIMELINE_SCREEN) : open(PTM_REPORT, { ptmId })))}
      />
    </ModalContainer>
  );
}

/**
 * `closeModal` comes in through the props; the button passes it a callback that opens the timeline
 * after a reschedule request, or the report after a cancellation.
 */
export const PTMStatus = withModal(Status);
