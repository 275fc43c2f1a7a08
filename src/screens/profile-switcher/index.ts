export { ProfileSwitcherScreen } from './ProfileSwitcherScreen';
export { StudentsList } from './StudentsList';
