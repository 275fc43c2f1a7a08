/*
 * Shows either a button for adding a photo or the chosen photo with a button for removing it. The
 * photo itself is held by the parent. Adding opens the photo selector with the pipe id it was
 * given, and the result travels through that pipe, while removing just calls the parent back.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '../../../components/Image';
import { Pressable } from '../../../components/Pressable';
import { SVGImage } from '../../../components/SVGImage';
import type { Id } from '../../../constants/records';
import { keyboard } from '../../../device/keyboard';
import type { Photo } from '../../../device/photos.types';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useHitSlop } from '../../../hooks/useHitSlop';
import { PHOTO_SELECTOR_MODAL } from '../../../routes';
import type { PipeId } from '../../../routes/define';
import { useTheme } from '../../../theme/useTheme';
import { Badge, NoPhoto } from '../drawings';

type Props = {
  studentId: Id;
  /**
   * Without it the add button is drawn; with it, the preview.
   */
  image?: Photo;
  /** Gets the picked photo. */
  uuid: PipeId<Photo | undefined>;
  /**
   * The preview stays until the parent stops passing image, since nothing is cleared here.
   */
  onRemove: () => void;
};

/** The one photo that may go with a ticket. */
export function ImageSelector({ studentId, image, uuid, onRemove }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const hitSlop = useHitSlop({ all: GUTTER / 2 });
  const open = useOpenRoute();
  // The keyboard goes down before the modal opens, so that it does not stay up from the
  // description field over the selector.
  const choose = () => {
    keyboard.dismiss();
    open(PHOTO_SELECTOR_MODAL, { studentId, pickerOptions: {}, uuid });
  };
  // Shared by the empty drawing and the preview, so the layout does not jump when a photo arrives.
  // With a GUTTER of 16 it is 64 wide.
  const size = 4 * GUTTER;
  // The negative offsets let the badge hang over the corner by a quarter of the gutter, 4 when
  // GUTTER is 16.
  const corner = [styles.corner, { top: -GUTTER / 4, right: -GUTTER / 4 }];
  if (!image)
    return (
      <Pressable label="PST_ADD_IMAGE" aria-label="Add a photo" feedback alignSelf="flex-start" onPress={choose}>
        <SVGImage SVGComponent={NoPhoto} width={size} />
        <View style={corner}>
          <SVGImage SVGComponent={Badge} height={1.5 * GUTTER} fill={COLORS.SKY_DARK} />
        </View>
      </Pressable>
    );
  return (
    <View style={[styles.photo, { width: size, height: size }]}>
      <Image
        source={{ uri: image.uri }}
        width={size}
        height={size}
        style={{ borderRadius: 0.75 * GUTTER }}
        alt="Your photo"
      />
      <View style={corner}>
        <Pressable label="PST_REMOVE_IMAGE" aria-label="Remove the photo" feedback hitSlop={hitSlop} onPress={onRemove}>
          <View style={styles.turned}>
            <SVGImage SVGComponent={Badge} height={1.5 * GUTTER} fill="#FF6767" />
          </View>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { alignSelf: 'flex-start' },
  corner: { position: 'absolute' },
  turned: { transform: [{ rotate: '45deg' }] },
});
