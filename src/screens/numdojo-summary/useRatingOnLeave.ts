import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** The screen is gone by then. */
const DELAY = 300;

/** Asks for a rating over whatever comes after this screen, once it has left for good. */
export function useRatingOnLeave(enabled: boolean, openRating: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => {
    if (!enabled) return;
    return navigation.addListener('beforeRemove', () => void setTimeout(openRating, DELAY));
  }, [enabled, navigation, openRating]);
}
