import { svgPicture } from '../../components/svgPicture';

/** An empty picture: hills and a sun in a frame. */
export const NoPhoto = svgPicture(64, 64, [
  {
    d: 'M12 2h40a10 10 0 0 1 10 10v40a10 10 0 0 1-10 10H12A10 10 0 0 1 2 52V12A10 10 0 0 1 12 2Z',
    fill: '#F6F6F6',
    stroke: '#B3B3B3',
    strokeWidth: 2,
    strokeDasharray: '5 4',
  },
  { d: 'M14 47l12-16 8 10 6-7 10 13z', fill: '#B3B3B3' },
  { d: 'M42 16a5 5 0 1 1 0 10 5 5 0 0 1 0-10Z', fill: '#B3B3B3' },
]);

/** Upright it adds, turned by 45 degrees it takes away. */
export const Badge = svgPicture(24, 24, [
  { d: 'M12 1a11 11 0 1 1 0 22 11 11 0 0 1 0-22Z' },
  { d: 'M12 7v10M7 12h10', stroke: '#FFFFFF', strokeWidth: 2.4, strokeLinecap: 'round' },
]);

export const Pencil = svgPicture(16, 16, [
  { d: 'M11.300 1.200a1.700 1.700 0 0 1 2.400 0l1.100 1.100a1.700 1.700 0 0 1 0 2.400L6 13.500l-4.500 1 1-4.500z' },
]);
