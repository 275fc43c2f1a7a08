import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { backKey } from '../device/backKey';
import { platform } from '../device/platform';

/** Keeps people on a screen: the back key does nothing on Android, nor the swipe from the edge on iOS. */
export function useHardwareBackDisabled(gestureEnabled = false) {
  const navigation = useNavigation();
  useEffect(() => {
    if (platform.os() === 'ios') navigation.setOptions({ gestureEnabled });
    else if (!gestureEnabled) return backKey.subscribe(() => true);
  }, [navigation, gestureEnabled]);
}
