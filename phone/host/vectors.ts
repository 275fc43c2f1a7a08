/*
 * Turns a tree of drawing nodes into one SVG string. The outer element is written by vector, which
 * hands each child to drawing, and that calls itself for whatever lies deeper. Elements refer to
 * each other by name: one is written with an id, and others reach it through url(#id) in a fill,
 * stroke, mask or clip path.
 */
import { fontOf } from './fonts.ts';
import { colour, element, escaped } from './markup.ts';
import type { Node, Props } from './nodes.ts';
import { addressOf } from './packed.ts';

// What react-native-svg hands to the phone, written as SVG again.

const KINDS: Record<string, string> = {
  Group: 'g',
  Path: 'path',
  Circle: 'circle',
  Ellipse: 'ellipse',
  Line: 'line',
  Rect: 'rect',
  Image: 'image',
  Text: 'text',
  TSpan: 'tspan',
  ClipPath: 'clipPath',
  Mask: 'mask',
  Defs: 'defs',
  LinearGradient: 'linearGradient',
  RadialGradient: 'radialGradient',
};
const PLACES = 'd cx cy r x y x1 y1 x2 y2 fx fy rx ry width height'.split(' ');
const NAMES: Record<string, string[]> = {
  strokeLinecap: ['butt', 'round', 'square'],
  strokeLinejoin: ['miter', 'round', 'bevel'],
  fillRule: ['evenodd', 'nonzero'],
  clipRule: ['evenodd', 'nonzero'],
};

/**
 * A number picks from the list of names: strokeLinecap 1 gives round. One beyond the list, or a
 * property without a list, is written as it is. An empty fill must be written as none, since SVG
 * fills with black where the attribute is missing.
 */
const written = (name: string, value: Props['value']) => {
  if (name === 'fill' || name === 'stroke') {
    if (!value) return 'none';
    return value.type === 1 ? `url(#${value.brushRef})` : colour(value.payload);
  }
  return NAMES[name]?.[value] ?? String(value);
};

/** Only what an element says itself: the rest it has from its group. */
function attributes(props: Props) {
  // SVG wants strokeWidth as stroke-width. A name that is also among the places takes its value
  // from here, because these are spread later.
  const own = (props.propList ?? []).map((name: string) => [
    name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`),
    written(name, props[name]),
  ]);
  const places = PLACES.flatMap((name) => (props[name] === undefined ? [] : [[name, String(props[name])]]));
  const { matrix, opacity, clipPath, mask, name, font, gradient, gradientUnits } = props;
  return {
    ...Object.fromEntries([...places, ...own]),
    ...(name && { id: name }),
    ...(matrix && { transform: `matrix(${Array.from(matrix).join(' ')})` }),
    ...(opacity !== undefined && { opacity }),
    ...(clipPath && { 'clip-path': `url(#${clipPath})` }),
    ...(mask && { mask: `url(#${mask})` }),
    ...(gradient && { gradientUnits: gradientUnits === 1 ? 'userSpaceOnUse' : 'objectBoundingBox' }),
    ...(props.src && { href: addressOf(props.src.uri), preserveAspectRatio: 'xMidYMid' }),
    ...(font?.fontSize && { 'font-size': font.fontSize }),
    ...(font?.fontFamily && { 'font-family': fontOf(font.fontFamily).name }),
    ...(font?.textAnchor && { 'text-anchor': font.textAnchor }),
  };
}

function stops(gradient: number[] = []) {
  const texts = [];
  // Offsets and colours alternate, so [0, a, 1, b] gives two stops, at 0 and at 1.
  for (let i = 0; i < gradient.length; i += 2)
    texts.push(element('stop', { offset: gradient[i], 'stop-color': colour(gradient[i + 1] ?? 0) }));
  return texts.join('');
}

const drawing = (node: Node): string => {
  const kind = KINDS[node.family.name.replace('RNSVG', '')];
  // An unknown kind drops out together with all its children.
  if (!kind) return '';
  const inner = `${escaped(node.props.content ?? '')}${stops(node.props.gradient)}${node.children.map(drawing).join('')}`;
  return element(kind, attributes(node.props), inner);
};

export const isVector = ({ family }: Node) => family.name.startsWith('RNSVGSvgView');

/** A whole drawing, as large as its view. */
export function vector({ props, children }: Node, { width, height }: { width: number; height: number }) {
  const { minX = 0, minY = 0, vbWidth = width, vbHeight = height, align, meetOrSlice } = props;
  const ratio = align === 'none' ? 'none' : `${align || 'xMidYMid'} ${meetOrSlice === 1 ? 'slice' : 'meet'}`;
  // The defaults above replace only undefined; a size of 0 falls back here, because SVG draws
  // nothing in a viewBox without width or height.
  const viewBox = `${minX} ${minY} ${vbWidth || width} ${vbHeight || height}`;
  return element('svg', { width, height, viewBox, preserveAspectRatio: ratio }, children.map(drawing).join(''));
}
