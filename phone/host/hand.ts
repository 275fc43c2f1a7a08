import type { Fabric } from './fabric.ts';
import { makeFingers } from './fingers.ts';
import type { makeGestures, Point } from './gestures.ts';
import { type Box, isInput, type Node, type OS, pieces, propsOf, TEXT } from './nodes.ts';
import { isCut, linesOf } from './texts.ts';
import type { Time } from './time.ts';

/** How much of a text can be seen; `box` and `point`, its middle, are there unless it is out of sight. */
type Seen = { node?: Node; own: string[]; box?: Box; point?: Point; state: string };
type Shown = Seen & { node: Node; box: Box; point: Point };

const PATIENCE = 20_000;
/** Milliseconds within which two touches of a thumb belong together. */
const DOUBLE_TAP = 300;

const flat = (text: unknown) => String(text).replace(/\s+/g, ' ').trim();
const middle = ({ x, y, width, height }: Box) => ({ x: x + width / 2, y: y + height / 2 });
const holds = (box: Box, { x, y }: Point) =>
  x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
const isIn = (node: Node | undefined, other: Node): boolean =>
  node !== undefined && (node.family === other.family || isIn(node.parent, other));
const isPressable = (node: Node | undefined): boolean =>
  node !== undefined && (Boolean(node.props.onClick) || isInput(node) || isPressable(node.parent));
/** A label that is too long for its button ends without a sign. */
const isShortened = (node: Node) =>
  node.props.ellipsizeMode === 'clip' &&
  linesOf(pieces(node), node.family.layout?.width).length > node.props.numberOfLines;
const isOpaque = ({ backgroundColor }: Node['props']) =>
  typeof backgroundColor === 'number' && backgroundColor >>> 24 === 255;

/** What a view is called: its text, its label for screen readers, what is written in it, its hint. */
export function textsOf(node: Node) {
  const { accessibilityLabel, placeholder } = node.props;
  const isText = node.family.name === TEXT;
  const written = isText ? pieces(node).reduce((all, piece) => all + piece.text, '') : undefined;
  const typed = isInput(node) ? node.family.text : undefined;
  return [written, accessibilityLabel, typed, placeholder].filter(Boolean).map(flat);
}

type Parts = {
  os: OS;
  fabric: Fabric;
  /** What the keyboard covers. */
  keys: () => Box | null;
  gestures: ReturnType<typeof makeGestures>;
  time: Time;
};

