import { cacheDirectory, copyAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { Capture } from './capture.types';

export const capture: Capture = async (view) => {
  const picture = await captureRef(view, { format: 'png' });
  if (Platform.OS !== 'android' || picture.startsWith(`${cacheDirectory}`)) return picture;
  // It lies where there was more room, on a memory card perhaps: from there other apps may not be handed anything.
  const inside = `${cacheDirectory}${picture.slice(picture.lastIndexOf('/') + 1)}`;
  await copyAsync({ from: picture, to: inside });
  return inside;
};
