/*
 * Draws a remote picture as a button, on a round card if `fill` is set. The picture is built
 * first, then put on the disc, and last wrapped in a `Touchable` unless it is disabled.
 */
import type { ComponentProps } from 'react';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { RemoteImage } from '../../RemoteImage';
import { Card } from '../Card';
import { Touchable } from '../Touchable';

type Props = Omit<ComponentProps<typeof RemoteImage>, keyof PictureRecord | 'opacity' | 'rotation'> & {
  /** What a screen reader says. */
  'aria-label': string;
  icon: PictureRecord;
  onPress?: () => void;
  iconSize?: number;
  width?: number;
  height?: number;
  /** Of the white disc behind the picture, which `fill` asks for. */
  size?: number;
  fill?: boolean;
  /** Turns a left arrow into a right one. */
  flip?: boolean;
  disabled?: boolean;
};

/**
 * Widens the area that takes presses, not the picture: an icon of 24 points can be hit across 16 +
 * 24 + 16 = 56.
 */
const BEYOND = { top: 16, left: 16, bottom: 16, right: 16 };

/** A picture to press. */
export function IconButton(props: Props) {
  const { ICON_NORMAL } = useTheme().LAYOUT;
  const disc = 2 * ICON_NORMAL;
  // Defaults are read in order, so `iconSize` and `size` have to stand before those that use them;
  // `width` and `height` override `iconSize` for the picture alone.
  const {
    'aria-label': label,
    icon,
    onPress,
    iconSize = ICON_NORMAL,
    size = disc,
    width = iconSize,
    height = iconSize,
    fill,
    flip,
    disabled,
    ...rest
  } = props;
  const picture = (
    <RemoteImage
      {...rest}
      {...icon}
      width={width}
      height={height}
      opacity={disabled ? 0.4 : 1}
      rotation={flip ? 180 : 0}
    />
  );
  const face = fill ? (
    <Card width={size} height={size} borderRadius={size / 2} alignItems="center" justifyContent="center">
      {picture}
    </Card>
  ) : (
    picture
  );
  // A disabled button is just the dimmed picture, with nothing round it that could call `onPress`.
  if (disabled) return face;
  return (
    <Touchable aria-label={label} hitSlop={BEYOND} onPress={onPress}>
      {face}
    </Touchable>
  );
}