/** What a person does with the phone: look, press, type, drag. Time passes only while one of these waits. */
export function makeHand({ os, fabric, keys, gestures, time }: Parts) {
  /** All views with texts, in the order in which they are drawn. */
  function texts(isWanted: (node: Node, own: string[]) => boolean = () => true): Seen[] {
    const all = fabric.drawn();
    const under = keys();
    const covers = all.flatMap(({ node, box, light }, i) =>
      box && light > 0.95 && isOpaque(propsOf(node)) ? [{ i, box, node }] : [],
    );
    return all.flatMap(({ node, box, light }, i): Seen[] => {
      const own = textsOf(node);
      if (own.length === 0 || !isWanted(node, own)) return [];
      if (!box) {
        const place = `out of sight at ${Math.round(node.box?.x ?? 0)}, ${Math.round(node.box?.y ?? 0)}`;
        return [{ node, own, state: light > 0.05 ? place : 'transparent' }];
      }
      const point = middle(box);
      if (under && holds(under, point)) return [{ node, own, state: 'below the keyboard' }];
      const isCovered = covers.some((cover) => cover.i > i && holds(cover.box, point) && !isIn(cover.node, node));
      if (isCovered) return [{ node, own, box, point, state: 'covered' }];
      const isWhole = node.family.name !== TEXT || !(isCut(pieces(node)) || isShortened(node));
      return [{ node, own, box, point, state: isWhole ? 'seen' : 'cut off' }];
    });
  }
  /** The uppermost view with this text that can be seen, if any: rather with no other words, and one that can be pressed. */
  function find(text: string, isWanted: (node: Node) => boolean = () => true): Seen {
    const wanted = flat(text);
    const found = texts((node, own) => own.some((part) => part.includes(wanted)) && isWanted(node));
    const seen = found.filter(({ state }) => state === 'seen');
    const exact = seen.filter(({ own }) => own.includes(wanted));
    const best = exact.length > 0 ? exact : seen;
    const chosen = best.findLast(({ node }) => isPressable(node)) ?? best.at(-1);
    // The words on a button or field, where a finger goes, may be a view of their own.
    const isOnIt = ({ node, point }: Seen) =>
      node?.family.name === TEXT && point !== undefined && chosen?.box !== undefined && holds(chosen.box, point);
    return best.findLast(isOnIt) ?? chosen ?? found.at(-1) ?? { own: [], state: 'not there' };
  }
  /** What there is to read, from the bottom layer to the top. */
  const read = () => [...new Set(texts().flatMap(({ own, state }) => (state === 'seen' ? own.slice(0, 1) : [])))];

  async function until<Result>(test: () => Result | undefined | false, fault: () => string, patience = PATIENCE) {
    const end = time.now() + patience;
    for (let isLeft = true; ; isLeft = await time.goOn(end)) {
      await time.settle();
      const result = test();
      if (result) return result;
      if (!isLeft) throw new Error(`${fault()}\nOn the screen: ${read().join(' | ')}`);
    }
  }
  const see = (text: string, patience?: number) =>
    until(
      () => {
        const found = find(text);
        return found.state === 'seen' && (found as Shown);
      },
      () => `"${text}" is ${find(text).state}`,
      patience,
    );
  const gone = (text: string, patience?: number) =>
    until(
      () => find(text).state !== 'seen',
      () => `"${text}" is still there`,
      patience,
    );

  let touched = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY };
  const fingers = makeFingers({ os, fabric, time });
  /** A short touch; `words` is the part of a text that is meant. */
  async function touch({ x, y }: Point, words?: string) {
    const found = fabric.target(x, y);
    if (!found) return;
    const isPart = words && pieces(found).find(({ text, owner }) => owner !== found && flat(text) === flat(words));
    const goal = isPart ? isPart.owner : found;
    const lift = fingers({ point: { x, y }, goal });
    await time.pass(60);
    lift();
    touched = { x, y, at: time.now() };
    const field = fabric.field(x, y);
    if (field) fabric.focus(field);
    await time.settle();
  }
  /** Looks until it finds the same twice. What never comes to rest isn't waited for. */
  async function still(look: () => string | Promise<string>) {
    let now = await look();
    for (const end = time.now() + 1500; time.now() < end; ) {
      const before = now;
      await time.pass(50);
      now = await look();
      if (now && now === before) break;
    }
  }
  /** Waits until nothing moves any more, such as a sheet that leaves. */
  const rest = () => still(() => JSON.stringify(fabric.drawn().map(({ box, light }) => [box, light])));
  /** Waits until what is sought stands still with nothing over it, and touches its middle. */
  async function reach(seek: () => Promise<Shown>, words?: string) {
    // Sooner it would be the second half of a double tap.
    await time.pass(Math.max(0, touched.at + DOUBLE_TAP - time.now()));
    let goal = await seek();
    await still(async () => {
      goal = await seek();
      const { node, point } = goal;
      const hit = fabric.target(point.x, point.y);
      return hit && (isIn(hit, node) || isIn(node, hit)) ? `${point.x} ${point.y}` : '';
    });
    await touch(goal.point, words);
  }
  const press = (text: string) => reach(() => see(text), text);
  /** Touches the same spot again, at once: whatever lies there by now gets the second half of a double tap. */
  const pressAgain = () => touch(touched);
  /** What a screen reader does to press: Android tells the button itself, an iPhone touches its middle. */
  async function pressByReader(text: string) {
    const { node, point } = await see(text);
    if (os === 'ios') return touch(point);
    let button: Node | undefined = node;
    while (button && !button.props.onClick) button = button.parent;
    if (!button) throw new Error(`"${text}" is no button`);
    fabric.send(button, 'topClick', {});
    await time.settle();
  }
  /** Puts a finger on each at one moment, beside those that are down; gives what lifts them, also after they have slid so far. */
  async function hold(...texts: string[]) {
    const touches = [];
    for (const text of texts) {
      const { point } = await see(text);
      touches.push({ point, goal: fabric.target(point.x, point.y) ?? fabric.root() });
    }
    const lift = fingers(...touches);
    await time.settle();
    return (x?: number, y?: number) => {
      lift(x, y);
      return time.settle();
    };
  }
  /** Presses into the field with this label, unless it has the focus, and types. */
  async function write(label: string, text: string) {
    const seek = () =>
      until(
        () => {
          const found = find(label, isInput);
          return found.point && (found as Shown);
        },
        () => `There is no field "${label}"`,
      );
    const { node } = await seek();
    if (fabric.focused()?.family !== node.family) await reach(seek);
    await type(text);
  }
  /**
   * Types into the field that has the focus. Scripts may write something else there, or go on to the next one; where they
   * are busy, they hear of each key so many milliseconds late.
   */
  async function type(text: string, late = 0) {
    for (const letter of text) {
      const { family, props } = await until(fabric.focused, () => 'No field has the focus');
      const before = family.text ?? '';
      if (props.maxLength && before.length >= props.maxLength) continue;
      family.text = before + letter;
      family.edits = (family.edits ?? 0) + 1;
      const change = { text: family.text, eventCount: family.edits };
      time.plan(() => {
        fabric.send({ family }, 'topKeyPress', { key: letter });
        fabric.send({ family }, 'topChange', change);
      }, late);
      await time.settle();
    }
  }

  /** Moves what lies under the middle of the screen up by so many points; false at its end. */
  async function scroll(by: number) {
    const { width, height } = fabric.root().family.layout as Box;
    const isMoved = fabric.pull(fabric.target(width / 2, height / 2), 0, -by);
    await time.pass(100);
    return isMoved;
  }
  /** Scrolls until the text can be seen. A list may have to grow before it is there. */
  async function bring(text: string) {
    await until(() => find(text).node, String, 1000).catch(() => {});
    for (const end = time.now() + PATIENCE; time.now() < end; ) {
      const { state, node } = find(text);
      if (state === 'seen') break;
      await scroll(node?.box && node.box.y < 0 ? -300 : 300);
    }
    return see(text);
  }
  /** Moves a finger from a text, or from a point, within so many milliseconds. */
  async function drag(from: string | Point, x: number, y: number, length = 200) {
    const follows = async () => {
      const point = typeof from === 'string' ? (await see(from)).point : from;
      return (await gestures.drag(point, { x, y }, length)) || fabric.pull(fabric.target(point.x, point.y), x, y);
    };
    for (const end = time.now() + 3000; !(await follows()); await time.pass(50))
      if (time.now() > end) throw new Error(`Nothing follows the finger from ${JSON.stringify(from)}`);
  }
  function openPage() {
    const pages = fabric.drawn().filter(({ node }) => node.family.name === 'RNCWebView');
    // One that fits its content has no height yet.
    const page = (pages.findLast(({ box }) => box) ?? pages.at(-1))?.node;
    if (!page?.family.address) throw new Error('No web page is open');
    return page;
  }
  async function tellOfPage(event: string, more?: object) {
    const page = openPage();
    const about = { title: '', loading: false, canGoBack: false, canGoForward: false, lockIdentifier: 0 };
    fabric.send(page, event, { url: page.family.address, ...about, ...more });
    await time.settle();
  }
  /** The open web page posts this text to the app. */
  const post = (text: string) => tellOfPage('topMessage', { data: text });
  /** The open web page goes to an address by itself, or by a touch that came just before. */
  async function lead(url: string) {
    void fabric.lead(openPage(), url);
    await time.pass(100);
  }
  /** The scripts that the app has run in the open web page. */
  const ran = () => openPage().family.ran ?? [];
  /** The system ends the open web page, as it does when memory is short. */
  const endPage = () => tellOfPage(os === 'ios' ? 'topContentProcessDidTerminate' : 'topRenderProcessGone');

  /** Every view with its place and its text, for looking into a fault. */
  function tree() {
    const lines: string[] = [];
    const write = (node: Node, depth: number) => {
      const { x, y, width, height } = node.box ?? { x: 0, y: 0, width: 0, height: 0 };
      const place = [x, y, width, height].map(Math.round).join(' ');
      lines.push(`${'  '.repeat(depth)}${node.family.name} ${place} ${textsOf(node)[0] ?? ''}`.trimEnd());
      if (node.family.name !== TEXT) for (const child of node.children) write(child, depth + 1);
    };
    write(fabric.root(), 0);
    return lines.join('\n');
  }

  return {
    find,
    see,
    gone,
    until,
    rest,
    press,
    pressAgain,
    hold,
    pressByReader,
    write,
    type,
    drag,
    scroll,
    bring,
    post,
    lead,
    ran,
    endPage,
    read,
    tree,
  };
}
