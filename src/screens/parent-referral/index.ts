export { ParentReferralScreen } from './ParentReferralScreen';
