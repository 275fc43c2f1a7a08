/*
 * Shows the older widgets: loaders, markup text, icon buttons, progress bars and tooltips. Ring,
 * Emptying and Explained hold the props that their examples share, so a story states only what
 * varies. Emptying is driven by a shared value, which Reanimated changes without a React render.
 */
import { useEffect } from 'react';
import { Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { CLOSE_IMG, SYSTEM_ICON_BACK_IMG, SYSTEM_ICON_INFO_IMG } from '../../../img';
import { COLORS } from '../../../theme/colors';
import { escapeMarkup } from '../../../utils/markup';
import { FlexView } from '../../FlexView';
import { Text } from '../../older/Text';
import {
  CircularProgressBar,
  HorizontalProgressBar,
  IconButton,
  Loader,
  MarkupText,
  Tooltip,
} from '../../older/widgets';
import { RemoteImage } from '../../RemoteImage';
import type { Story } from '../story';

const nothing = () => {};

/**
 * The radius of 24 is half of the 48 by 48 box, so the two have to change together.
 */
const Ring = ({ progress, direction }: { progress: number; direction?: 'anticlockwise' }) => (
  <FlexView width={48} height={48}>
    <CircularProgressBar
      progress={progress}
      radius={24}
      strokeColor={COLORS.GRASS}
      bgColor={COLORS.GRAY_XXLIGHT}
      direction={direction}
    />
  </FlexView>
);

function Emptying() {
  const time = useSharedValue(0);
  // Takes time from 0 to 10 in ten seconds at a constant speed; -1 repeats this without end. As
  // withRepeat is not told to reverse, each round starts from 0 again. The shared value stays the
  // same object between renders, so the effect does not restart the animation.
  useEffect(() => time.set(withRepeat(withTiming(10, { duration: 10_000, easing: Easing.linear }), -1)), [time]);
  // The range has to match the target of the animation above: after five seconds time is 5, the
  // middle of [0, 10].
  return <HorizontalProgressBar animatedValue={time} inputRange={[0, 10]} />;
}

/**
 * Tooltip gets two children, first the picture and then the box with the explanation.
 */
const Explained = ({ align }: { align: 'center' | 'right' }) => (
  <Tooltip align={align}>
    <RemoteImage {...SYSTEM_ICON_INFO_IMG} width={24} height={24} aria-label="What is a belt?" />
    <FlexView gutterX={1} gapX={0.75} width={200}>
      <Text>A belt shows how far somebody has come in a topic.</Text>
    </FlexView>
  </Tooltip>
);

export const stories: Story[] = [
  {
    name: 'Older Loader',
    Example: () => (
      <>
        <Loader message="Loading..." />
        <Loader size="small" message="Preparing..." messageColor={COLORS.GRASS_DARK} />
      </>
    ),
  },
  {
    name: 'Older MarkupText',
    // Only the inserted name goes through escapeMarkup, because its & and < would otherwise count
    // as markup; the b and a tags stay outside as they are meant to work. The second html is a
    // string in braces, so its \n is a real line break.
    Example: () => (
      <>
        <MarkupText
          html={`Practice makes <b>${escapeMarkup('Ben & Asha <3')}</b> quick. <a href="https://example.com">Read why</a>`}
        />
        <MarkupText size="large" renderAs="light" html={'<b>12</b>\nclasses'} boldTagProps={{ size: 'xxlarge' }} />
      </>
    ),
  },
  {
    name: 'Older IconButton',
    // The second and third buttons have the same picture, so the effect of flip can be compared.
    Example: () => (
      <FlexView flexDirection="row" alignItems="center" style={{ gap: 24 }}>
        <IconButton aria-label="Close" icon={CLOSE_IMG} onPress={nothing} />
        <IconButton aria-label="Back" icon={SYSTEM_ICON_BACK_IMG} onPress={nothing} />
        <IconButton aria-label="On" flip icon={SYSTEM_ICON_BACK_IMG} onPress={nothing} />
        <IconButton aria-label="Close" fill icon={CLOSE_IMG} onPress={nothing} />
        <IconButton aria-label="Close" fill disabled icon={CLOSE_IMG} />
      </FlexView>
    ),
  },
  { name: 'HorizontalProgressBar', Example: Emptying },
  {
    name: 'CircularProgressBar',
    // Covers both ends of the scale, and shows 60 twice to compare the directions.
    Example: () => (
      <FlexView flexDirection="row" style={{ gap: 8 }}>
        {[0, 25, 60, 100].map((progress) => (
          <Ring key={progress} progress={progress} />
        ))}
        <Ring progress={60} direction="anticlockwise" />
      </FlexView>
    ),
  },
  {
    name: 'Tooltip',
    Example: () => (
      <FlexView flexDirection="row" justifyContent="space-around">
        <Explained align="center" />
        <Explained align="right" />
      </FlexView>
    ),
  },
];
