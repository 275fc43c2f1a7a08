/*
 * Lays out a fixed square with the text in a left column and a decorated strip along the right
 * edge. The award supplies belt, date and goals, the active student supplies name and grade, and
 * `beltLook` supplies colours and drawings. Sizes are plain numbers instead of theme gutters, so
 * the picture comes out the same on each screen size.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { SVGImage } from '../../../components/SVGImage';
import { useActiveStudent } from '../../../hooks/useActiveStudent';
import type { AchievementOf } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { getShortName } from '../../../utils/students';
import { GradientHelper } from '../share-out/gradients';
import { CARD_SIDE } from '../stage/ShareCard';
import { withGrade } from '../texts';
import { beltLook } from './BeltMap';
import { Wearer } from './drawings';
import { goalLine } from './goalLine';
import { Signed } from './Signed';

const CIRCLE = 62;
/**
 * Equals the slice that is shown: the side bar is 293 wide, and 293 - 233 leaves 60. Change the
 * drawing, `SLICE` and this together. A point at 263 in the drawing lands at 30, the middle of the
 * strip.
 */
const STRIP = 60;
/** Where the strip's slice of the side bar begins. */
const SLICE = 233;

/** The certificate as the family sends it around: a square in points, whatever the phone. */
export function BeltShareout({ data }: { data: AchievementOf<'BELT'> }) {
  const { name, grade } = useActiveStudent();
  const { currentBelt, achievedOn } = data;
  // Without a `sideBar` the strip stays empty and shows the card's white.
  const { bdColor, belt, sideBar, gradient } = beltLook(currentBelt);
  // Evens out the spelling for the text: `RAINBOW` becomes `Rainbow`, and `Green` stays as it is.
  // The look above is found by the name as it came, not by this label.
  const label = `${currentBelt.slice(0, 1)}${currentBelt.slice(1).toLowerCase()}`;
  return (
    <View style={styles.card}>
      <View style={styles.column}>
        <Gap height={30} />
        <View style={[styles.circle, { borderColor: bdColor }]}>
          <SVGImage SVGComponent={Wearer} width={CIRCLE / 1.3} fill="none" />
          <View style={styles.belt}>
            <SVGImage SVGComponent={belt} width={91} fill="none" />
          </View>
        </View>
        <Gap height={18} />
        <Text size="large" weight="bold" color={bdColor}>{`${getShortName(name)} is a ${label} Belt!`}</Text>
        <Text size="small" color={COLORS.TEXT_LIGHT}>
          {goalLine(data)}
        </Text>
        <Gap height={20} />
        <Text size="medium">
          {'This is to certify that '}
          <Text size="medium" weight="bold">
            {name?.trim()}
          </Text>
          {` is upgraded to the ${label} Belt in ${withGrade('Maths', grade, ' ')}.`}
        </Text>
        <Gap height={35} />
        <Signed achievedOn={achievedOn} />
      </View>
      <View style={styles.strip}>
        {sideBar && (
          <GradientHelper color1={gradient[0]} color2={gradient[1]} style={{ height: sideBar.size.height }}>
            <View style={{ left: -SLICE, width: sideBar.size.width }}>
              <SVGImage SVGComponent={sideBar} fill="none" />
            </View>
          </GradientHelper>
        )}
      </View>
    </View>
  );
}

/** Gives way to a long name. */
const Gap = ({ height }: { height: number }) => <View style={{ height, flexShrink: 1 }} />;

/**
 * The circle's left margin of 18 plus its border of 2 cancels the belt's offset of -20, so the
 * belt's left end lines up with the text. The gaps add up to 103 points, which they can give up
 * before a long text runs out of the column.
 */
const styles = StyleSheet.create({
  card: { width: CARD_SIDE, height: CARD_SIDE, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  column: { width: CARD_SIDE - STRIP, height: CARD_SIDE, paddingHorizontal: 24, paddingBottom: 16 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginLeft: 18,
    borderWidth: 2,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // From the border's inner edge
  belt: { position: 'absolute', left: -20, bottom: -12 },
  strip: { position: 'absolute', top: 0, right: 0, bottom: 0, width: STRIP, overflow: 'hidden' },
});
