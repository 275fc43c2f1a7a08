/*
 * Plays an intro film once in the bottom right corner and then a second one in a loop. The intro's
 * end flips `isComing`, and the new film's `nm` as key mounts a fresh player, so the two names
 * must differ. Touches pass through to what lies beneath.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottieView } from '../../../components/LottieView';
import intro from '../../../lottie/packaged/corner-intro.lottie.json';
import loop from '../../../lottie/packaged/corner-loop.lottie.json';
import { useTheme } from '../../../theme/useTheme';

/** Comes once, and then lives on. */
export function Corner() {
  const side = 0.4 * 6 * useTheme().LAYOUT.GUTTER;
  const [isComing, setIsComing] = useState(true);
  const film = isComing ? intro : loop;
  return (
    <View style={[styles.corner, { width: side, height: side }]}>
      <LottieView
        key={film.nm}
        source={film}
        duration={film.op / film.fr}
        autoPlay
        loop={!isComing}
        onFinish={() => setIsComing(false)}
        style={styles.film}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: -4, bottom: 0, pointerEvents: 'none' },
  film: { flex: 1 },
});
