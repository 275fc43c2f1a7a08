/*
 * Keeps the screen as a tree of plain nodes, which React's renderer builds through `manager` and
 * which is replaced from the root at completeRoot. Nodes are cloned for a change, but clones share
 * one `family`, where text, layout, scrolling and animated props outlast a commit. A commit runs
 * lay(): it registers the nodes by tag, lays them out, places them in the window, and then sends
 * layout events and greets new views. Events leave through send(), first to `heard` and later to
 * the scripts' handler. Changes past React end in lay() or, where the layout can't differ, just in
 * place().
 */
import { affectsLayout, layOut } from './layout.ts';
import { makeLoads } from './loads.ts';
import { type Family, isInput, type Node, type OS, PAGER, type Props, pieces, propsOf, TEXT } from './nodes.ts';
import { PICKED } from './person.ts';
import type { Any, Realm } from './realm.ts';
import { makeScrolling } from './scrolling.ts';
import { type Piece, typeIn } from './texts.ts';
import type { Time } from './time.ts';
import { makeViews } from './views.ts';
import { behind } from './worklets.ts';

type Parts = {
  realm: Realm;
  os: OS;
  screen: { width: number; height: number };
  insets: Record<string, number>;
  time: Time;
  /** Views that can't be made. */
  broken: string[];
  /** Does something in the scripts, when it is their turn. */
  later: (run: () => void) => void;
  /** The system ends the app. */
  end: (message: string) => void;
  keyboard: (isUp: boolean) => void;
  /** Hears each event before the scripts do. */
  heard: (tag: number, type: string, payload: object) => void;
  mounted: () => void;
};

const INSETS = 'RNCSafeAreaProvider';
/** Pixels in a point, on many a phone: React Native gives Android's letters whole pixels, and the next more. */
const DENSITY = 2.75;
/**
 * On Android 14 points are 38.5 pixels, so 39, which makes 14.18 points; 16 points are exactly 44
 * pixels and stay 16.
 */
const lettersOf = (size: number) => Math.ceil(size * DENSITY) / DENSITY;

export type Fabric = ReturnType<typeof makeFabric>;

