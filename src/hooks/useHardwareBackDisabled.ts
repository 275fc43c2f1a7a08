import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backKey } from '../device/backKey';
import { platform } from '../device/platform';

/** Keeps people on a screen: the back key does nothing on Android, nor the swipe from the edge on iOS. */
export function useHardwareBackDisabled(gestureEnabled = false) {
  const navigation = useNavigation();
  useEffect(() => {
    if (platform.os() === 'ios') navigation.setOptions({ gestureEnabled });
  }, [navigation, gestureEnabled]);
  // A card above the screen has the key for itself.
  useFocusEffect(
    useCallback(() => {
      if (platform.os() !== 'ios' && !gestureEnabled) return backKey.subscribe(() => true);
    }, [gestureEnabled]),
  );
}
