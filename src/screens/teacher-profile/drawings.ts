/*
 * Three icons on a 24 by 24 grid that name no colour of their own, so the fill comes from where
 * they are drawn.
 */
import { svgPicture } from '../../components/svgPicture';

export const Classes = svgPicture(24, 24, [{ d: 'M3 4h18v12H3zM5.200 6.200v7.600h13.600V6.200zM8 18.500h8V21H8z' }]);
/**
 * With evenodd the tick inside the shield becomes a hole, through which the badge's colour shows.
 */
export const Certified = svgPicture(24, 24, [
  {
    d: 'M12 1.500 21 5v6.500c0 5.300-3.700 9.200-9 11-5.300-1.800-9-5.700-9-11V5zm-1.300 14.200 6-6-1.700-1.700-4.300 4.300-1.900-1.900-1.700 1.700z',
    fillRule: 'evenodd',
  },
]);
export const Expertise = svgPicture(24, 24, [
  { d: 'M12 2a7 7 0 0 0-4 12.700V17h8v-2.300A7 7 0 0 0 12 2ZM8.500 18.500h7v1.700h-7zM10 21.500h4v1.300h-4z' },
]);
