import { ScrollView, StyleSheet } from 'react-native';
import { useInsets } from '../../device/insets';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { FlexView, type FlexViewProps } from '../FlexView';

type Props = FlexViewProps & {
  bgColor?: ColorName;
  /** For what the service writes: however long it is, the card leaves the way out in sight. */
  scrolls?: boolean;
};

/** The white card that most modals draw themselves in. */
export function ModalContainer({ bgColor = 'WHITE', borderRadius, scrolls = false, style, ...rest }: Props) {
  const { GUTTER, DEVICE_HEIGHT } = useTheme().LAYOUT;
  const { top, bottom } = useInsets();
  const card = { background: bgColor, borderRadius: borderRadius ?? 0.5 * GUTTER };
  if (!scrolls) return <FlexView {...rest} {...card} style={[styles.clipped, style]} />;
  // Above it there is as much room as below, where the close button is.
  const maxHeight = DEVICE_HEIGHT - 2 * (Math.max(top, bottom) + 5 * GUTTER);
  return (
    <FlexView {...card} style={[styles.clipped, { maxHeight }]}>
      <ScrollView style={styles.content} bounces={false}>
        <FlexView {...rest} style={style} />
      </ScrollView>
    </FlexView>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' }, content: { flexGrow: 0, flexShrink: 1 } });
