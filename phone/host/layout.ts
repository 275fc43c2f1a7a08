/*
 * Computes the place and size of each view with Yoga. `layOut` builds a Yoga tree that mirrors the
 * views, translating styles through the `STYLES` table and measuring texts by their pieces, then
 * calculates it once and walks both trees together to report the results. The Yoga tree lives only
 * for one call; the config is shared by all calls.
 */
import Yoga, {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';
import type { Box, Node, Props } from './nodes.ts';
import type { Any } from './realm.ts';
import { type Piece, textSize } from './texts.ts';

type Value = number | `${number}%` | 'auto';
type Setter = (node: YogaNode, value: Any) => void;

/** "space-between" is `SpaceBetween`. */
const words =
  (set: keyof YogaNode, table: Record<string, Any>): Setter =>
  (node, text) => {
    // Capitalises the first letter and each one after a hyphen, dropping the hyphen, so "row"
    // becomes `Row`. A word that the table lacks leaves Yoga's default in place.
    const found = table[String(text).replace(/(^|-)./g, (part) => part.slice(-1).toUpperCase())];
    if (found !== undefined) (node[set] as (value: Any) => void)(found);
  };
const size =
  (set: keyof YogaNode): Setter =>
  (node, value) =>
    (node[set] as (value: Value) => void)(value);
const edge =
  (set: 'setMargin' | 'setPadding' | 'setBorder' | 'setPosition', name: keyof typeof Edge): Setter =>
  (node, value) =>
    node[set](Edge[name] as Edge, value as number);

const EDGES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'] as const;
/**
 * The two axes serve margins, paddings and borders; positions have them under `insetInline` and
 * `insetBlock` instead.
 */
const sides = [...EDGES, 'Horizontal', 'Vertical'] as const;

/** What moves things, and how Yoga is told. */
const STYLES: Record<string, Setter> = {
  flex: size('setFlex'),
  flexGrow: size('setFlexGrow'),
  flexShrink: size('setFlexShrink'),
  flexBasis: size('setFlexBasis'),
  width: size('setWidth'),
  height: size('setHeight'),
  aspectRatio: size('setAspectRatio'),
  minWidth: size('setMinWidth'),
  minHeight: size('setMinHeight'),
  maxWidth: size('setMaxWidth'),
  maxHeight: size('setMaxHeight'),
  flexDirection: words('setFlexDirection', FlexDirection),
  justifyContent: words('setJustifyContent', Justify),
  alignItems: words('setAlignItems', Align),
  alignSelf: words('setAlignSelf', Align),
  alignContent: words('setAlignContent', Align),
  flexWrap: words('setFlexWrap', { Nowrap: Wrap.NoWrap, Wrap: Wrap.Wrap, WrapReverse: Wrap.WrapReverse }),
  position: words('setPositionType', PositionType),
  display: words('setDisplay', Display),
  overflow: words('setOverflow', Overflow),
  boxSizing: words('setBoxSizing', BoxSizing),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  margin: edge('setMargin', 'All'),
  padding: edge('setPadding', 'All'),
  borderWidth: edge('setBorder', 'All'),
  inset: edge('setPosition', 'All'),
  insetInline: edge('setPosition', 'Horizontal'),
  insetBlock: edge('setPosition', 'Vertical'),
  ...Object.fromEntries(
    sides.flatMap((name) => [
      [`margin${name}`, edge('setMargin', name)],
      [`padding${name}`, edge('setPadding', name)],
      [`border${name}Width`, edge('setBorder', name)],
    ]),
  ),
  ...Object.fromEntries(EDGES.map((name) => [name.toLowerCase(), edge('setPosition', name)])),
};
/**
 * These have no Yoga setter, but they change how large a text is.
 */
const LETTERS = ['fontSize', 'lineHeight', 'letterSpacing'];
/**
 * Goes by names alone: a prop counts even if its value is null or unchanged.
 */
export const affectsLayout = (props: Props) =>
  Object.keys(props).some((name) => name in STYLES || LETTERS.includes(name));

const config = Yoga.Config.create();
// Yoga rounds places and sizes to thirds of a point, as on a screen with three pixels to the
// point.
config.setPointScaleFactor(3);
// As React Native asks for: the old faults stay.
config.setErrata(Errata.All);

export type Layable = {
  /**
   * May hold more than Yoga knows: names without a setter are passed over, and `numberOfLines` is
   * read when a text is measured.
   */
  stylesOf: (node: Node) => Props;
  /** What a text or a field is written with. */
  piecesOf: (node: Node) => Piece[] | undefined;
};

/** Lays a tree of views out as phones do, and tells each one's place in its parent. */
export function layOut(root: Node, { stylesOf, piecesOf }: Layable, told: (node: Node, layout: Box) => void) {
  const build = (node: Node) => {
    const made = Yoga.Node.create(config);
    const styles = stylesOf(node);
    for (const [name, value] of Object.entries(styles))
      if (typeof value === 'number' || typeof value === 'string') STYLES[name]?.(made, value);
    const pieces = piecesOf(node);
    // Yoga allows no children in a node that measures itself, so a view with pieces, even an empty
    // list, becomes a leaf.
    if (pieces)
      made.setMeasureFunc((room, mode) => {
        // In undefined mode Yoga sets no limit to the width, so the text is measured as if it had
        // endless room.
        const found = textSize(pieces, styles.numberOfLines, mode === MeasureMode.Undefined ? Infinity : room);
        // Rounded up, so that a text given its own width still fits: 40.2 becomes 41. An exact
        // width is kept as it is.
        const width = mode === MeasureMode.Exactly ? room : Math.ceil(found.width);
        return { width, height: Math.ceil(found.height) };
      });
    else for (const [i, child] of node.children.entries()) made.insertChild(build(child), i);
    return made;
  };
  const read = (node: Node, made: YogaNode) => {
    const { left, top, width, height } = made.getComputedLayout();
    // Border and padding together tell how far the content starts from the view's own edge.
    const before = (side: Edge) => made.getComputedBorder(side) + made.getComputedPadding(side);
    node.family.inner = { left: before(Edge.Left), top: before(Edge.Top) };
    told(node, { x: left, y: top, width, height });
    // Must skip the same views as `build` did, since their children have no Yoga node, and count
    // the children in the same order.
    if (!piecesOf(node)) for (const [i, child] of node.children.entries()) read(child, made.getChild(i));
  };
  const made = build(root);
  // No outer size is given, so the root's own styles have to set it.
  made.calculateLayout(undefined, undefined, Direction.LTR);
  read(root, made);
  // Yoga's nodes lie outside the reach of garbage collection, so the tree is released by hand,
  // once `read` has taken everything from it.
  made.freeRecursive();
}
