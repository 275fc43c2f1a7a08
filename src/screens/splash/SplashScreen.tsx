/*
 * Lays the rocket over the stardust on black: the stardust is positioned absolutely, so it takes
 * no room in the layout, and the rocket comes later and is drawn on top.
 */
import { FlexView } from '../../components/FlexView';
import { Lottie } from '../../device/Lottie';
import { StatusBar } from '../../device/StatusBar';
import { StardustLottieView, useRocketLottieProps, useStardustLottieProps } from './animations';

export function SplashScreen() {
  const stardust = useStardustLottieProps();
  const rocket = useRocketLottieProps();
  return (
    <FlexView inherit background="BLACK" alignItems="center">
      <StatusBar content="light" />
      <StardustLottieView {...stardust} />
      <Lottie {...rocket} />
    </FlexView>
  );
}
