/*
 * Turns a string of simple markup into nested texts: each node becomes a bold, plain or link piece
 * within one outer text, so that they flow as a paragraph.
 */
import type { TextTypeName } from '../theme/textTypes';
import { getTextNodes, type TextNode } from '../utils/markup';
import { openURL } from '../utils/urls';
import { Text } from './Text';

type Props = {
  /** Names and other texts from outside go through `escapeMarkup` first. */
  html: string;
  renderAs?: TextTypeName;
  renderBoldAs?: TextTypeName;
};

/** A paragraph with bold words and links. */
export function MarkupText({ html, renderAs = 'body1', renderBoldAs = 'body1Medium' }: Props) {
  // The key joins kind and place, as in b0 or a1, so a piece that changes its kind is mounted
  // anew.
  const piece = ({ tag, text, attributes }: TextNode, index: number) => {
    if (tag !== 'a')
      return (
        <Text key={`${tag === 'b' ? 'b' : 'r'}${index}`} renderAs={tag === 'b' ? renderBoldAs : renderAs}>
          {text}
        </Text>
      );
    // A link without an address is still drawn as one, but pressing it does nothing.
    const { href } = attributes ?? {};
    return (
      <Text
        key={`a${index}`}
        role="link"
        renderAs={renderAs}
        color="BLUE_5"
        style={{ textDecorationLine: 'underline' }}
        onPress={() => href && openURL(href)}
      >
        {text}
      </Text>
    );
  };
  return <Text renderAs={renderAs}>{getTextNodes(html).map(piece)}</Text>;
}
