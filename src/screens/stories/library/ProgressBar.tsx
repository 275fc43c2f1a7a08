/*
 * Shows ProgressBar for a typed progress and a typed change to it, at first 10 and 0. The controls
 * sit in a Panel and the bar on a black band below it; the two strings held here are the only link
 * between them.
 */
import { useState } from 'react';
import { FlexView, ProgressBar } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { Controls, Digits, Panel } from '../comps/controls';

export function ProgressBarStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [progress, setProgress] = useState('10');
  const [delta, setDelta] = useState('0');
  return (
    <>
      <Panel>
        <Controls>
          <Digits caption="progress" value={progress} onChange={setProgress} maxLength={3} />
          <Digits caption="deltaProgress" value={delta} onChange={setDelta} maxLength={3} />
        </Controls>
      </Panel>
      <FlexView background="BLACK" alignItems="center" gapX={1}>
        <ProgressBar width={13.75 * GUTTER} height={GUTTER} progress={Number(progress)} deltaProgress={Number(delta)} />
      </FlexView>
    </>
  );
}
