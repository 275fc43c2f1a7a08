/*
 * Describes text inputs as one size, scaled by the gutter, and three variants that name colours by
 * whether the input is active.
 */
import type { ColorName } from './clrs';
import type { TextTypeName } from './textTypes';

type Colors = Record<'inactive' | 'active', ColorName>;
type Variant = {
  valueColorName: Colors;
  borderColorName: Colors;
  labelColorName: Colors;
  messageColorName: Colors;
  opacity: { enabled: number; disabled: number };
};

/**
 * Without a second name the colour ignores focus: `colors('BLACK')` is black in both states.
 */
const colors = (inactive: ColorName, active = inactive): Colors => ({ inactive, active });

const primary: Variant = {
  valueColorName: colors('BLACK'),
  borderColorName: colors('GREY_3', 'BLACK'),
  labelColorName: colors('BLACK_75', 'BLACK'),
  messageColorName: colors('BLACK_75'),
  opacity: { enabled: 1, disabled: 0.5 },
};
/**
 * Border, label and message share one colour, focused or not, while the typed value and the
 * opacities stay those of `primary`.
 */
const inOne = (name: ColorName): Variant => ({
  ...primary,
  borderColorName: colors(name),
  labelColorName: colors(name),
  messageColorName: colors(name),
});

export type InputVariantName = 'primary' | 'success' | 'error';
const VARIANTS: Record<InputVariantName, Variant> = { primary, success: inOne('GREEN_5'), error: inOne('RED') };

export function getInputConfig(gutter: number) {
  const text: Record<'inputTextVariant' | 'labelTextVariant' | 'messageTextVariant', TextTypeName> = {
    inputTextVariant: 'body1',
    labelTextVariant: 'body3',
    messageTextVariant: 'body3',
  };
  // A gutter of 16 gives a height of 44, margins of 8 above and 24 below, and icons of 24.
  const regular = {
    height: 2.75 * gutter,
    marginTop: 0.5 * gutter,
    marginBottom: 1.5 * gutter,
    paddingLeft: gutter,
    paddingRight: 0.75 * gutter,
    borderRadius: 0.5 * gutter,
    ...text,
    iconsize: 1.5 * gutter,
    iconPadding: gutter,
  };
  return { sizes: { regular }, variants: VARIANTS };
}
