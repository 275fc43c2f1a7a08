/*
 * Draws a pressable row of a picture, a heading and any children, side by side. The picture's own
 * width and height are replaced by scaled ones, because those are spread after it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureRecord } from '../img/picture';
import { useTheme } from '../theme/useTheme';
import { getScaledImageByHeight } from '../utils/sizes';
import { Pressable } from './Pressable';
import { RemoteImage } from './RemoteImage';
import { Text } from './Text';

type Props = {
  text: string;
  /** The click's name in analytics, where it isn't the text. */
  label?: string;
  picture: PictureRecord;
  onPress: () => void;
  children?: ReactNode;
};

export function EntryRow({ text, label = text, picture, onPress, children }: Props) {
  // One measure serves twice: it is the gap between the pieces and, doubled, the picture's height.
  // A gutter of 16 gives a picture 32 high.
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Pressable label={label} feedback onPress={onPress}>
      <View style={[styles.row, { gap: GUTTER }]}>
        <RemoteImage {...picture} {...getScaledImageByHeight(picture, 2 * GUTTER)} alt="" />
        <Text renderAs="h6" style={styles.text}>
          {text}
        </Text>
        {children}
      </View>
    </Pressable>
  );
}

/**
 * The text may shrink, so a long one gives way to the children beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
