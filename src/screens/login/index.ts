export { EmailLoginScreen } from './EmailLoginScreen';
export { EmailOtpScreen } from './EmailOtpScreen';
export { LoginScreen } from './LoginScreen';
export { OTPScreen } from './OTPScreen';
