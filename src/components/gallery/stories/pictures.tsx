/*
 * Shows RemoteImage and RemoteLottie, with files that exist and with a url that leads nowhere. The
 * assets are objects spread into props, so a prop written after the spread replaces the asset's
 * own: the missing image keeps all of TROPHY_IMG but its url.
 */
import { GOLD_COIN_IMG, SYSTEM_ICON_BACK_IMG, TROPHY_IMG } from '../../../img';
import { LOVE_STAR_LOTTIE } from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';
import { FlexView } from '../../FlexView';
import { RemoteImage } from '../../RemoteImage';
import { RemoteLottie } from '../../RemoteLottie';
import type { Story } from '../story';

const MISSING = '/missing/picture.png';

export const stories: Story[] = [
  {
    name: 'RemoteImage',
    Example: () => (
      <FlexView flexDirection="row" alignItems="center">
        <RemoteImage {...TROPHY_IMG} aria-label="Trophy" />
        <RemoteImage {...SYSTEM_ICON_BACK_IMG} rotation={90} tintColor={useTheme().CLRS.RED} />
        <RemoteImage {...GOLD_COIN_IMG} opacity={0.5} />
      </FlexView>
    ),
  },
  { name: 'RemoteImage that is missing', Example: () => <RemoteImage {...TROPHY_IMG} url={MISSING} /> },
  {
    name: 'RemoteLottie',
    // One animation is sized by its width and the other by its height.
    Example: () => (
      <FlexView flexDirection="row">
        <RemoteLottie {...LOVE_STAR_LOTTIE} width={120} autoPlay />
        <RemoteLottie {...LOVE_STAR_LOTTIE} height={120} autoPlay greyscale />
      </FlexView>
    ),
  },
  {
    name: 'RemoteLottie that is missing',
    // At the original ratio of 200 to 100, a width of 80 goes with a height of 40. The grey ground
    // makes the space that is taken visible.
    Example: () => (
      <FlexView background="GREY_1" alignSelf="flex-start">
        <RemoteLottie url={MISSING} originalWidth={200} originalHeight={100} width={80} autoPlay />
      </FlexView>
    ),
  },
];
