import type { Any } from './realm.ts';
import { type Piece, type Type, typeIn } from './texts.ts';

export type OS = 'android' | 'ios';
export type Box = { x: number; y: number; width: number; height: number };
export type Props = Record<string, Any>;
/** What stays of a view while React makes its node anew with each change. */
export type Family = {
  tag: number;
  name: string;
  /** React's own record of the view: its events go there. */
  handle?: unknown;
  /** Its place in its parent. */
  layout?: Box;
  /** Where its content begins, after border and padding. */
  inner?: { left: number; top: number };
  /** Props that came past React: from animations, or `setNativeProps`. */
  animated?: Props;
  scroll?: { x: number; y: number };
  /** Which of its pages can be seen. */
  page?: number;
  /** What stands in a field, how often a person has changed it, and what scripts wrote there last. */
  text?: string;
  edits?: number;
  told?: string;
  isMet?: boolean;
  loaded?: string;
  /** Where its web page is, once the scripts have let it load. */
  address?: string;
  /** What the app has run in its page. */
  ran?: string[];
};
export type Node = { family: Family; props: Props; children: Node[]; parent?: Node; box?: Box };

export const TEXT = 'RCTText';
export const PAGER = 'RNCViewPager';
const INPUTS = ['AndroidTextInput', 'RCTSinglelineTextInputView', 'RCTMultilineTextInputView'];
export const isInput = (node: Node) => INPUTS.includes(node.family.name);

export const propsOf = ({ props, family }: Node) => (family.animated ? { ...props, ...family.animated } : props);

/** The stretches of a text in their own types, and the text that each belongs to: a link within a sentence is one. */
export function pieces(node: Node, inherited: Type = { fontSize: 14 }, owner = node): (Piece & { owner: Node })[] {
  const type = typeIn(propsOf(node), inherited);
  if (node.family.name === 'RCTRawText') return [{ ...type, text: String(node.props.text ?? ''), owner }];
  return node.children.flatMap((child) => pieces(child, type, node));
}
