import { type Box, isInput, type Node, type OS, type Props, propsOf, TEXT } from './nodes.ts';

/** A view that exists on the phone, with those inside it from the lowest to the uppermost. */
export type View = { node: Node; views: View[] };

/** A view with what can be seen of it, and how much light it lets through itself. */
export type Drawn = { node: Node; box: Box | null; light: number };

const STACKING = [
  'nativeID',
  'accessible',
  'shadowColor',
  'accessibilityElementsHidden',
  'accessibilityViewIsModal',
  'elevation',
  'removeClippedSubviews',
  'filter',
];
const VISIBLE = [
  'backgroundColor',
  'testID',
  'boxShadow',
  'experimental_backgroundImage',
  'backgroundImage',
  'focusable',
];
const clips = ({ overflow }: Props) => overflow === 'hidden' || overflow === 'scroll';

/** Which views exist on the phone, and which only lay others out: see ViewShadowNode.cpp. */
function traits(node: Node) {
  if (node.family.name !== 'RCTView') return { stacks: true, exists: true };
  const props = propsOf(node);
  const hasOne = (names: string[]) => names.some((name) => props[name]);
  const stacks =
    Object.keys(props).some((name) => /^on[A-Z]/.test(name) && name !== 'onLayout' && props[name]) ||
    props.collapsable === false ||
    ['none', 'box-only'].includes(props.pointerEvents) ||
    (props.opacity ?? 1) !== 1 ||
    (props.transform?.length ?? 0) > 0 ||
    props.zIndex !== undefined ||
    hasOne(STACKING) ||
    clips(props) ||
    props.display === 'none' ||
    (props.importantForAccessibility ?? 'auto') !== 'auto';
  return {
    stacks,
    exists: stacks || hasOne(VISIBLE) || Object.keys(props).some((name) => /^border.*Width$/.test(name)),
  };
}

function viewsIn(node: Node): View[] {
  const list = (parent: Node): View[] =>
    parent.children.flatMap((child) => {
      // The tab that was left is taken out of the window: see ScreenContainer.kt.
      if (child.family.name === 'RNSScreen' && child.props.activityState === 0) return [];
      const { stacks, exists } = traits(child);
      const own = exists ? [{ node: child, views: stacks ? viewsIn(child) : [] }] : [];
      return stacks ? own : [...own, ...list(child)];
    });
  const order = ({ node: { props } }: View) => (props.position === 'static' ? 0 : (props.zIndex ?? 0));
  return node.family.name === TEXT ? [] : list(node).sort((a, b) => order(a) - order(b));
}

const within = ({ box, props: { hitSlop } }: Node, x: number, y: number) => {
  if (!box) return false;
  const by = (side: string) => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0));
  const [left, top] = [box.x - by('left'), box.y - by('top')];
  return x >= left && x < box.x + box.width + by('right') && y >= top && y < box.y + box.height + by('bottom');
};

export const cut = (a: Box, b: Box): Box | null => {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  const width = Math.min(a.x + a.width, b.x + b.width) - x;
  const height = Math.min(a.y + a.height, b.y + b.height) - y;
  return width > 0 && height > 0 ? { x, y, width, height } : null;
};

type Parts = { os: OS; screen: { width: number; height: number }; root: () => Node; all: () => Node[] };

/** What is drawn, and what a finger finds. */
export function makeViews({ os, screen, root, all }: Parts) {
  /** An open modal is a window of its own above the others. */
  const windows = (): View[] =>
    [root(), ...all().filter(({ family }) => family.name === 'RCTModalHostView')].map((node) => ({
      node,
      views: viewsIn(node),
    }));

  /** As TouchTargetHelper.kt does on Android, and `betterHitTest` in RCTViewComponentView.mm on iOS. */
  function hit({ node, views }: View, x: number, y: number, isDeaf: (node: Node) => boolean): Node | undefined {
    const props = propsOf(node);
    if (isDeaf(node) || props.display === 'none' || (os === 'ios' && (props.opacity ?? 1) < 0.01)) return undefined;
    const events = os === 'android' && node.family.name === TEXT ? 'auto' : (props.pointerEvents ?? 'auto');
    if (events === 'none') return undefined;
    const inside = within(node, x, y);
    if (events === 'box-only') return inside ? node : undefined;
    if (!inside && clips(props)) return undefined;
    for (const view of views.toReversed()) {
      const found = hit(view, x, y, isDeaf);
      if (found) return found;
    }
    return inside && events !== 'box-none' ? node : undefined;
  }
  function target(x: number, y: number, isDeaf = (_: Node) => false) {
    return hit(windows().at(-1) as View, x, y, isDeaf);
  }
  /** The field that the system gives the focus to. Android's own dispatch passes by texts: they take no touches there. */
  function field(x: number, y: number) {
    const found = target(x, y, ({ family }) => os === 'android' && family.name === TEXT);
    return found && isInput(found) && found.props.editable !== false ? found : undefined;
  }

  /** All views in the order in which they are drawn. */
  function drawn() {
    const result: Drawn[] = [];
    const draw = ({ node, views }: View, room: Box | null, above: number) => {
      const props = propsOf(node);
      const shown = (props.display !== 'none' && node.box && room && cut(node.box, room)) || null;
      const light = above * (props.opacity ?? 1);
      result.push({ node, box: light > 0.05 ? shown : null, light });
      const inner = props.display === 'none' ? null : clips(props) ? shown : room;
      for (const view of views) draw(view, inner, light);
    };
    for (const view of windows()) draw(view, { x: 0, y: 0, ...screen }, 1);
    return result;
  }
  /** The views whose changes Android's screen reader says: those that exist, with what they hold. */
  const live = (): View[] =>
    all().flatMap((node) =>
      node.props.accessibilityLiveRegion && traits(node).stacks ? [{ node, views: viewsIn(node) }] : [],
    );
  return { windows, target, field, drawn, live };
}
