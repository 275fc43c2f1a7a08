/*
 * Draws the dark bar with the close button across the top of the viewer and, for homework, a mark
 * just below it.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { useInsets } from '../../../device/insets';
import { useHitSlop } from '../../../hooks/useHitSlop';
import { CLOSE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { HomeworkIcon } from '../comps/HomeworkIcon';

type Props = { onRequestClose: () => void; isHWImage?: boolean };

export function ImageViewerHeader({ onRequestClose, isHWImage = false }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Fills the top of the bar as an empty strip, so the dark background reaches the screen's edge
  // while the button stays below the inset.
  const { top } = useInsets();
  // The cross is only 1.25 gutters wide, hence the wider area for the finger.
  const hitSlop = useHitSlop({ all: 2 * GUTTER });
  const size = 1.25 * GUTTER;
  return (
    <View>
      <FlexView background="BLACK_75" gutterX={1}>
        <Separator height={top} />
        <FlexView gapX={1} alignItems="flex-end">
          <Pressable
            label="Close Image"
            aria-label="Close"
            alignSelf="flex-end"
            hitSlop={hitSlop}
            onPress={onRequestClose}
          >
            <RemoteImage {...CLOSE_IMG} width={size} height={size} tintColor={CLRS.WHITE} />
          </Pressable>
        </FlexView>
      </FlexView>
      {isHWImage && (
        <View style={[styles.mark, { marginTop: 2 * GUTTER, right: 1.33 * GUTTER }]}>
          <HomeworkIcon isImg />
        </View>
      )}
    </View>
  );
}

/**
 * The mark takes no room in the layout, so 100% is the height of the bar and the mark hangs
 * beneath it. Without pointerEvents "none" it would catch touches meant for the picture.
 */
const styles = StyleSheet.create({ mark: { position: 'absolute', top: '100%', pointerEvents: 'none' } });
