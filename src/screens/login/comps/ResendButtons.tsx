/*
 * Offers another text message and, for the country code '91', a call that tells the code. While
 * hidden, the row is still laid out, so the form doesn't move when it appears.
 */
import { Row } from '../../../components/Row';
import { Text } from '../../../components/Text';
import { callWithCode, type Phone, textCode } from '../messages';
import { SendCodeButton } from './SendCodeButton';

type Props = Phone & {
  /** Keeps its place, but can be neither seen nor pressed. */
  hidden: boolean;
  onOTPSent: () => void;
};

export function ResendButtons({ hidden, onOTPSent, ...phone }: Props) {
  const number = `+${phone.countryCode} ${phone.mobile}`;
  // Turning off pointer events stops touches on the row; disabled also tells each button itself.
  // onOTPSent runs after either way of sending succeeds.
  const common = { disabled: hidden, onSent: onOTPSent };
  return (
    <Row offset={0} opacity={hidden ? 0 : 1} pointerEvents={hidden ? 'none' : 'auto'} aria-hidden={hidden}>
      <SendCodeButton
        {...common}
        label="Resend"
        message={textCode(phone)}
        confirmation={`Code has been sent to ${number}`}
      />
      {phone.countryCode === '91' && (
        <>
          <Text renderAs="body2"> or </Text>
          <SendCodeButton
            {...common}
            label="Get code via call"
            message={callWithCode(phone)}
            confirmation={`You will receive a call shortly on ${number}`}
          />
        </>
      )}
    </Row>
  );
}
