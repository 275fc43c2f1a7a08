/*
 * Provides two device pictures with moving content laid over them: an animation on a laptop and a
 * film on a phone. The content's size and offset are fractions of the picture's own measures, so
 * it stays on the device's screen at different widths.
 */
import { StyleSheet, View } from 'react-native';
import { Film } from '../../../../components/Film';
import { RemoteImage } from '../../../../components/RemoteImage';
import { RemoteLottie } from '../../../../components/RemoteLottie';
import { CourseVideoHost } from '../../../../constants/config';
import { MACBOOK_IMG, SMART_PHONE_FRAME_IMG } from '../../../../img';
import { LEARN_OFFERING_SCHOOL_MATH_LOTTIE } from '../../../../lottie';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';

const FILM = `${CourseVideoHost}/static/website_2_0/videos/Mental%20Math%20Video_Compressed.mp4`;

/** A class on a laptop. */
export function SchoolMathVisual({ width }: { width: number }) {
  // For a width of 180 the animation is 85.5 wide and starts 9 below the laptop's top edge.
  return (
    <View>
      <RemoteImage {...MACBOOK_IMG} {...getScaledImageByWidth(MACBOOK_IMG, width)} alt="" />
      <View style={[styles.screen, { top: 0.05 * width }]}>
        <RemoteLottie {...LEARN_OFFERING_SCHOOL_MATH_LOTTIE} width={0.475 * width} autoPlay />
      </View>
    </View>
  );
}

type FilmedProps = { width: number; height: number; plays: boolean };

/** The daily practice on a phone. */
export function MentalMathVisual({ width, height, plays }: FilmedProps) {
  const { GUTTER } = useTheme().LAYOUT;
  // The film takes the same measures as the phone's frame and lies over it, moved down by 1.25% of
  // its height. Its wrapper's rounded corners and hidden overflow trim the film to the phone's
  // shape. The whole is then shifted down by two gutters without affecting the layout, and
  // whatever leaves the disc is for the parent to clip.
  const frame = getScaledImageByWidth(SMART_PHONE_FRAME_IMG, width);
  return (
    <View style={{ width, height, transform: [{ translateY: 2 * GUTTER }] }}>
      <RemoteImage {...SMART_PHONE_FRAME_IMG} {...frame} alt="" />
      <View style={[styles.film, frame, { top: 0.0125 * frame.height, borderRadius: 2.5 * GUTTER }]}>
        <Film url={FILM} plays={plays} style={frame} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  film: { position: 'absolute', left: 0, overflow: 'hidden' },
});
