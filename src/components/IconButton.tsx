/*
 * Draws a round button that holds a picture instead of text. Size and variant are looked up in the
 * theme, then disabled, busy and pressed are boiled down to one state, which picks every colour.
 * While busy the picture turns invisible and a spinner of the same colour is drawn along with it.
 */
import type { PictureRecord } from '../img/picture';
import type { ButtonSizeName, ButtonVariantName } from '../theme/buttonConfig';
import { useTheme } from '../theme/useTheme';
import { ButtonWrapper } from './ButtonWrapper';
import { getButtonState, getOpacity, usePressed } from './buttonState';
import { Pressable, type PressTargetProps } from './Pressable';
import { RemoteImage } from './RemoteImage';
import { Spinner } from './Spinner';

type Props = Omit<PressTargetProps, 'children' | 'disabled' | 'feedback'> & {
  /** What a screen reader says: the button shows no text. */
  'aria-label': string;
  renderAs?: ButtonVariantName;
  size?: ButtonSizeName;
  disabled?: boolean;
  busy?: boolean;
  icon: PictureRecord;
  /** Whether the picture takes the button's colour. */
  iconTinting?: boolean;
};

export function IconButton({
  renderAs = 'primary',
  size = 'regular',
  disabled = false,
  busy = false,
  icon,
  iconTinting = true,
  ...rest
}: Props) {
  const { BUTTON, CLRS } = useTheme();

  // A size or variant that the theme doesn't know, as may come from data at run time, falls back
  // to the regular or primary one instead of failing on undefined.
  const { height, iconsize } = BUTTON.sizes[size] ?? BUTTON.sizes.regular;
  const colors = BUTTON.variants[renderAs] ?? BUTTON.variants.primary;
  // A busy button counts as disabled here and in `Pressable`, so it takes no second press while
  // the first is at work.
  const { pressed, ...touch } = usePressed(disabled || busy);
  const state = getButtonState(disabled, busy, pressed);
  // The state gives a colour's name and `CLRS` its value. The border goes through the same lookup,
  // while the background is handed on as a name.
  const color = CLRS[colors.colorName[state]];
  return (
    <Pressable aria-busy={busy} alignSelf="flex-start" {...touch} {...rest} disabled={disabled || busy}>
      <ButtonWrapper
        width={height}
        height={height}
        borderRadius={height / 2}
        background={colors.backgroundColorName[state]}
        borderColor={CLRS[colors.borderColorName[state]]}
        alignItems="center"
        justifyContent="center"
      >
        <RemoteImage
          {...icon}
          width={iconsize}
          height={iconsize}
          tintColor={iconTinting ? color : undefined}
          opacity={busy ? 0 : getOpacity(disabled, busy)}
        />
        {busy && <Spinner color={color} />}
      </ButtonWrapper>
    </Pressable>
  );
}
