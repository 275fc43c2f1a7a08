/*
 * Line icons for the demo class, each built by `svgPicture` from a box size and path data, with
 * the stroke settings shared through `LINE`.
 */
import { svgPicture } from '../svgPicture';

/**
 * No stroke colour is set here; `TeacherPending` passes one where it draws the icon.
 */
const LINE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const CalendarMark = svgPicture(20, 20, [{ d: 'M3 5h14v12H3zM3 9h14M7 2.500V6m6-3.500V6', ...LINE }]);
export const ClockMark = svgPicture(20, 20, [
  { d: 'M10 2.500a7.500 7.500 0 1 0 0 15 7.500 7.500 0 0 0 0-15ZM10 6v4.300l3 1.800', ...LINE },
]);
export const Message = svgPicture(20, 20, [
  {
    d: 'M10 2.500a7.500 7.500 0 0 0-6.400 11.400L2.500 17.500l3.700-1A7.500 7.500 0 1 0 10 2.500ZM7 8.500h6M7 11.500h4',
    ...LINE,
  },
]);
export const Microphone = svgPicture(24, 24, [
  { d: 'M12 3a3 3 0 0 0-3 3v5a3 3 0 0 0 6 0V6a3 3 0 0 0-3-3ZM5.500 11a6.500 6.500 0 0 0 13 0M12 17.500V21', ...LINE },
]);
/**
 * The two strokes of length 0.1 show as dots, because their round caps are 2 wide.
 */
export const Browser = svgPicture(24, 24, [{ d: 'M3 5h18v14H3zM3 9.500h18M6 7.200h.1M9 7.200h.1', ...LINE }]);
export const NoPhone = svgPicture(24, 24, [{ d: 'M7.500 3h9v18h-9zM4 4l16 16', ...LINE }]);
