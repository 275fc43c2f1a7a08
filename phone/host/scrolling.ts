import { type Family, type Node, PAGER } from './nodes.ts';

type Parts = {
  send: (node: { family: Family }, type: string, payload: object) => void;
  /** Puts everything where it stands now. */
  place: () => void;
};

const LISTS = ['RCTScrollView', 'AndroidHorizontalScrollView'];

/** What moves within a list; on an iPhone the wheel for pulling lies before it. */
const contentOf = (list: Node) => list.children.at(-1)?.family.layout;
const within = (way: number, whole: number, part: number) => Math.max(0, Math.min(way, whole - part));

/** Lists and pages, which the system moves by itself. */
export function makeScrolling({ send, place }: Parts) {
  /** False if it stands there already. */
  function scrollTo(node: Node, x: number, y: number) {
    const frame = node.family.layout;
    const content = contentOf(node) ?? frame;
    if (!frame || !content) return false;
    const before = node.family.scroll ?? { x: 0, y: 0 };
    const offset = { x: within(x, content.width, frame.width), y: within(y, content.height, frame.height) };
    if (offset.x === before.x && offset.y === before.y) return false;
    node.family.scroll = offset;
    place();
    const event = {
      contentOffset: offset,
      layoutMeasurement: { width: frame.width, height: frame.height },
      contentSize: { width: content.width, height: content.height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      zoomScale: 1,
    };
    send(node, 'topScroll', event);
    send(node, 'topMomentumScrollEnd', event);
    return true;
  }

  /** False if there is no such page. */
  function turnTo(node: Node, page: number) {
    if (!node.children[page] || page === node.family.page) return false;
    node.family.page = page;
    place();
    send(node, 'topPageScrollStateChanged', { pageScrollState: 'settling' });
    send(node, 'topPageScroll', { position: page, offset: 0 });
    send(node, 'topPageSelected', { position: page });
    send(node, 'topPageScrollStateChanged', { pageScrollState: 'idle' });
    return true;
  }

  /** Moves the innermost list or page under a finger that goes so far; false if none follows. */
  function pull(from: Node | undefined, x: number, y: number) {
    for (let node = from; node; node = node.parent) {
      const { name, page = 0, scroll = { x: 0, y: 0 } } = node.family;
      if (name === PAGER && Math.abs(x) > Math.abs(y) && turnTo(node, page - Math.sign(x))) return true;
      if (LISTS.includes(name) && scrollTo(node, scroll.x - x, scroll.y - y)) return true;
    }
    return false;
  }
  return { scrollTo, turnTo, pull };
}