/** `nativeFabricUIManager`: the views of the phone, as a plain tree. */
export function makeFabric({ realm, os, screen, insets, time, broken, later, end, keyboard, heard, mounted }: Parts) {
  let root: Node = {
    family: { tag: 1, name: 'Root', layout: { x: 0, y: 0, ...screen } },
    props: { ...screen },
    children: [],
  };
  // Does nothing until registerEventHandler puts the scripts' own function here.
  let handler: (handle: unknown, type: string, payload: object) => void = () => {};
  /** The newest node of each view on the screen. */
  const nodes = new Map<number, Node>();

  const wrap = (node: Node) => {
    const object = realm.object();
    behind.set(object, node);
    return object;
  };
  // Scripts may still hold an object of an older clone; its tag leads to the node that is on the
  // screen now. A node that isn't there comes back as it is.
  const nodeOf = (object: object): Node | undefined => {
    const node = behind.get(object);
    return node && (nodes.get(node.family.tag) ?? node);
  };
  const merged = (old: Props, props: Props | null = {}) => {
    // Undefined leaves the old value and null takes the prop away: { a: 1, b: 2 } with { a:
    // undefined, b: null } gives { a: 1 }.
    const given = Object.entries(props ?? {})
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [name, value && name === 'fontSize' && os === 'android' ? lettersOf(value) : value]);
    const result = { ...old, ...Object.fromEntries(given) };
    return Object.fromEntries(Object.entries(result).filter(([, value]) => value !== null));
  };
  const clone = (object: object, changes: Partial<Node>) => wrap({ ...behind.get(object), ...changes });
  const childrenIn = (list: Iterable<object>): Node[] => Array.from(list, (child) => behind.get(child));

  function send({ family }: { family: Family }, type: string, payload: object) {
    heard(family.tag, type, payload);
    // Both the handler and the family's handle are read when the scripts' turn comes, not when the
    // event is sent.
    later(() => handler(family.handle, type, realm.own({ target: family.tag, ...payload })));
  }
  const { load, decide, lead } = makeLoads({ os, send, time, end });

  function piecesOf(node: Node): Piece[] | undefined {
    if (node.family.name === TEXT) return pieces(node);
    if (!isInput(node)) return undefined;
    // A field of several lines grows with its text.
    const text = node.props.multiline ? node.family.text : '';
    // An empty field, or one of a single line, is measured by one "x", so it keeps a line's height
    // whatever is typed.
    return [{ ...typeIn(node.props, { fontSize: 14 }), text: text || 'x' }];
  }
  /** What the native side lays down, whatever the styles say. */
  function fixed({ family, props }: Node): Props {
    if (/Switch$/.test(family.name)) return { width: 51, height: 31 };
    // The wheel with what its package adds.
    if (family.name === 'RNDateTimePicker') return { width: 330, height: 216 };
    if (family.name === 'RCTModalHostView') return { position: 'absolute', left: 0, top: 0, ...screen };
    if (family.name !== 'RNCSafeAreaView') return {};
    // With { top: 'additive', bottom: 'off' } this gives just paddingTop, as high as the top
    // inset.
    const edges = Object.entries(props.edges ?? {}).filter(([, mode]) => mode !== 'off');
    return Object.fromEntries(
      edges.map(([edge]) => [`padding${edge.charAt(0).toUpperCase()}${edge.slice(1)}`, insets[edge]]),
    );
  }
  // The fixed measures come last, so they win over the styles.
  const stylesOf = (node: Node) => ({ ...propsOf(node), ...fixed(node) });

  /** What scripts write into a field is dropped while there are keys that they haven't heard of. */
  function fill({ family }: Node, edits = 0, text?: string | null) {
    // With 3 edits in the family, a text that knows of 2 is dropped and one that knows of 3 is
    // taken. Null or undefined is no text, but an empty string clears the field.
    if (text == null || edits < (family.edits ?? 0)) return;
    family.text = text;
    family.told = text;
  }
  function enter(node: Node, parent?: Node) {
    nodes.set(node.family.tag, node);
    node.parent = parent;
    // The prop is compared with what scripts last wrote, not with the present text; otherwise an
    // unchanged prop would be written over newer text at a commit. A dropped write leaves `told`
    // alone, so the next lay() tries it again.
    if (isInput(node) && node.props.text !== node.family.told)
      fill(node, node.props.mostRecentEventCount, node.props.text);
    for (const child of node.children) enter(child, node);
  }
  function lay() {
    // Emptied first, so that views which have left the tree can't be found by tag any more.
    nodes.clear();
    enter(root);
    const changed: Node[] = [];
    layOut(root, { stylesOf, piecesOf }, (node, layout) => {
      // With pages 390 wide, the third one gets x = 2 * 390 = 780, and place() scrolls the pager
      // by the same measure.
      const { family, parent } = node;
      // Pages are laid on top of each other; the system puts them side by side.
      if (parent?.family.name === PAGER) layout.x = parent.children.indexOf(node) * layout.width;
      const before = family.layout;
      family.layout = layout;
      // A view without an earlier layout counts as changed, so it gets its first onLayout event.
      const isSame = before && (['x', 'y', 'width', 'height'] as const).every((key) => before[key] === layout[key]);
      if (!isSame && node.props.onLayout) changed.push(node);
    });
    // The boxes must be new before the events go out, because `heard` gets them at once and may
    // look at the views.
    place();
    for (const node of changed) send(node, 'topLayout', { layout: node.family.layout });
    for (const node of nodes.values()) {
      load(node);
      if (!node.family.isMet) meet(node);
    }
  }
  const tellInsets = (node: Node) => send(node, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...screen } });
  /** The screen has another shape. */
  function turned() {
    // `screen` must have been changed in place before this call. The root's props are a copy of
    // it, so they are made anew.
    root = { ...root, props: { ...screen } };
    lay();
    for (const node of nodes.values()) if (node.family.name === INSETS) tellInsets(node);
  }
  /** What some views tell as soon as they are there. */
  function meet(node: Node) {
    const { family, props } = node;
    // The mark is on the family, so clones of this view aren't greeted again.
    family.isMet = true;
    if (family.name === INSETS) tellInsets(node);
    if (family.name === 'RCTModalHostView') send(node, 'topShow', {});
    if (family.name === PAGER) {
      family.animated = { overflow: 'hidden' };
      turnTo(node, props.initialPage ?? 0);
    }
    if (family.name === 'RNDateTimePicker') send(node, 'topChange', { timestamp: PICKED, utcOffset: 0 });
    if (isInput(node) && props.autoFocus) focus(node);
  }

  /** Where everything stands in the window, with transforms and scrolling. */
  function place(node = root, from = { x: 0, y: 0, scale: 1 }) {
    const { layout, page } = node.family;
    // Without a layout the whole branch is left out, and its boxes stay as they were.
    if (!layout) return;
    // Worked out anew from the page number, so the pager stays on its page when its width changes.
    if (page !== undefined) node.family.scroll = { x: page * layout.width, y: 0 };
    const { scroll = { x: 0, y: 0 } } = node.family;
    let { x, y, scale } = { x: from.x + layout.x * from.scale, y: from.y + layout.y * from.scale, scale: from.scale };
    // A string is a percentage of the view's own side: "50%" of 200 is 100.
    const length = (value: number | string, whole: number) =>
      typeof value === 'string' ? (Number.parseFloat(value) / 100) * whole : value;
    const { transform } = propsOf(node);
    for (const step of Array.isArray(transform) ? transform : []) {
      // Steps work in their order: a shift that follows a scale of 0.5 moves the view half as far.
      if (step.translateX !== undefined) x += length(step.translateX, layout.width) * scale;
      if (step.translateY !== undefined) y += length(step.translateY, layout.height) * scale;
      if (step.scale === undefined) continue;
      // Scaling keeps the middle in place: a view 100 wide at scale 0.5 moves 25 to the right and
      // ends 50 wide.
      x += (layout.width * scale * (1 - step.scale)) / 2;
      y += (layout.height * scale * (1 - step.scale)) / 2;
      scale *= step.scale;
    }
    node.box = { x, y, width: layout.width * scale, height: layout.height * scale };
    // A view's own scrolling moves its children but not its own box. Scrolled by 100, a child at y
    // 120 stands 20 below the upper edge.
    const inside = { x: x - scroll.x * scale, y: y - scroll.y * scale, scale };
    for (const child of node.children) place(child, inside);
  }

  let focused: Node | undefined;
  function focus(node: Node) {
    // Nodes are replaced by clones, so the family tells whether it is the same view.
    if (focused?.family === node.family) return;
    // The old field says goodbye first, so the keyboard's last word is that it is up.
    if (focused) blur(focused);
    focused = node;
    send(node, 'topFocus', {});
    keyboard(true);
  }
  function blur(node: Node) {
    if (focused?.family !== node.family) return;
    focused = undefined;
    send(node, 'topEndEditing', { text: node.family.text ?? '' });
    send(node, 'topBlur', {});
    keyboard(false);
  }
  const { scrollTo, turnTo, pull } = makeScrolling({ send, place: () => place() });
  const COMMANDS: Record<string, (node: Node, ...args: Any[]) => void> = {
    focus,
    blur,
    setTextAndSelection: fill,
    scrollTo,
    scrollToEnd: (node) => scrollTo(node, Infinity, Infinity),
    setPage: turnTo,
    setPageWithoutAnimation: turnTo,
    injectJavaScript({ family }, script: string) {
      family.ran = [...(family.ran ?? []), script];
    },
    // lay() calls load() for this node as well; forgetting what was loaded is what makes this call
    // a reload.
    reload(node) {
      node.family.loaded = undefined;
      load(node);
    },
  };

  /** Changes a view past React. */
  function animate({ family }: Node, props: Props) {
    // Kept on the family, so React's next commit doesn't lose it. A view that has no layout yet
    // gets no layout run from here.
    family.animated = { ...family.animated, ...props };
    if (!family.layout) return;
    affectsLayout(props) ? lay() : place();
  }
  // Tells whether a view with this tag is on the screen.
  const move = (tag: number, props: Props) => {
    const node = nodes.get(tag);
    if (node) animate(node, props);
    return Boolean(node);
  };

  const boxOf = (object: object) => nodeOf(object)?.box ?? { x: 0, y: 0, width: 0, height: 0 };
  // Given as functions, because the root is replaced and the map refilled at a commit.
  const views = makeViews({ os, screen, root: () => root, all: () => [...nodes.values()] });

  const manager = {
    createNode(tag: number, name: string, _root: number, props: Props, handle: unknown) {
      if (broken.includes(name)) throw new Error(`${name} is broken`);
      return wrap({ family: { tag, name, handle }, props: merged({}, props), children: [] });
    },
    cloneNode: (object: object) => clone(object, {}),
    cloneNodeWithNewChildren: (object: object, children: Iterable<object> = []) =>
      clone(object, { children: childrenIn(children) }),
    cloneNodeWithNewProps: (object: object, props: Props) =>
      clone(object, { props: merged(behind.get(object).props, props) }),
    /** The children may be left out, and then it has none. */
    cloneNodeWithNewChildrenAndProps(object: object, first: Any, second?: Props) {
      // A single argument after the object is the props, not the children.
      const [children, props] = second === undefined ? [[], first] : [first, second];
      return clone(object, { props: merged(behind.get(object).props, props), children: childrenIn(children) });
    },
    createChildSet: () => realm.array([]),
    // Changes the parent's list in place; nothing is laid out before completeRoot.
    appendChild: (parent: object, child: object) => void behind.get(parent).children.push(behind.get(child)),
    appendChildToSet: (set: object[], child: object) => void set.push(child),
    completeRoot(_root: number, set: object[]) {
      // The root's family stays the same, and with it the layout that the next one is compared to.
      root = { ...root, children: childrenIn(set) };
      lay();
      mounted();
    },
    registerEventHandler(run: typeof handler) {
      handler = run;
    },
    measure(object: object, done: (...numbers: number[]) => void) {
      const node = nodeOf(object);
      const { x, y, width, height } = boxOf(object);
      // The first two numbers are the place within the parent, before transforms; the others are
      // the box in the window, with transforms and scrolling.
      done(node?.family.layout?.x ?? 0, node?.family.layout?.y ?? 0, width, height, x, y);
    },
    measureInWindow(object: object, done: (...numbers: number[]) => void) {
      const { x, y, width, height } = boxOf(object);
      done(x, y, width, height);
    },
    measureLayout(object: object, other: object, fail: () => void, done: (...numbers: number[]) => void) {
      const [a, b] = [nodeOf(object)?.box, nodeOf(other)?.box];
      // Both boxes are in the window, so their difference includes scrolling and transforms. It
      // fails if either view was never placed.
      a && b ? done(a.x - b.x, a.y - b.y, a.width, a.height) : fail();
    },
    // Relies on the order in which boxes are written: x, y, width, height.
    getBoundingClientRect: (object: object) => realm.array(Object.values(boxOf(object))),
    findShadowNodeByTag_DEPRECATED(tag: number) {
      const node = nodes.get(tag);
      return node ? wrap(node) : null;
    },
    findNodeAtPoint: (_: unknown, x: number, y: number, done: (handle: unknown) => void) =>
      done(views.target(x, y)?.family.handle ?? null),
    setNativeProps: (object: object, props: Props) => animate(behind.get(object), merged({}, props)),
    dispatchCommand(object: object, name: string, args: unknown[]) {
      const node = nodeOf(object);
      // Commands to a view that isn't laid out, and names that aren't in the table, do nothing.
      if (node?.family.layout) COMMANDS[name]?.(node, ...args);
    },
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation: (_: unknown, done: () => void) => later(done),
    compareDocumentPosition: () => 0,
    setIsJSResponder() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    ...views,
    manager,
    nodeOf,
    send,
    decide,
    lead,
    animate,
    move,
    focus,
    scrollTo,
    pull,
    turned,
    // `focused` may be an older clone, so the newest node is looked up; it is undefined once the
    // view has left the screen.
    focused: () => focused && nodes.get(focused.family.tag),
    root: () => root,
  };
}
