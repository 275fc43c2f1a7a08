/*
 * Splits a markup string into nodes and draws them as nested texts: a `b` node in bold, an `a`
 * node as a link that opens its `href`, and a node with another tag as plain text. The caller's
 * text props go to the outer text and again to each inner one, where the props for bold words or
 * links come later and win.
 */
import type { ComponentProps } from 'react';
import { useTheme } from '../../../theme/useTheme';
import { getTextNodes } from '../../../utils/markup';
import { openURL } from '../../../utils/urls';
import { Text } from '../Text';

type TextProps = Omit<ComponentProps<typeof Text>, 'children'>;
type Props = TextProps & {
  /** Names and other texts from outside go through `escapeMarkup` first. */
  html?: string;
  boldTagProps?: TextProps;
  aTagProps?: TextProps;
};

/** A text with bold words and links. */
export function MarkupText({ html = '', boldTagProps, aTagProps, ...text }: Props) {
  const { BLUE_5 } = useTheme().CLRS;
  const link = { ...text, color: BLUE_5, ...aTagProps };
  // The colour is read from the merged props, so a colour in `aTagProps` changes the word and its
  // underline together.
  const underlined = { textDecorationLine: 'underline', textDecorationColor: link.color } as const;
  return (
    <Text {...text}>
      {getTextNodes(html).map((node, index) => {
        const key = `${index}-${node.tag}`;
        if (node.tag === 'b')
          return (
            <Text key={key} {...text} weight="bold" {...boldTagProps}>
              {node.text}
            </Text>
          );
        if (node.tag === 'a') {
          const { href = '' } = node.attributes ?? {};
          return (
            <Text key={key} role="link" {...link} style={[underlined, link.style]} onPress={() => openURL(href)}>
              {node.text}
            </Text>
          );
        }
        return (
          <Text key={key} {...text}>
            {node.text}
          </Text>
        );
      })}
    </Text>
  );
}
