/*
 * Draws three buttons for each variant: without an icon, with one, and with one on the right. The
 * ticks and the size become a single set of props that is spread over all of them, so one change
 * shows on the whole page at once.
 */
import { useState } from 'react';
import { Button } from '../../../components';
import { systemAlert } from '../../../device/systemAlert';
import { SEARCH_IMG } from '../../../img';
import type { ButtonSizeName } from '../../../theme/buttonConfig';
import { BUTTON_SIZES, ButtonVariants, TickControl } from '../comps/buttons';
import { Choice, Panel } from '../comps/controls';

/**
 * The constant assertion keeps 'right' a literal type; as a plain string it would be too wide for
 * a prop that takes fixed names.
 */
const ICONS = [{}, { icon: SEARCH_IMG }, { icon: SEARCH_IMG, iconPosition: 'right' }] as const;

export function ButtonStories() {
  // Holds the texts of the ticked options, which have to match the tests below letter by letter.
  const [ticked, setTicked] = useState(['autoWidth']);
  const [size, setSize] = useState<ButtonSizeName>('regular');
  // Width and alignment are independent: with both '200px' and 'autoWidth' ticked, both are passed
  // on.
  const given = {
    size,
    disabled: ticked.includes('disabled'),
    busy: ticked.includes('busy'),
    width: ticked.includes('200px') ? 200 : undefined,
    alignSelf: ticked.includes('autoWidth') ? ('flex-start' as const) : undefined,
  };
  return (
    <>
      <Panel>
        <TickControl options={['disabled', 'busy', '200px', 'autoWidth']} value={ticked} onChange={setTicked} />
        <Choice caption="size" analyticsLabel="Button Size" options={BUTTON_SIZES} value={size} onChange={setSize} />
      </Panel>
      <ButtonVariants>
        {(variant) =>
          ICONS.map((icon, place) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
              key={place}
              label="I'm a Button"
              renderAs={variant}
              {...icon}
              {...given}
              onPress={() => systemAlert('pressed')}
            />
          ))
        }
      </ButtonVariants>
    </>
  );
}
