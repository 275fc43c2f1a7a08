/*
 * Clips a square remote picture to a bordered circle, with a neutral picture as the last resort;
 * `||` lets an empty address fall through just as a missing one does.
 */
import { StyleSheet } from 'react-native';
import type { StudentRecord } from '../constants/records';
import { remoteFile } from '../img/remoteFile';
import { useTheme } from '../theme/useTheme';
import { FlexView } from './FlexView';
import { RemoteImage } from './RemoteImage';

const NEUTRAL = remoteFile('avatar_neutral@3x.png');

type Props = {
  student: Pick<StudentRecord, 'profile_pic_url' | 'avatar'>;
  /** The circle's diameter. */
  size: number;
  /** A colour value. */
  borderColor?: string;
  opacity?: number;
};

/** The child's photo, or else the avatar it chose. */
export function StudentAvatar({ student, size, borderColor, opacity }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const borderWidth = 0.09375 * LAYOUT.GUTTER;
  // The border lies inside `size`, so the picture gives way on both sides: with a GUTTER of 16 the
  // border is 1.5, and a size of 48 leaves 45.
  const side = size - 2 * borderWidth;
  const border = { borderWidth, borderColor: borderColor ?? CLRS.BLACK };
  return (
    <FlexView width={size} height={size} borderRadius={size / 2} opacity={opacity} style={[styles.circle, border]}>
      <RemoteImage url={student.profile_pic_url || student.avatar?.url || NEUTRAL} width={side} height={side} alt="" />
    </FlexView>
  );
}

const styles = StyleSheet.create({ circle: { overflow: 'hidden' } });
