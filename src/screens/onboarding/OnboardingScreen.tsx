/*
 * Lays out the onboarding: a film, a band of hills and the pages' texts in one swipeable area,
 * with dots and a button below. usePages holds what moves: progress drives the film, position the
 * texts and the dots, and neither needs state in this component. A finished pan hands its speed to
 * turnBy, which decides whether a page turns and starts both animations. The button leads to the
 * login from whichever page is in view.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { Button } from '../../components/Button';
import { FlexView } from '../../components/FlexView';
import { Logo } from '../../components/Logo';
import { Separator } from '../../components/Separator';
import { useInsets } from '../../device/insets';
import { StatusBar } from '../../device/StatusBar';
import { useReplaceRoute } from '../../hooks/openRoute';
import { LOGIN_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { StardustLottieView, useStardustLottieProps } from '../splash/animations';
import { Band } from './comps/Band';
import { Dots } from './comps/Dots';
import { Film } from './comps/Film';
import { Texts } from './comps/Texts';
import { usePages } from './usePages';

export function OnboardingScreen() {
  const { GUTTER } = useTheme().LAYOUT;
  const { top, bottom } = useInsets();
  const replace = useReplaceRoute();
  const stardust = useStardustLottieProps();
  const { progress, position, turnBy } = usePages();
  // Nothing follows the finger: the pages move only once the pan is over. The pan itself begins
  // after 10 points to either side, so a tap or a small slip is not one.
  const swipe = usePanGesture({
    activeOffsetX: [-10, 10],
    onDeactivate: ({ velocityX }) => {
      'worklet';
      // The gesture's callback runs on the UI thread, but turnBy and the page number it keeps live
      // on the React Native one. A fling to the left has a negative speed: -900 on the first page
      // leads to the second.
      scheduleOnRN(turnBy, velocityX);
    },
  });
  return (
    <View style={styles.screen}>
      <StatusBar content="light" />
      <StardustLottieView {...stardust} />
      <Separator height={top + 1.375 * GUTTER} />
      <View>
        <Logo width={5.5 * GUTTER} color="WHITE" />
      </View>
      <View style={styles.sky} />
      <GestureDetector gesture={swipe}>
        <View style={styles.moving}>
          <Film progress={progress} />
          <Band />
          <FlexView background="WHITE" alignSelf="flex-start" style={styles.texts}>
            <Separator heightX={0.5} />
            <Texts position={position} />
          </FlexView>
        </View>
      </GestureDetector>
      <FlexView background="WHITE" alignSelf="stretch" alignItems="center" style={styles.below}>
        <Separator heightX={1} />
        <Dots position={position} />
        <View style={styles.rest} />
        <Button
          label="Lets go!"
          analyticsLabel="Login"
          width={15 * GUTTER}
          // The login screen takes this one's place: back leaves the app.
          onPress={() => replace(LOGIN_SCREEN)}
        />
        <Separator height={bottom + 1.5 * GUTTER} />
      </FlexView>
    </View>
  );
}

/**
 * On a low screen the moving part may shrink and cuts off what no longer fits. The same clipping
 * keeps the strip of texts, several screens wide, from showing beyond its area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  // Overlaps the hills: between two edges on parts of a pixel the night would shine through.
  texts: { marginTop: -1 },
  // What a high screen has to spare goes to the sky and to the ground alike.
  sky: { flexGrow: 1 },
  below: { flexGrow: 1 },
  rest: { flex: 1, minHeight: 16 },
  moving: { flexShrink: 1, alignSelf: 'stretch', alignItems: 'center', overflow: 'hidden' },
});
