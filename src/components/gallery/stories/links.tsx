/*
 * Shows TextButton in the sizes of the theme and in its states, followed by FlatButton. Nothing
 * here has state: a busy or disabled look is fixed by props, and presses end in one shared empty
 * function.
 */
import { SYSTEM_ICON_SHARE_2_IMG } from '../../../img';
import type { TextButtonSizeName } from '../../../theme/textButtonConfig';
import { useTheme } from '../../../theme/useTheme';
import { FlatButton } from '../../FlatButton';
import { FlexView } from '../../FlexView';
import { TextButton } from '../../TextButton';
import type { Story } from '../story';

const nothing = () => {};

/**
 * The rows follow the keys of TEXT_BUTTON.sizes. The hook is called once, before map starts, so
 * the number of sizes does not change the number of hook calls.
 */
const Sizes = () =>
  (Object.keys(useTheme().TEXT_BUTTON.sizes) as TextButtonSizeName[]).map((size) => (
    <FlexView key={size} flexDirection="row" alignItems="center" style={{ gap: 24 }}>
      <TextButton label={`See all, ${size}`} size={size} onPress={nothing} />
      <TextButton label="Share" size={size} icon={SYSTEM_ICON_SHARE_2_IMG} color="BLUE_5" onPress={nothing} />
    </FlexView>
  ));

export const stories: Story[] = [
  { name: 'TextButton sizes', Example: Sizes },
  {
    name: 'TextButton states',
    Example: () => (
      <>
        <TextButton label="Without a line" underline={false} onPress={nothing} />
        <TextButton label="Disabled" disabled onPress={nothing} />
        <TextButton label="Busy" busy onPress={nothing} />
        <TextButton label="Icon last" icon={SYSTEM_ICON_SHARE_2_IMG} iconPosition="right" onPress={nothing} />
      </>
    ),
  },
  {
    name: 'FlatButton',
    // FlatButton is given a colour value looked up in CLRS, whereas TextButton above takes the
    // name 'BLUE_5'.
    Example: () => (
      <FlexView flexDirection="row" style={{ gap: 24 }}>
        <FlatButton label="OK" onPress={nothing} />
        <FlatButton label="Cancel" underline color={useTheme().CLRS.BLUE_5} onPress={nothing} />
        <FlatButton label="Disabled" disabled onPress={nothing} />
      </FlexView>
    ),
  },
];
