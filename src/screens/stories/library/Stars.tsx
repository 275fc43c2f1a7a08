/*
 * Shows Stars for a typed number completed out of a typed total, at first 2 of 4, with a switch
 * for the animation. Counts are parsed from strings at render and not checked against each other,
 * while the height limits and the spacing are fixed.
 */
import { useState } from 'react';
import { Stars } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { Controls, Digits, Flip, Panel } from '../comps/controls';

export function StarsStories() {
  const [completed, setCompleted] = useState('2');
  const [total, setTotal] = useState('4');
  const [animate, setAnimate] = useState(true);
  return (
    <Panel>
      <Controls>
        <Digits caption="completed" value={completed} onChange={setCompleted} maxLength={3} />
        <Digits caption="total" value={total} onChange={setTotal} maxLength={3} />
        <Flip caption="Animate" value={animate} onChange={setAnimate} />
      </Controls>
      <Stars
        completed={Number(completed)}
        total={Number(total)}
        maxHeight={3 * useTheme().LAYOUT.GUTTER}
        minHeightScale={0.6}
        separatorX={0.25}
        animate={animate}
      />
    </Panel>
  );
}
