/*
 * Shows one field for a code, sends the code off for checking and offers to send a new one. The
 * caller supplies the requests: `ways` for getting a code, `check` for testing it. Typed digits
 * and a code read from a text message both go through enter. Below the field stands one of three
 * things: a spinner while checking, the countdown, or a message with the buttons for a new code.
 * canResend and the checking request decide which.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DigitalInput } from '../../components/inputs/digital-input/DigitalInput';
import { ModalContainer } from '../../components/modal/ModalContainer';
import { NamedSpinner } from '../../components/NamedSpinner';
import { OTPTimer } from '../../components/one-time-code/OTPTimer';
import { useSmsCode } from '../../components/one-time-code/useSmsCode';
import { Pressable } from '../../components/Pressable';
import { RemoteImage } from '../../components/RemoteImage';
import type { RequestPayload } from '../../components/requests/payload';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { OTP_LENGTH, OTP_RESEND_WAIT_TIME } from '../../constants/limits';
import { Spoken } from '../../device/Spoken';
import { SYSTEM_ICON_EDIT_IMG } from '../../img';
import { useAppDispatch } from '../../store/hooks';
import type { Patch, Post } from '../../store/requests/writes';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';

/** One way to get a code. */
type Way = { label: string; sentText: string; request: RequestPayload };

type Props = {
  title: string;
  sentTo: string;
  /** The number or address to be verified. */
  target: string;
  onEdit: () => void;
  /** The first one is taken on opening, when `sendsAtOnce`. */
  ways: [Way, Way?];
  /**
   * When left out, nothing is sent on opening and the card starts with the countdown.
   */
  sendsAtOnce?: boolean;
  /** The phone may read the code by itself. */
  comesByText?: boolean;
  /** Asks whether the code is right. */
  check: (code: string) => RequestPayload<Post | Patch>;
  onVerified: () => void;
};

const ASKING = "Didn't receive code?";
/**
 * Also serves as the mark of a wrong code: the message is drawn in red when it equals this text.
 */
const WRONG = 'Invalid code!';

/** Asks for the code that was sent to a number or an address. The last digit sends it. */
export function CodeCard(props: Props) {
  const { title, sentTo, target, onEdit, ways, sendsAtOnce, comesByText = false, check, onVerified } = props;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const dispatch = useAppDispatch();
  const [code, setCode] = useState('');
  const [message, setMessage] = useState(ASKING);
  const [canResend, setCanResend] = useState(false);
  // The way that was passed to send comes back here, so the notice fits the one that was used.
  const handleSent = (_: unknown, { sentText }: Way) => {
    dispatch(show({ message: sentText }));
    setCanResend(false);
  };
  // Who waits for a text message may ask for a call.
  const first = useRequest<Post, Way>(handleSent);
  const second = useRequest<Post, Way>(handleSent);
  // In the order of `ways`: the button at place 1 uses `second`. Each has its own isBusy, so a
  // text message under way doesn't block the call.
  const senders = [first, second];
  const send = (way: Way, { isBusy, send } = first) => {
    if (isBusy) return;
    // Full boxes would take no new code.
    setCode('');
    setMessage(ASKING);
    // Hides the buttons and mounts the timer afresh, so the wait starts from the beginning.
    setCanResend(false);
    send(way.request, way);
  };
  // An effect event reads the current props without being a dependency, so the effect below runs
  // on mount and a later render doesn't send another code.
  const begin = useEffectEvent(() => {
    if (sendsAtOnce) send(ways[0]);
  });
  useEffect(() => begin(), []);

  const checking = useRequest<Post | Patch>(onVerified, {
    onFailed(error) {
      // After a failed check a new code may be asked for at once, without waiting for the
      // countdown.
      setCanResend(true);
      // Spaces around the text don't matter, but the wording must match exactly. Other errors are
      // returned to useRequest; this one returns nothing and is told on the card.
      if (error.trim() !== 'Invalid OTP') return error;
      setMessage(WRONG);
    },
  });
  const enter = (digits: string) => {
    setCode(digits);
    // Sends once per full code. With a length of 4, going from '123' to '1234' sends it, while
    // '1234' reported again is equal to the state and is skipped.
    if (digits.length === OTP_LENGTH && digits !== code) checking.send(check(digits));
  };
  // A code from a message fills the boxes and is checked just like a typed one.
  useSmsCode(enter, comesByText);
  // While a check runs the buttons stay away, so no new code is asked for in the middle of it.
  const asks = canResend && !checking.isBusy;

  return (
    <ModalContainer gutterX={1.5} gapX={1.5} alignItems="center">
      <Text renderAs="h4" align="center" role="heading">
        {title}
      </Text>
      <Separator heightX={0.75} />
      <Text renderAs="body1" color="BLACK_75" align="center">
        {sentTo}
      </Text>
      <Pressable
        label="Edit"
        aria-label={`${target}, change`}
        feedback
        alignSelf="center"
        style={styles.fits}
        onPress={onEdit}
      >
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <Text renderAs="body1" align="center" style={styles.target}>
            {target}
          </Text>
          <RemoteImage {...SYSTEM_ICON_EDIT_IMG} width={GUTTER} height={GUTTER} alt="" />
        </View>
      </Pressable>
      <Separator heightX={1} />
      <DigitalInput value={code} length={OTP_LENGTH} onChange={enter} autoFocus />
      <Separator heightX={1.25} />
      <View style={[styles.row, styles.wraps, { minHeight: 1.5 * GUTTER, columnGap: GUTTER / 4, rowGap: GUTTER / 2 }]}>
        {/* The seconds that run down aren't told. */}
        <Spoken says={asks ? message : undefined} aria-live={asks ? 'polite' : 'off'}>
          {checking.isBusy ? (
            <NamedSpinner color={CLRS.BLACK} name="Checking the code" />
          ) : asks ? (
            <Text renderAs="body3" color={message === WRONG ? 'RED' : 'BLACK_75'}>
              {message}
            </Text>
          ) : (
            <OTPTimer time={OTP_RESEND_WAIT_TIME} onTimerComplete={() => setCanResend(true)} />
          )}
        </Spoken>
        {asks &&
          ways.map(
            (way, place) =>
              way && (
                <View key={way.label} style={[styles.row, { gap: GUTTER / 4 }]}>
                  {place > 0 && <Text renderAs="body3">or</Text>}
                  <TextButton size="small" label={way.label} onPress={() => send(way, senders[place])} />
                </View>
              ),
          )}
      </View>
    </ModalContainer>
  );
}

/**
 * A long address shrinks within the card's width and so leaves room for the edit icon.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  wraps: { flexWrap: 'wrap' },
  fits: { maxWidth: '100%' },
  target: { flexShrink: 1, minWidth: 0 },
});
