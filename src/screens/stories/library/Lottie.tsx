/*
 * Plays LOVE_STAR_LOTTIE at five gutters' width, with a switch for its greyscale form. The switch
 * starts on, so the animation is first seen without its colours.
 */
import { useState } from 'react';
import { RemoteLottie } from '../../../components';
import { LOVE_STAR_LOTTIE } from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';
import { Centered, Flip, Panel } from '../comps/controls';

export function LottieStories() {
  const [greyscale, setGreyscale] = useState(true);
  return (
    <Panel>
      <Flip caption="Enable Greyscale" value={greyscale} onChange={setGreyscale} />
      <Centered>
        <RemoteLottie {...LOVE_STAR_LOTTIE} width={5 * useTheme().LAYOUT.GUTTER} autoPlay greyscale={greyscale} />
      </Centered>
    </Panel>
  );
}
