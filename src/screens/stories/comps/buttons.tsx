/*
 * Supplies the button stories with sizes, colour sets, a group of checkboxes and a frame that
 * draws its content once for each variant. Column count and padding come from the general
 * controls, while the stories themselves hold the state and pass it in.
 */
import type { ReactNode } from 'react';
import { CheckboxInput, FlexView } from '../../../components';
import type { ButtonSizeName, ButtonVariantName } from '../../../theme/buttonConfig';
import type { ColorName } from '../../../theme/clrs';
import { COLORS } from '../../../theme/colors';
import { Panel, useColumns } from './controls';

export const BUTTON_SIZES: ButtonSizeName[] = ['xsmall', 'small', 'regular', 'medium', 'large'];
/**
 * Also the order of the bands from top to bottom.
 */
const VARIANTS: ButtonVariantName[] = ['primary', 'secondary', 'blue', 'green', 'secondary-inverted'];

/** Base and face of the three-dimensional buttons; the first set has the button's own. */
export const COLOR_SETS: { name: string; bgColors?: readonly [base: string, face: string]; ink: ColorName }[] = [
  { name: 'Default', ink: 'BLACK' },
  { name: 'Greenish', bgColors: [COLORS.GRASS_XDARK, COLORS.GRASS_XLIGHT], ink: 'BLACK' },
  { name: 'Yellowish', bgColors: ['#F39003', '#FFB100'], ink: 'BLACK' },
  { name: 'Blueish', bgColors: [COLORS.SKY, COLORS.SKY_XDARK], ink: 'WHITE' },
];

/**
 * The value lists the ticked options; numColumns is an upper limit, which long words can lower.
 */
type TickProps = { options: string[]; value: string[]; onChange: (ids: string[]) => void; numColumns?: number };

/**
 * The text of an option is both its id and its label. Options therefore have to differ, and a
 * story asks for a tick with the very same text, as in ticked.includes('busy').
 */
export const TickControl = ({ options, numColumns = 3, ...rest }: TickProps) => (
  <CheckboxInput
    {...rest}
    numColumns={useColumns(numColumns, options)}
    options={options.map((id) => ({ id, label: id }))}
  />
);

/** One band for each variant, on the ground that it was made for. */
export const ButtonVariants = ({ children }: { children: (variant: ButtonVariantName) => ReactNode }) =>
  VARIANTS.map((variant) => (
    <FlexView key={variant} background={variant === 'secondary-inverted' ? 'BLACK' : 'WHITE'}>
      <Panel>{children(variant)}</Panel>
    </FlexView>
  ));
