/*
 * Shows Button and IconButton in the variants, states and sizes that they can take, with handlers
 * that do nothing. Stories that need a parameter wrap their component in an arrow function, while
 * Sizes and Counter need none and are handed over as they are. Counter is the only example with
 * state: its presses are counted and make the button busy for a while.
 */
import { useState } from 'react';
import { SEARCH_IMG, SYSTEM_ICON_CROSS_IMG } from '../../../img';
import { LOVE_STAR_LOTTIE } from '../../../lottie';
import type { ButtonSizeName, ButtonVariantName } from '../../../theme/buttonConfig';
import { useTheme } from '../../../theme/useTheme';
import { Button } from '../../Button';
import { FlexView } from '../../FlexView';
import { IconButton } from '../../IconButton';
import { Text } from '../../Text';
import type { Story } from '../story';

const nothing = () => {};

function Variant({ variant }: { variant: ButtonVariantName }) {
  // Only 'secondary-inverted' is put on BLUE_6; the other variants stand on WHITE. The background
  // belongs to this frame and not to the buttons, so a new variant meant for a dark ground needs
  // its own case here.
  return (
    <FlexView background={variant === 'secondary-inverted' ? 'BLUE_6' : 'WHITE'} style={{ gap: 8 }}>
      <Button label="Book a Free Class" renderAs={variant} onPress={nothing} />
      <Button label="Disabled" renderAs={variant} disabled onPress={nothing} />
      <Button label="Busy" renderAs={variant} busy onPress={nothing} />
      <Button label="Disabled and busy" renderAs={variant} disabled busy onPress={nothing} />
      <FlexView flexDirection="row" style={{ gap: 8 }}>
        <IconButton aria-label="Close" renderAs={variant} icon={SYSTEM_ICON_CROSS_IMG} onPress={nothing} />
        <IconButton aria-label="Close" renderAs={variant} icon={SYSTEM_ICON_CROSS_IMG} disabled onPress={nothing} />
        <IconButton aria-label="Close" renderAs={variant} icon={SYSTEM_ICON_CROSS_IMG} busy onPress={nothing} />
      </FlexView>
    </FlexView>
  );
}

/**
 * The keys of BUTTON.sizes in the theme decide which rows there are, so a size added to the theme
 * appears without an edit here. Object.keys returns plain strings, hence the cast. The theme comes
 * from a hook, so this has to run as part of a render.
 */
const Sizes = () =>
  (Object.keys(useTheme().BUTTON.sizes) as ButtonSizeName[]).map((size) => (
    <FlexView key={size} flexDirection="row" style={{ gap: 8 }}>
      <Button label={size} size={size} icon={SEARCH_IMG} onPress={nothing} />
      <IconButton aria-label={`Search, ${size}`} size={size} icon={SEARCH_IMG} onPress={nothing} />
    </FlexView>
  ));

/** Each press keeps the button busy for a second. */
function Counter() {
  const [presses, setPresses] = useState(0);
  const [busy, setBusy] = useState(false);
  // React renders the two updates made in this handler together, so the new count and the busy
  // button appear at once. The timer later changes busy alone and leaves the count as it is.
  const press = () => {
    setPresses(presses + 1);
    setBusy(true);
    setTimeout(() => setBusy(false), 1000);
  };
  return (
    <>
      <Button label="Press me" busy={busy} onPress={press} />
      <Text renderAs="body2">{`Heard ${presses} times`}</Text>
    </>
  );
}

export const stories: Story[] = [
  { name: 'Button, primary', Example: () => <Variant variant="primary" /> },
  { name: 'Button, secondary', Example: () => <Variant variant="secondary" /> },
  { name: 'Button, secondary-inverted', Example: () => <Variant variant="secondary-inverted" /> },
  { name: 'Button, blue', Example: () => <Variant variant="blue" /> },
  { name: 'Button, green', Example: () => <Variant variant="green" /> },
  { name: 'Button sizes', Example: Sizes },
  {
    name: 'Button with pictures, widths and a long label',
    // Width is given in both its forms here, as a number (260, 200) and as a share of the parent
    // ("50%").
    Example: () => (
      <>
        <Button label="Right" icon={SEARCH_IMG} iconPosition="right" onPress={nothing} />
        <Button label="Own colours" icon={SEARCH_IMG} iconTinting={false} width={260} onPress={nothing} />
        <Button label="Moving" lottieIcon={LOVE_STAR_LOTTIE} width="50%" onPress={nothing} />
        <Button label="A label that is much longer than this button and ends at its border" width={200} />
      </>
    ),
  },
  { name: 'Button that works', Example: Counter },
];
