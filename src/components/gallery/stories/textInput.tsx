/*
 * Shows TextInput with and without text, messages, a picture and several lines. Field keeps the
 * text for all of these examples, so a story gives at most a starting value.
 */
import { useState } from 'react';
import { SEARCH_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { TextInput } from '../../inputs/text-input/TextInput';
import { RemoteImage } from '../../RemoteImage';
import type { Story } from '../story';

/**
 * Derived from the signature of TextInput, so Field follows it when its props change.
 */
type Props = Parameters<typeof TextInput>[0];

function Field({ value, ...rest }: Props) {
  const [text, setText] = useState(value);
  // Both props come after the spread, so an onChangeText given to Field would be replaced.
  return <TextInput {...rest} value={text} onChangeText={setText} />;
}

function Search() {
  const { CLRS, LAYOUT } = useTheme();
  // The padding of three gutters keeps the text clear of the picture on the left. The picture
  // takes its tint and opacity from what TextInput passes to renderSibling, so it can change along
  // with the border.
  return (
    <Field
      aria-label="Search"
      placeholder="Search"
      siblingPosition="left"
      paddingLeft={3 * LAYOUT.GUTTER}
      renderSibling={({ borderColorName, opacity }) => (
        <RemoteImage {...SEARCH_IMG} width={24} height={24} tintColor={CLRS[borderColorName]} opacity={opacity} />
      )}
    />
  );
}

const LONG = 'This message is far too long for one line, so it ends at the edge of the field that it belongs to';

export const stories: Story[] = [
  {
    name: 'TextInput, empty, filled, disabled',
    Example: () => (
      <>
        <Field label="Child’s name" willShowMessage />
        <Field label="Child’s name" value="Asha" willShowMessage message="As her teacher will call her" />
        <Field label="Child’s name" value="Asha" willShowMessage message="Ask your teacher" disabled />
      </>
    ),
  },
  {
    name: 'TextInput with a success, an error and a long message',
    Example: () => (
      <>
        <Field label="Email" value="asha@example.org" renderAs="success" willShowMessage message="Verified" />
        <Field label="Email" value="asha@" renderAs="error" willShowMessage message={LONG} />
      </>
    ),
  },
  { name: 'TextInput with a picture', Example: Search },
  {
    name: 'TextInput of three lines',
    // The value stands in braces, so \n is a real line break and fills two of the three lines.
    Example: () => (
      <>
        <Field label="Comment" multiline numberOfLines={3} />
        <Field label="Comment" value={'She liked it.\nMore of that!'} multiline numberOfLines={3} />
      </>
    ),
  },
];
