/*
 * Draws a text input and a row of photo tiles in one bordered box, the tiles lying over its lower
 * part. Only the focus is kept here: the text and the photos belong to the caller, who changes
 * them when the callbacks ask for it. Props that aren't used here go on to `TextInput`.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Image } from '../../../components/Image';
import { TextInput } from '../../../components/inputs/text-input/TextInput';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { useHitSlop } from '../../../hooks/useHitSlop';
import { GOAL_INCORRECT_IMG, SYSTEM_ICON_PLUS_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';

type Props = ComponentProps<typeof TextInput> & {
  /** One line of text above the photos. */
  short?: boolean;
  /**
   * Each `uri` is also the key of its tile, so the same one must not occur twice.
   */
  images: readonly { uri: string }[];
  /**
   * Decides only whether the tile for adding shows; photos beyond it are still drawn.
   */
  maxImageLimit?: number;
  onAddImage: () => void;
  /**
   * Gets the place in `images`, not the `uri`; the tile goes only when the caller passes a shorter
   * list.
   */
  onRemoveImage: (index: number) => void;
};

/** A comment, and the photos that it goes with. */
export function TextInputWithImage(props: Props) {
  const {
    short = false,
    images,
    maxImageLimit = 10,
    onAddImage,
    onRemoveImage,
    renderAs = 'primary',
    onFocus,
    onBlur,
    ...rest
  } = props;
  const { LAYOUT, CLRS, INPUT } = useTheme();
  const { GUTTER, GAP } = LAYOUT;
  const [isFocused, setFocused] = useState(false);
  const tile = 3.75 * GUTTER;
  const { borderColorName } = INPUT.variants[renderAs];
  // When short, the box is 1 + 2 × 3.75 = 8.5 gutters high. The tiles and the gutter below them
  // take 4.75, which leaves 3.75 for the text above.
  const box = {
    height: short ? GUTTER + 2 * tile : 12 * GAP,
    borderRadius: GUTTER,
    borderColor: CLRS[borderColorName[isFocused ? 'active' : 'inactive']],
    backgroundColor: CLRS.WHITE,
  };
  // With a limit of 1, no photo gives true and one photo gives false. The first half keeps the
  // tile for adding even with a limit of 0.
  const hasRoom = images.length === 0 || images.length < maxImageLimit;
  return (
    <View style={[styles.box, box]}>
      <TextInput
        {...rest}
        renderAs={renderAs}
        multiline
        numberOfLines={short ? 1 : 5}
        bordered={false}
        onFocus={(event) => {
          // The caller's handler was taken out of `rest`, so it has to be called here, or it would
          // never hear of the focus.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
      <View
        style={[
          styles.tiles,
          { left: GUTTER, right: GUTTER, bottom: GUTTER, gap: GUTTER },
          rest.disabled && styles.disabled,
        ]}
      >
        {images.map(({ uri }, index) => (
          <Tile key={uri} uri={uri} size={tile} onRemove={() => onRemoveImage(index)} />
        ))}
        {hasRoom && (
          <Pressable
            label="INPUT_IMAGE_ADD_IMAGE"
            aria-label="Add a photo"
            feedback
            alignSelf="auto"
            onPress={onAddImage}
          >
            <FlexView
              background="GREY_2"
              width={tile}
              height={tile}
              borderRadius={GUTTER / 4}
              alignItems="center"
              justifyContent="center"
            >
              <RemoteImage {...SYSTEM_ICON_PLUS_IMG} width={1.75 * GUTTER} height={1.75 * GUTTER} alt="" />
            </FlexView>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * The mark for removing hangs half a gutter over the corner of the photo, and its hit slop makes
 * it easier to touch. It is laid over the picture, so it doesn't change the tile's size.
 */
function Tile({ uri, size, onRemove }: { uri: string; size: number; onRemove: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  const hitSlop = useHitSlop({ all: GUTTER / 2 });
  const mark = 1.5 * GUTTER;
  return (
    <View>
      <Image source={{ uri }} width={size} height={size} style={{ borderRadius: GUTTER / 4 }} alt="Photo" />
      <View style={[styles.corner, { top: -GUTTER / 2, right: -GUTTER / 2 }]}>
        <Pressable label="Remove Image Icon" aria-label="Remove the photo" hitSlop={hitSlop} onPress={onRemove}>
          <RemoteImage {...GOAL_INCORRECT_IMG} width={mark} height={mark} alt="" />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * `disabled` is put on the whole row of tiles, so it stops both adding and removing while the
 * caller is busy; the input gets its own `disabled` through `rest`.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  tiles: { position: 'absolute', flexDirection: 'row' },
  disabled: { opacity: 0.5, pointerEvents: 'none' },
  corner: { position: 'absolute' },
});
