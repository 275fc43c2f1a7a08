import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { getScaledImageByHeight, getScaledImageByWidth } from '../utils/sizes';

type Size = { width: number; height: number };

/** A vector picture tells the size that it was drawn at. */
export type SVGPicture = ComponentType<SvgProps> & { size: Size };

/** The picture's size, scaled to the width that is wanted, or else to the height. */
export function useSVGDimensions(Picture: SVGPicture | null | undefined, { width, height }: Size): Size {
  'use memo';
  const original = Picture?.size ?? { width: 0, height: 0 };
  if (width > 0) return getScaledImageByWidth(original, width);
  return height > 0 ? getScaledImageByHeight(original, height) : original;
}
