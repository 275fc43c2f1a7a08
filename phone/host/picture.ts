/*
 * Turns laid-out views into one page of HTML. pageOf draws each window, and draw calls itself for
 * the views inside a view: surface gives the box its look, offsetIn its place, and content what it
 * shows itself. Boxes are placed absolutely from sizes already in family.layout, and texts from
 * lines that linesOf has broken, so the browser is left no layout to decide.
 */
import { basename, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { FONT_FILES, fontOf } from './fonts.ts';
import { colour, element, escaped } from './markup.ts';
import { type Box, isInput, type Node, type Props, pieces, propsOf, TEXT } from './nodes.ts';
import { addressOf } from './packed.ts';
import { heightOf, linesOf, type Piece, typeIn } from './texts.ts';
import { isVector, vector } from './vectors.ts';
import type { View } from './views.ts';

type Size = { width: number; height: number };
type Styles = Record<string, string | number | undefined>;

const GREY = '#C8C8D0';
/**
 * The empty name stands for all corners and leads, because a later declaration wins in CSS:
 * borderRadius 8, then borderTopLeftRadius 0, leaves one square corner.
 */
const CORNERS = ['', 'TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
const SIDES = ['', 'Top', 'Right', 'Bottom', 'Left'];

/** Numbers are lengths, unless the property has none. */
const css = (styles: Styles) =>
  Object.entries(styles)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => {
      const name = key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      // So borderTopWidth: 2 becomes border-top-width:2px, while opacity: 0.5 stays without a
      // unit.
      return `${name}:${typeof value === 'number' && key !== 'opacity' ? `${value}px` : value}`;
    })
    .join(';');
const div = (styles: Styles, inner = '') => element('div', { style: css(styles) }, inner);

const radii = (props: Props) =>
  Object.fromEntries(CORNERS.map((corner) => [`border${corner}Radius`, props[`border${corner}Radius`]]));

function gradients({ backgroundImage }: Props) {
  const images = Array.isArray(backgroundImage) ? backgroundImage : [];
  const texts = images.map(({ type, direction, colorStops }: Props) => {
    const stops = colorStops.map(({ color, position }: Props) => [colour(color), position].filter(Boolean).join(' '));
    const start = direction && (direction.type === 'angle' ? `${direction.value}deg` : direction.value);
    return `${type}(${[start, ...stops].filter(Boolean).join(', ')})`;
  });
  return texts.join(', ') || undefined;
}

/** What a phone's style has under the same name in a browser's. */
function surface(props: Props): Styles {
  const borders = SIDES.flatMap((side) => [
    [`border${side}Width`, props[`border${side}Width`]],
    [`border${side}Color`, props[`border${side}Color`] !== undefined ? colour(props[`border${side}Color`]) : undefined],
  ]);
  const shadows = Array.isArray(props.boxShadow) ? props.boxShadow : [];
  const shadow = shadows.map(({ offsetX, offsetY, blurRadius = 0, spreadDistance = 0, color, inset }: Props) =>
    [inset ? 'inset' : '', `${offsetX}px ${offsetY}px ${blurRadius}px ${spreadDistance}px`, colour(color)].join(' '),
  );
  // Undefined borders are filtered out, or they would overwrite the defaults of 0 and black. A
  // side's own width still follows the common one, as SIDES orders them.
  return {
    ...radii(props),
    borderWidth: 0,
    borderColor: 'black',
    ...Object.fromEntries(borders.filter(([, value]) => value !== undefined)),
    borderStyle: props.borderStyle ?? 'solid',
    backgroundColor: props.backgroundColor === undefined ? undefined : colour(props.backgroundColor),
    backgroundImage: gradients(props),
    boxShadow: shadow.join(', ') || undefined,
  };
}

function texts(content: Piece[], props: Props, { x, y, width }: Box) {
  const all = linesOf(content, width);
  const lines = props.numberOfLines ? all.slice(0, props.numberOfLines) : all;
  const last = lines.at(-1)?.runs.at(-1);
  if (last && lines.length < all.length) last.text = `${last.text.trimEnd()}…`;
  let top = y;
  return lines.flatMap((line) => {
    // What the line leaves over decides its start: in a width of 200, a line of 120 begins 40 in
    // when centred, 80 in when right-aligned, and at 0 otherwise.
    const free = width - line.width;
    let left = x + ({ center: free / 2, right: free }[String(props.textAlign)] ?? 0);
    const runs = line.runs.map(({ text, type, width }) => {
      const at = { left, top, lineHeight: line.height, fontSize: type.fontSize, letterSpacing: type.letterSpacing };
      left += width;
      const look = { color: colour(type.color ?? 0xff000000), textDecoration: type.textDecorationLine };
      return div({ ...at, ...look, fontFamily: fontOf(type.fontFamily).name }, escaped(text));
    });
    top += line.height;
    return runs;
  });
}

function image({ source, src, resizeMode = 'cover', tintColor }: Props, size: Styles) {
  const uri = (source ?? src)?.[0]?.uri;
  if (!uri) return '';
  const address = addressOf(uri);
  if (tintColor === undefined) {
    const fit = { stretch: 'fill', center: 'none' }[String(resizeMode)] ?? resizeMode;
    return element('img', { src: address, style: css({ ...size, objectFit: fit }) });
  }
  // The picture serves only as a mask here, so its shape shows in the flat tint and its own
  // colours are lost.
  const mask = `url('${address}') center / ${resizeMode === 'stretch' ? '100% 100%' : resizeMode} no-repeat`;
  return div({ ...size, background: colour(tintColor), mask });
}

/** A browser counts places in a box from within its border. */
const borderOf = ({ borderWidth = 0, borderLeftWidth = borderWidth, borderTopWidth = borderWidth }: Props) => ({
  left: borderLeftWidth,
  top: borderTopWidth,
});

/** What a view shows itself, below the views inside it. */
function content(node: Node, size: Size) {
  const props = propsOf(node);
  const { name, inner = { left: 0, top: 0 }, text } = node.family;
  const border = borderOf(props);
  // The family's inner counts from the view's outer edge, but the browser places children from
  // within the border: border 2 and padding 10 give inner.left 12 and x 10. The width loses
  // inner.left twice, so 100 leaves 76, which takes both sides to be alike.
  const room = {
    x: inner.left - border.left,
    y: inner.top - border.top,
    width: size.width - 2 * inner.left,
    height: size.height - 2 * inner.top,
  };
  if (isVector(node)) return vector(node, size);
  if (name === TEXT) return texts(pieces(node), props, room).join('');
  if (isInput(node)) {
    const type = typeIn(props, { fontSize: 14 });
    const value = text ?? '';
    // A single line stands in the middle of its field.
    const y = props.multiline ? room.y : room.y + (room.height - heightOf(type)) / 2;
    // An empty value is falsy, so the placeholder shows until something stands in the field.
    const hint = { ...type, text: String(props.placeholder ?? ''), color: props.placeholderTextColor ?? 0xff999999 };
    return texts([value ? { ...type, text: value } : hint], props, { ...room, y }).join('');
  }
  if (name === 'RCTImageView') {
    const { x: left, y: top, ...inside } = room;
    return image(props, { left, top, ...inside });
  }
  if (name.endsWith('ExpoLinearGradient')) {
    const { colors, locations, startPoint = [0.5, 0], endPoint = [0.5, 1], borderRadii = [] } = props;
    // The arctangent is measured from the x axis, while CSS counts clockwise from straight up,
    // hence the added quarter turn. The default points differ by (0, 1): a quarter turn plus a
    // quarter is half a turn, which runs downwards.
    const angle = Math.atan2(endPoint[1] - startPoint[1], endPoint[0] - startPoint[0]) + Math.PI / 2;
    const stops = Array.from(colors as number[], (one, i) =>
      [colour(one), locations && `${locations[i] * 100}%`].filter(Boolean).join(' '),
    );
    return div({
      ...size,
      ...radii(props),
      ...(borderRadii[0] && { borderRadius: borderRadii[0] }),
      background: `linear-gradient(${angle}rad, ${stops.join(', ')})`,
    });
  }
  if (/Switch$/.test(name))
    return div({ ...size, borderRadius: size.height / 2, background: (props.value ?? props.on) ? '#34C759' : GREY });
  if (/Lottie|WebView|Video|Progress|ActivityIndicator|DateTimePicker/.test(name)) {
    // For example, RNCWebView loses RNC, then View, and the frame reads Web.
    const label = name.replace(/^(RNC|RCT|RN)/, '').replace(/View$/, '');
    return div({ ...size, border: `1px dashed ${GREY}`, fontSize: 10, color: '#8080A0' }, label);
  }
  return '';
}

const turned = (props: Props) =>
  (Array.isArray(props.transform) ? props.transform : []).flatMap((step: Props) =>
    Object.entries(step).map(([name, value]) => {
      // Lengths need a unit, so translateX: 10 becomes translateX(10px), while scale: 2 stays bare
      // and a rotate such as 45deg brings its own. A matrix array turns into text with commas
      // between, as matrix3d expects.
      const isLength = typeof value === 'number' && /^(translate|perspective)/.test(name);
      return `${name === 'matrix' ? 'matrix3d' : name}(${isLength ? `${value}px` : value})`;
    }),
  );

/** Where a view begins in the view that holds it: others between them only lay out. */
function offsetIn(holder: Node, { family, parent }: Node): { left: number; top: number } {
  const { x = 0, y = 0 } = family.layout ?? {};
  // Families are compared, not nodes, because nodes are made anew with each change. Without a
  // parent the climb ends as well.
  if (!parent || parent.family === holder.family) {
    const { scroll } = holder.family;
    const border = borderOf(propsOf(holder));
    // The holder's border and scroll come off once, at the top of the climb: a view at 30 inside
    // one at 20, in a holder with border 1 that is scrolled by 15, lands at 20 - 1 - 15 + 30 = 34.
    return { left: x - border.left - (scroll?.x ?? 0), top: y - border.top - (scroll?.y ?? 0) };
  }
  const { left, top } = offsetIn(holder, parent);
  return { left: left + x, top: top + y };
}

function draw({ node, views }: View, holder: Node): string {
  const props = propsOf(node);
  const { layout } = node.family;
  // A view without a layout, or with display none, takes everything inside it along.
  if (!layout || props.display === 'none') return '';
  const size = { width: layout.width, height: layout.height };
  const styles = {
    ...surface(props),
    ...offsetIn(holder, node),
    ...size,
    opacity: props.opacity,
    transform: turned(props).join(' ') || undefined,
    overflow: props.overflow === 'scroll' ? 'hidden' : props.overflow,
  };
  // A view's own content comes first, so the views inside lie over it, and later ones over
  // earlier.
  return div(styles, content(node, size) + views.map((view) => draw(view, node)).join(''));
}

/** The screen as a page for the browser. Animations, embedded pages and players are frames with their names. */
export function pageOf(windows: View[], screen: Size, keys: Box | null) {
  const faces = FONT_FILES.map(
    (path) => `@font-face{font-family:${basename(path, '.ttf')};src:url('${pathToFileURL(resolve(path)).href}')}`,
  );
  // With border-box, widths include borders, as the layout's do, and pre keeps the browser from
  // breaking lines again.
  const rules = `${faces.join('')} div,img,svg{position:absolute;box-sizing:border-box;white-space:pre} body{margin:0;font-family:UntitledSans-Regular;text-rendering:geometricPrecision}`;
  const drawn = windows.map((view) => draw(view, view.node)).join('');
  const inner =
    drawn +
    (keys
      ? div(
          { left: keys.x, top: keys.y, width: keys.width, height: keys.height, background: '#D0D3DA', padding: 12 },
          'Keyboard',
        )
      : '');
  return element('style', {}, rules) + div({ ...screen, overflow: 'hidden' }, inner);
}
