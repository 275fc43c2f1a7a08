/*
 * Shows one TextButton twice, without and with an icon, under the same settings. Ticks, size and
 * icon side are held here and gathered into one set of props for both, so the two differ in
 * nothing but the icon.
 */
import { useState } from 'react';
import { TextButton } from '../../../components';
import { systemAlert } from '../../../device/systemAlert';
import { SEARCH_IMG } from '../../../img';
import type { TextButtonSizeName } from '../../../theme/textButtonConfig';
import { TickControl } from '../comps/buttons';
import { Choice, Panel } from '../comps/controls';

const SIZES: TextButtonSizeName[] = ['small', 'regular', 'medium'];
const SIDES = ['left', 'right'] as const;

export function ButtonStories() {
  // Names of the options that are on. They must match the TickControl options and the `includes`
  // checks below letter for letter.
  const [ticked, setTicked] = useState(['underline']);
  const [size, setSize] = useState<TextButtonSizeName>('regular');
  const [side, setSide] = useState<(typeof SIDES)[number]>('left');
  // Built anew at each render: with ['underline'] ticked, underline is true and disabled and busy
  // are false.
  const given = {
    label: 'I am text button',
    size,
    iconPosition: side,
    disabled: ticked.includes('disabled'),
    busy: ticked.includes('busy'),
    underline: ticked.includes('underline'),
    onPress: () => systemAlert('pressed'),
  };
  return (
    <Panel>
      <TickControl options={['disabled', 'busy', 'underline']} value={ticked} onChange={setTicked} numColumns={2} />
      <Choice caption="size" analyticsLabel="Text button size" options={SIZES} value={size} onChange={setSize} />
      <Choice
        caption="icon position"
        analyticsLabel="Text button icon position"
        options={SIDES}
        value={side}
        onChange={setSide}
      />
      <TextButton {...given} />
      <TextButton {...given} icon={SEARCH_IMG} />
    </Panel>
  );
}
