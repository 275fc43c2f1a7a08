export { StardustLottieView, useStardustLottieProps } from './animations';
export { SplashScreen } from './SplashScreen';
