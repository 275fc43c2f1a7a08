/*
 * Draws a button's box with a border of constant width, so a change of colour never moves the
 * content.
 */
import { FlexView, type FlexViewProps } from './FlexView';

type Props = FlexViewProps & {
  paddingHorizontal?: number;
  /** A colour value. */
  borderColor: string;
};

export function ButtonWrapper({ paddingHorizontal, borderColor, style, ...rest }: Props) {
  return <FlexView {...rest} style={[{ paddingHorizontal, borderColor, borderWidth: 1 }, style]} />;
}
