export { UpgradeModal } from './UpgradeModal';
