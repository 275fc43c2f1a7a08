import type { Any } from './realm.ts';
import type { Piece } from './texts.ts';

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
  /** Props that came past React: from animations, or `setNativeProps`. */
  animated?: Props;
  scroll?: { x: number; y: number };
  /** What a person has written, and how often it changed. */
  text?: string;
  edits?: number;
  isMet?: boolean;
  loaded?: string;
};
export type Node = { family: Family; props: Props; children: Node[]; parent?: Node; box?: Box };

export const TEXT = 'RCTText';
const INPUTS = ['AndroidTextInput', 'RCTSinglelineTextInputView', 'RCTMultilineTextInputView'];
export const isInput = (node: Node) => INPUTS.includes(node.family.name);

export const propsOf = ({ props, family }: Node) => (family.animated ? { ...props, ...family.animated } : props);

/** The stretches of a text with what they inherit, and the text that each belongs to: a link within a sentence is one. */
export function pieces(node: Node, inherited: Omit<Piece, 'text'> = { fontSize: 14 }, owner = node): OwnedPiece[] {
  const { text, fontSize, lineHeight, fontFamily } = node.props;
  const type = {
    fontSize: fontSize ?? inherited.fontSize,
    lineHeight: lineHeight ?? inherited.lineHeight,
    fontFamily: fontFamily ?? inherited.fontFamily,
  };
  if (node.family.name === 'RCTRawText') return [{ text: String(text ?? ''), owner, ...type }];
  return node.children.flatMap((child) => pieces(child, type, node));
}
export type OwnedPiece = Piece & { owner: Node };
