/*
 * Turns two packaged animations into props that fit the window and last a given time. Both go
 * through the same calculation and differ in film, playing time and looping.
 */
import { StyleSheet } from 'react-native';
import { ROCKET_FLIGHT } from '../../constants/splash';
import { Lottie } from '../../device/Lottie';
import type { LottieProps } from '../../device/Lottie.types';
import rocket from '../../lottie/packaged/rocket.lottie.json';
import stardust from '../../lottie/packaged/stardust.lottie.json';
import { useTheme } from '../../theme/useTheme';

type Film = { w: number; h: number; ip: number; op: number; fr: number };

/** Fills a phone's height; where the window is wider than the app's column, its width. */
function useFilm(film: Film, playingTime: number): LottieProps {
  const { DEVICE_WIDTH, DEVICE_HEIGHT, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // One side is enough, as the aspect ratio of the film yields the other.
  const size = DEVICE_WIDTH > CONTAINER_WIDTH ? { width: DEVICE_WIDTH } : { height: DEVICE_HEIGHT };
  // Frames divided by the frame rate, in milliseconds. A film of 120 frames at 60 per second has
  // 2000 of its own; to last 3600 it plays at a speed of about 0.56.
  const ownTime = ((film.op - film.ip) / film.fr) * 1000;
  return {
    source: film,
    style: { ...size, aspectRatio: film.w / film.h },
    speed: ownTime / playingTime,
    autoPlay: true,
  };
}

export const useStardustLottieProps = (): LottieProps => ({ ...useFilm(stardust, 3600), loop: true });
export const useRocketLottieProps = (): LottieProps => ({ ...useFilm(rocket, ROCKET_FLIGHT), loop: false });

/** The moving background of the first screens. */
export const StardustLottieView = ({ style, ...props }: LottieProps) => (
  <Lottie {...props} style={[styles.corner, style]} />
);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, left: 0 } });
