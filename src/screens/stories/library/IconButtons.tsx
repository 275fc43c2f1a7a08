/*
 * Draws each icon as an IconButton in every variant that ButtonVariants hands to its render
 * function. The ticks and the size are held once here and spread over all the buttons, so one
 * change shows on the whole grid.
 */
import { useState } from 'react';
import { FlexView, IconButton } from '../../../components';
import { systemAlert } from '../../../device/systemAlert';
import { FACEBOOK_LOGIN_LOGO_IMG, SEARCH_IMG } from '../../../img';
import type { ButtonSizeName } from '../../../theme/buttonConfig';
import { useTheme } from '../../../theme/useTheme';
import { BUTTON_SIZES, ButtonVariants, TickControl } from '../comps/buttons';
import { Choice, Panel } from '../comps/controls';

const ICONS = [SEARCH_IMG, FACEBOOK_LOGIN_LOGO_IMG];

export function IconButtonStories() {
  const { GUTTER } = useTheme().LAYOUT;
  // Holds the names of the options that are on. Each name must be spelled as in the list given to
  // TickControl and in the `includes` checks below, or its tick would have no effect.
  const [ticked, setTicked] = useState(['iconTinting']);
  const [size, setSize] = useState<ButtonSizeName>('regular');
  // Turns the list of ticks into separate flags: ['iconTinting'] gives iconTinting true, disabled
  // and busy false.
  const given = {
    size,
    disabled: ticked.includes('disabled'),
    busy: ticked.includes('busy'),
    iconTinting: ticked.includes('iconTinting'),
  };
  return (
    <>
      <Panel>
        <TickControl options={['disabled', 'busy', 'iconTinting']} value={ticked} onChange={setTicked} />
        <Choice caption="size" analyticsLabel="Button Size" options={BUTTON_SIZES} value={size} onChange={setSize} />
      </Panel>
      <ButtonVariants>
        {(variant) => (
          <FlexView flexDirection="row" style={{ gap: GUTTER }}>
            {ICONS.map((icon) => (
              <IconButton
                key={icon.url.x1}
                label="Icon Button"
                aria-label="Icon Button"
                renderAs={variant}
                icon={icon}
                {...given}
                onPress={() => systemAlert('pressed')}
              />
            ))}
          </FlexView>
        )}
      </ButtonVariants>
    </>
  );
}
