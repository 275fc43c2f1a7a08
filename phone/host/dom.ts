/*
 * Answers what elements ask about their size, place, text and relatives, from the nodes that
 * Fabric keeps. Each question goes through `nodeOf`; for an object without a node, sizes and
 * places are 0, relatives null or an empty list. Measuring and setting props are left to Fabric's
 * own manager.
 */
import type { Fabric } from './fabric.ts';
import { type Node, pieces } from './nodes.ts';
import type { Realm } from './realm.ts';

/** What React Native's elements ask about themselves. */
export function makeDom(realm: Realm, { nodeOf, manager }: Fabric) {
  const rectOf = (object: object) => nodeOf(object)?.box ?? { x: 0, y: 0, width: 0, height: 0 };
  const sizeOf = (object: object) => [rectOf(object).width, rectOf(object).height];
  const handleOf = (node?: Node) => node?.family.handle ?? null;
  const { measure, measureInWindow, measureLayout, setNativeProps } = manager;
  return {
    linkRootNode: () => null,
    // The answer is a bare list, so the order of the box's keys matters: x, y, width, height.
    getBoundingClientRect: (object: object) => Object.values(rectOf(object)),
    getInnerSize: sizeOf,
    getBorderWidth: () => [0, 0, 0, 0],
    getScrollPosition: (object: object) => Object.values(nodeOf(object)?.family.scroll ?? { x: 0, y: 0 }),
    getScrollSize: sizeOf,
    getTagName: (object: object) => `RN:${nodeOf(object)?.family.name}`,
    getTextContent(object: object) {
      const node = nodeOf(object);
      return node ? pieces(node).reduce((all, { text }) => all + text, '') : '';
    },
    // A node counts as connected once it has a box.
    isConnected: (object: object) => Boolean(nodeOf(object)?.box),
    getParentNode: (object: object) => handleOf(nodeOf(object)?.parent),
    getChildNodes: (object: object) => realm.array((nodeOf(object)?.children ?? []).map(handleOf)),
    getOffset(object: object) {
      const node = nodeOf(object);
      // The top comes before the left, the other way round than in `getScrollPosition`.
      return realm.array([handleOf(node?.parent), node?.family.layout?.y ?? 0, node?.family.layout?.x ?? 0]);
    },
    compareDocumentPosition: () => 0,
    measure,
    measureInWindow,
    measureLayout,
    setNativeProps,
  };
}
