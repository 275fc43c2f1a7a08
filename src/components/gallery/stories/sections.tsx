/*
 * Shows Dropdown, framed and frameless, and BaseDropdown. Whether one is open is kept in the state
 * of the example, which passes open down and changes it on a press. The first child is the
 * question and the second the answer.
 */
import { useState } from 'react';
import { BaseDropdown } from '../../dropdown/BaseDropdown';
import { Dropdown } from '../../dropdown/Dropdown';
import { FlexView } from '../../FlexView';
import { Text } from '../../Text';
import type { Story } from '../story';

const QUESTION = 'How long is a class?';
const ANSWER = 'An hour, live with the teacher. Afterwards there is homework for a quarter of an hour a day.';

const Padded = ({ children, medium }: { children: string; medium?: boolean }) => (
  <FlexView gutterX={1} gapX={1}>
    <Text renderAs={medium ? 'body1Medium' : 'body2'}>{children}</Text>
  </FlexView>
);

function Sections({ frameless }: { frameless?: boolean }) {
  // Holds the place of the open section, or -1 for none, so at most one is open. From 0, a press
  // on the second section gives 1 and closes the first; another press on it gives -1.
  const [open, setOpen] = useState(0);
  return [0, 1].map((place) => (
    <Dropdown
      key={place}
      frameless={frameless}
      open={open === place}
      onPress={() => setOpen(open === place ? -1 : place)}
    >
      <Padded medium>{QUESTION}</Padded>
      <Padded>{ANSWER}</Padded>
    </Dropdown>
  ));
}

function Bare() {
  const [open, setOpen] = useState(true);
  return (
    <BaseDropdown open={open} onPress={() => setOpen(!open)}>
      <Text renderAs="body1Medium">{QUESTION}</Text>
      <Text renderAs="body2">{ANSWER}</Text>
    </BaseDropdown>
  );
}

export const stories: Story[] = [
  { name: 'Dropdown', Example: () => <Sections /> },
  { name: 'Dropdown without a frame', Example: () => <Sections frameless /> },
  { name: 'BaseDropdown', Example: Bare },
];
