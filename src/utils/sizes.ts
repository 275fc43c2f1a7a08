/**
 * Scales a size to a given width or height in its own ratio: 400 by 200 at width 100 gets height
 * 50.
 */
type Size = { width: number; height: number };

export const getScaledImageByWidth = (size: Size, width: number): Size => ({
  width,
  height: width / (size.width / size.height),
});

export const getScaledImageByHeight = (size: Size, height: number): Size => ({
  width: (size.width / size.height) * height,
  height,
});
