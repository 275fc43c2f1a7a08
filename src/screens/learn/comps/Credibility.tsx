/*
 * Builds a section with a card on a coloured band and a two-column grid of credits beneath it. The
 * course decides which card is shown, and creditsOf turns the given names into rows for Credit.
 * Two white curves cover the band's ends, so its edges look bent. MathCredibility fills in the
 * credits by the parent's country and leaves the other props at their defaults.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { useParentsCountryCode } from '../../../hooks/useParentsCountryCode';
import { CAMPAIGN_COVER_IMG, LEARN_CREDIBILITY_BG_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { creditsOf, mathCreditsOf } from '../credits';
import { Backdrop } from './Backdrop';
import { BrackmoorCard } from './BrackmoorCard';
import { Credit } from './Credit';
import { Curve } from './Curve';
import { Quotes } from './Quotes';
import { Heading } from './texts';

/**
 * The course picks BrackmoorCard for math or Quotes for coding, and the gap under it. It doesn't
 * filter the credits: the caller must pass names that suit the course.
 */
type Props = { credits: readonly string[]; showCoverImage?: boolean; course?: 'math' | 'coding' };

/** Why to trust us: a card that reaches over the edge of a coloured band, and credits. */
export function Credibility({ credits, showCoverImage = false, course = 'math' }: Props) {
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = useTheme().LAYOUT;
  const isMath = course === 'math';
  // Half of what four gutters leave of the container: with 375 and a GUTTER of 16, (375 - 64) / 2
  // = 155.5. The grid wraps and centres its cells, so an odd last credit stands in the middle.
  const width = (CONTAINER_WIDTH - 4 * GUTTER) / 2;
  // The order inside the band is also the paint order: backdrop, curves, then the card. Moving the
  // curves after the card would paint the white over it. The card's negative top margin lifts it
  // two gutters above the band's edge.
  return (
    <View>
      {showCoverImage && (
        <RemoteImage {...CAMPAIGN_COVER_IMG} {...getScaledImageByWidth(CAMPAIGN_COVER_IMG, DEVICE_WIDTH)} alt="" />
      )}
      <Separator heightX={showCoverImage ? 1.32 : 2} />
      <View>
        <Backdrop image={LEARN_CREDIBILITY_BG_IMG} />
        <TopCurve />
        <BottomCurve />
        <View style={{ marginTop: -2 * GUTTER }}>
          {isMath ? (
            <Container gutterX={1}>
              <BrackmoorCard />
            </Container>
          ) : (
            <Quotes />
          )}
        </View>
        <Container gutterX={1}>
          <Separator heightX={isMath ? 5 : 3} />
          <Heading>{'Tovalen is the world’s\nleading live-class platform\nfor math skills'}</Heading>
          <Separator heightX={1.25} />
          <View style={styles.grid}>
            {creditsOf(credits).map((row) => (
              <View key={row.id} style={[styles.cell, { width, paddingVertical: 1.25 * GUTTER }]}>
                <Credit {...row} />
              </View>
            ))}
          </View>
          <Separator heightX={3.5} />
        </Container>
      </View>
    </View>
  );
}

/** The credits that count in the parent's country. */
export const MathCredibility = () => <Credibility credits={mathCreditsOf(useParentsCountryCode())} />;

/**
 * A white shape hanging from the band's top edge. Its curve is deepest in the middle, at three
 * quarters of 57.6238, about 43.2, so a height of 44 holds it without cutting.
 */
const TopCurve = () => (
  <Curve
    height={44}
    d="M0 0H375C260.281 57.6238 114.719 57.6238 0 0Z"
    fill={useTheme().CLRS.WHITE}
    style={[styles.edge, { top: 0 }]}
  />
);
/** Laps over the band's end: on half pixels the band's colour would show below. */
const BottomCurve = () => (
  <Curve
    height={25}
    d="M0 25H375V11.3281C260.281 -3.77603 114.719 -3.77603 0 11.3281V25Z"
    fill={useTheme().CLRS.WHITE}
    style={[styles.edge, { bottom: -1 }]}
  />
);

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { alignItems: 'center' },
});
