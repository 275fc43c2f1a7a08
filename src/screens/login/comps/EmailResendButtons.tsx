/*
 * Offers another mail or a switch to sign-in by phone. SendCodeButton encrypts and posts what
 * mailCode builds; after a success it shows the confirmation and then calls onOTPSent, where the
 * screen hides this row and restarts its wait.
 */
import { Row } from '../../../components/Row';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import { useOpenRoute } from '../../../hooks/openRoute';
import { LOGIN_SCREEN } from '../../../routes';
import { mailCode } from '../messages';
import { SendCodeButton } from './SendCodeButton';

type Props = { email: string; onOTPSent: () => void };

export function EmailResendButtons({ email, onOTPSent }: Props) {
  const open = useOpenRoute();
  return (
    <Row offset={0}>
      <SendCodeButton
        label="Resend"
        message={mailCode(email)}
        confirmation={`Code has been sent to ${email}`}
        onSent={onOTPSent}
      />
      <Text renderAs="body2"> or </Text>
      <TextButton label="Get code via mobile" onPress={() => open(LOGIN_SCREEN)} />
    </Row>
  );
}
