/*
 * Draws a mounted element with html2canvas-pro and returns a PNG data address, unless a failure
 * was ordered beforehand.
 */
import { answers } from './browser/answers';
import type { Capture } from './capture.types';

export const capture: Capture = async ({ current }) => {
  if (!current) throw new Error('There is nothing to take a picture of');
  const { capture: answer } = answers;
  // Cleared before the throw, so an ordered failure spoils one picture only.
  answers.capture = undefined;
  if (answer === 'error') throw new Error('The picture can’t be taken');
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(current as unknown as HTMLElement, {
    useCORS: true,
    backgroundColor: null,
    logging: false,
  });
  return canvas.toDataURL('image/png');
};
