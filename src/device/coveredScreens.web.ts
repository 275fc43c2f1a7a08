import { enableScreens } from 'react-native-screens';

/** A browser would go on painting them. */
export const coveredScreens = { hide: () => enableScreens() };
