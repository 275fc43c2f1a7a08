import { StyleSheet } from 'react-native';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { FlexView, type FlexViewProps } from '../FlexView';

type Props = FlexViewProps & { bgColor?: ColorName };

/** The white card that most modals draw themselves in. */
export function ModalContainer({ bgColor = 'WHITE', borderRadius, style, ...rest }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <FlexView
      {...rest}
      background={bgColor}
      borderRadius={borderRadius ?? 0.5 * GUTTER}
      style={[styles.clipped, style]}
    />
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
