/*
 * Draws the top of an elective's page: a coloured band with a ripple and the top bar, and a white
 * card laid over its lower half with picture, tags, title, progress and description. Header splits
 * its props among these parts and keeps no state. The pieces fit together by arithmetic on the
 * gutter, so the sizes below depend on one another.
 */
import { StyleSheet, View } from 'react-native';
import { Tick } from '../../../../components/marks';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { SVGImage } from '../../../../components/SVGImage';
import type { ElectiveRecord } from '../../../../store/resources/electives';
import { COLORS } from '../../../../theme/colors';
import { LAYOUT } from '../../../../theme/layout';
import { useTheme } from '../../../../theme/useTheme';
import { ProgressBar, Tags } from '../../comps/pieces';
import { Description } from './Description';
import { Ripple } from './Ripple';
import { TopBar } from './TopBar';

/**
 * Read from the fixed layout and not the theme hook, since the stylesheet is built when the module
 * loads, outside any component.
 */
const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
const BAND = [COLORS.GRASS_MEDIUM, COLORS.PURPLE_HEART, COLORS.SKY_XDARK, COLORS.SUN_XDARK, COLORS.HEART_XDARK];
const VEIL = 'rgba(255, 255, 255, 0.5)';
/** Drawn by lot once a run: all pages of a run match. */
const BAND_COLOR = BAND[Math.floor(Math.random() * BAND.length)];
const SMALLEST = 4.5 * GUTTER;
/**
 * A scale, not a length: the smallest circle grown by it is one circle wider than the container.
 * With a gutter of 16 and a container of 360, SMALLEST is 72 and this is 360 / 72 + 1 = 6, so 432
 * across.
 */
const WIDEST = CONTAINER_WIDTH / SMALLEST + 1;
/**
 * Half of it stands above the card and half inside. The separator of 4.5 gutters at the head of
 * the card makes room for that lower half, so the two must change together.
 */
const PICTURE = 9 * GUTTER;

type Props = {
  courseHashtag: string;
  title: string;
  userProgram?: ElectiveRecord['user_program'];
  imageUrl?: string;
  detailedDesc: string;
  total: number;
  completed: number;
  completionPercentage: number;
  isInViewPort: boolean;
};

/**
 * What is left after the named props is total, completed and completionPercentage, which go to
 * ProgressInfo in one piece.
 */
export function Header(props: Props) {
  const { courseHashtag, title, userProgram, imageUrl, detailedDesc, isInViewPort, ...progress } = props;
  const { CLRS } = useTheme();
  return (
    <View>
      <View style={[styles.band, { backgroundColor: BAND_COLOR }]}>
        <Ripple width={SMALLEST} scale={WIDEST} color={VEIL} isInViewPort={isInViewPort} />
        <TopBar />
      </View>
      <View style={[styles.card, { backgroundColor: CLRS.WHITE }]}>
        <Picture imageUrl={imageUrl} electiveState={userProgram?.state} />
        <Separator height={4.5 * GUTTER} />
        <Tags courseHashtag={courseHashtag} userProgram={userProgram} title={title} />
        <Separator heightX={0.5} />
        <ProgressInfo {...progress} />
        <Separator heightX={0.5} />
        <Description text={detailedDesc} />
      </View>
    </View>
  );
}

/**
 * The badge is a sibling of the round view, not a child, because that view clips what passes its
 * edge and would cut the badge off.
 */
function Picture({ imageUrl, electiveState }: { imageUrl?: string; electiveState?: string }) {
  const { CLRS } = useTheme();
  const round = { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 };
  return (
    <View style={styles.place}>
      <View style={[styles.clipped, round, { backgroundColor: CLRS.YELLOW_4, borderColor: CLRS.WHITE }]}>
        {imageUrl && <RemoteImage url={imageUrl} width={PICTURE} height={PICTURE} alt="" />}
        {electiveState === 'FINISHED' && <View style={[StyleSheet.absoluteFill, { backgroundColor: VEIL }]} />}
      </View>
      {electiveState === 'FINISHED' && (
        <View style={[styles.badge, { backgroundColor: VEIL }]}>
          <SVGImage SVGComponent={Tick} width={1.25 * GUTTER} stroke={COLORS.GRASS_DARK} />
        </View>
      )}
    </View>
  );
}

function ProgressInfo({
  total,
  completed,
  completionPercentage,
}: Pick<Props, 'total' | 'completed' | 'completionPercentage'>) {
  // With no sheets there is nothing to count, so the bar and a line such as "0/0 Sheets" are left
  // out.
  if (!total) return null;
  return (
    <View style={styles.progress}>
      <View style={{ width: 12 * GUTTER }}>
        <ProgressBar progressValue={completionPercentage} />
      </View>
      <Text size="small" renderAs="light" align="center">
        <Text size="small" weight="bold">
          {completed}
        </Text>
        {`/${total} Sheets `}
      </Text>
    </View>
  );
}

/**
 * With a gutter of 16 the badge is 32 wide and its margin is 56 - 16 = 40, so it runs from 40 to
 * 72 right of the middle. The picture's radius is 72 too, so their right edges meet.
 */
const BADGE = 2 * GUTTER;
/**
 * The card is pulled up by 10.5 of the band's 21 gutters, so its top edge, and with it the centre
 * of the picture, lies at the middle of the band.
 */
const styles = StyleSheet.create({
  band: { height: 21 * GUTTER, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  card: {
    marginTop: -10.5 * GUTTER,
    borderTopLeftRadius: 48,
    borderTopRightRadius: 48,
    paddingHorizontal: GUTTER,
  },
  place: { position: 'absolute', top: -PICTURE / 2, left: 0, right: 0, alignItems: 'center' },
  clipped: { overflow: 'hidden', borderWidth: 3 },
  badge: {
    position: 'absolute',
    bottom: 0,
    left: '50%',
    marginLeft: 3.5 * GUTTER - BADGE / 2,
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  progress: { alignItems: 'center', gap: GUTTER / 4 },
});
