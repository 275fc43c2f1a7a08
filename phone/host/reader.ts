import { textsOf } from './hand.ts';
import { type Box, type Family, isInput, type Node, type OS, propsOf, TEXT } from './nodes.ts';
import type { Drawn, makeViews, View } from './views.ts';

/**
 * A place at which a screen reader stops, what it says there, whether something large lies over it, and whether it's only
 * a part of the button before it.
 */
export type Stop = { words: string; kind: string; isCovered: boolean; isPart: boolean };

type Parts = {
  os: OS;
  screen: { width: number; height: number };
  views: ReturnType<typeof makeViews>;
  /** What it has said by itself. */
  said: string[];
};

/** Goes through the screen as TalkBack does on Android, and VoiceOver on iOS. */
export function makeReader({ os, screen, views, said }: Parts) {
  const isHidden = ({ accessibilityElementsHidden, importantForAccessibility }: Node['props']) =>
    os === 'ios' ? accessibilityElementsHidden : importantForAccessibility === 'no-hide-descendants';
  const isStop = (node: Node) => {
    const { accessible, onClick, focusable } = node.props;
    return accessible ?? ((os === 'android' && Boolean(onClick || focusable)) || isInput(node));
  };
  /** What is said of a view: its label, or the words inside that are no stops of their own. */
  function wordsOf({ node, views: inside }: View): string {
    const { accessibilityLabel, accessibilityValue } = node.props;
    const { min, now, max } = accessibilityValue ?? {};
    const own =
      accessibilityLabel ||
      accessibilityValue?.text ||
      textsOf(node)[0] ||
      // Both systems pass over a value without its bounds.
      ([min, now, max].every((value) => value !== undefined) && `${now}%`);
    if (own) return own;
    const heard = inside.filter((view) => !isHidden(view.node.props) && !(os === 'android' && isStop(view.node)));
    return heard.map(wordsOf).filter(Boolean).join(', ');
  }

  const isLarge = ({ width, height }: Box) => width * height > (screen.width * screen.height) / 2;
  const lineOf = (node: Node | undefined): Node[] => (node ? [...lineOf(node.parent), node] : []);
  /** Whether a touch in the middle finds something that spreads over most of the screen. */
  function isCovered(node: Node, { x, y, width, height }: Box, order: Map<unknown, number>) {
    const hit = views.target(x + width / 2, y + height / 2);
    const [own, other] = [lineOf(node), lineOf(hit)];
    const fork = other.find(({ family }, i) => own[i]?.family !== family);
    if (!hit || !fork?.box || own.length <= other.indexOf(fork)) return false;
    return isLarge(fork.box) && (order.get(hit.family) ?? 0) > (order.get(node.family) ?? 0);
  }

  const known = new WeakMap<Family, string>();
  /** Android's says what has changed in a live region, but not what came together with it. */
  function listen() {
    for (const view of os === 'android' ? views.live() : []) {
      const { family, props } = view.node;
      const isSilent =
        props.accessibilityLiveRegion === 'none' || lineOf(view.node).some((node) => isHidden(node.props));
      const words = isSilent ? '' : wordsOf(view);
      if (words && words !== (known.get(family) ?? words)) said.push(words);
      known.set(family, words);
    }
  }

  function stops(): Stop[] {
    const drawn = new Map<unknown, Drawn>(views.drawn().map((each) => [each.node.family, each]));
    const order = new Map([...drawn.keys()].map((family, i) => [family, i]));
    const found: Stop[] = [];
    function go(view: View, isInside: boolean) {
      const { node } = view;
      const props = propsOf(node);
      if (isHidden(props) || props.display === 'none') return;
      // Android's stops at whatever has words, unless it belongs to a larger one.
      const hasWords = node.family.name === TEXT || (os === 'android' && props.accessibilityLabel);
      const stands = isStop(node) || (!isInside && hasWords && (os === 'android' || props.accessible !== false));
      const box = drawn.get(node.family)?.box;
      const kind = props.role ?? props.accessibilityRole ?? node.family.name;
      const isPart = isInside && !props.onClick && !isInput(node);
      if (stands && box) found.push({ words: wordsOf(view), kind, isCovered: isCovered(node, box, order), isPart });
      // An iPhone takes all that is inside for one.
      if (stands && os === 'ios') return;
      const modal = os === 'ios' && view.views.findLast(({ node }) => node.props.accessibilityViewIsModal);
      for (const inner of modal ? [modal] : view.views) go(inner, isInside || stands);
    }
    go(views.windows().at(-1) as View, false);
    return found;
  }
  return { stops, listen };
}
