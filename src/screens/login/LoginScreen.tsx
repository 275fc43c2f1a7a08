import { EncryptedPost } from '../../components/requests/EncryptedPost';
import { RequestProcessorPost } from '../../components/requests/RequestProcessorPost';
import { post as postOtp } from '../../store/resources/otp';
import { LoginView } from './comps/LoginView';
import { checkToken, textCode } from './messages';
import { signInBy } from './signInBy';
import { SOCIAL } from './social';
import { useLoginHook } from './useLoginHook';

export function LoginScreen() {
  const login = useLoginHook();
  return (
    <>
      <LoginView {...login} />
      <LoginRequest {...login} />
    </>
  );
}

function LoginRequest(login: ReturnType<typeof useLoginHook>) {
  const { request, handlePhoneRequestComplete, handleSocialRequestComplete } = login;
  if (!request) return null;
  if (request.channel === 'Mobile')
    return (
      <EncryptedPost
        payload={{ key: 'otp', action: postOtp, body: textCode(request.phone) }}
        onComplete={(error, answer) => handlePhoneRequestComplete(request.phone, error, answer)}
      />
    );
  const { action, loginType } = SOCIAL[request.channel];
  return (
    <RequestProcessorPost
      loader={false}
      payload={{ key: 'login', action: signInBy(loginType), body: checkToken(action, request.token) }}
      onComplete={(error) => handleSocialRequestComplete(request.channel, error)}
    />
  );
}
