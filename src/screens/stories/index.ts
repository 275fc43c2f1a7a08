export { StoriesMainScreen } from './StoriesMainScreen';
export { StoriesScreensScreen } from './templates/StoriesScreensScreen';
