import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Lottie } from '../../../device/Lottie';
import { useTheme } from '../../../theme/useTheme';

const fetchFilm = () => import('../../../lottie/packaged/onboarding.lottie.json');

/** The animation comes after the first frame: the button is not to wait for it. On a low screen it is smaller. */
export function Film({ progress }: { progress: SharedValue<number> }) {
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  const [film, setFilm] = useState<object>();
  useEffect(() => {
    fetchFilm().then(
      (file) => setFilm(file.default),
      () => {},
    );
  }, []);
  const size = 0.425 * DEVICE_HEIGHT;
  return (
    <View style={[styles.film, { width: size, height: size }]}>
      {film && <Lottie source={film} progress={progress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ film: { flexShrink: 1 } });
