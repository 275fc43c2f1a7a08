/*
 * Draws a clipped band with a film at the top, an arc laid over the film's upper edge, and heading
 * and text below. The caller decides through isInViewport when the film plays, and through
 * bottomArc whether the band gets its closing edge.
 */
import { StyleSheet, View } from 'react-native';
import { Arc } from '../../../components/Arc';
import { Container } from '../../../components/Container';
import { Film } from '../../../components/Film';
import { Separator } from '../../../components/Separator';
import { CourseVideoHost } from '../../../constants/config';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { BandEnd } from '../comps/BandEnd';
import { Heading, Lead } from '../comps/texts';

const FILM = `${CourseVideoHost}/static/website_2_0/videos/progress-timeline.mp4`;

type Props = { bottomArc?: boolean; isInViewport: boolean };

/** The timeline that parents get. Its film reaches beyond the screen's edge. */
export function Progress({ bottomArc = true, isInViewport }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // Half as wide again as the screen: at a width of 400 the film is 600 wide and, in the ratio
  // 1280 to 620, about 291 high. The clipped style cuts off what reaches beyond the band.
  const size = getScaledImageByWidth({ width: 1280, height: 620 }, 1.5 * DEVICE_WIDTH);
  return (
    <View style={[styles.clipped, { backgroundColor: CLRS.GREY_1 }]}>
      <Film url={FILM} plays={isInViewport} style={size} />
      <View style={styles.top}>
        <Arc width={DEVICE_WIDTH} height={2 * GUTTER} fill={CLRS.WHITE} invert />
      </View>
      <Separator heightX={1.5} />
      <Container gutterX={1}>
        <Heading>{'Progress information\nat your fingertips'}</Heading>
        <Separator heightX={0.5} />
        <Lead>What was learned, when and how well: it is all in the app, from the first class on.</Lead>
      </Container>
      <Separator heightX={2} />
      {bottomArc && <BandEnd heightX={2} />}
    </View>
  );
}

/**
 * The arc is taken out of the flow, so it covers the film without pushing the text down.
 */
const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, top: { position: 'absolute', top: 0, left: 0 } });
