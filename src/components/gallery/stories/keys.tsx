/*
 * Shows the rectangular, round and hexagonal buttons of press-depth, with texts as their content.
 * Grades holds the only state, a choice of one out of four; the other examples differ by their
 * props alone. Where a colour pair is given, the darker shade comes first.
 */
import { useState } from 'react';
import { COLORS } from '../../../theme/colors';
import { FlexView } from '../../FlexView';
import { CircleButton } from '../../press-depth/CircleButton';
import { HexagonButton } from '../../press-depth/HexagonButton';
import { RectangleButton } from '../../press-depth/RectangleButton';
import { Text } from '../../Text';
import type { Story } from '../story';

const nothing = () => {};

function Grades() {
  // The chosen key is derived from this single number, so exactly one is selected at a time. At
  // the start each === grade holds for 3 alone: that key gets aria-selected and the SUN pair,
  // while 1, 2 and 4 pass undefined and leave their colours to RectangleButton. Pressing the
  // chosen key sets the same number again and does not clear the choice.
  const [grade, setGrade] = useState(3);
  return (
    <FlexView flexDirection="row" style={{ gap: 12 }}>
      {[1, 2, 3, 4].map((each) => (
        <RectangleButton
          key={each}
          label="Grade"
          width={64}
          aria-selected={each === grade}
          bgColors={each === grade ? [COLORS.SUN_DARK, COLORS.SUN] : undefined}
          onPress={() => setGrade(each)}
        >
          <FlexView gapX={1} alignItems="center">
            <Text renderAs="h4">{each}</Text>
          </FlexView>
        </RectangleButton>
      ))}
    </FlexView>
  );
}

export const stories: Story[] = [
  { name: 'RectangleButton to choose by', Example: Grades },
  {
    name: 'RectangleButton, stretched, translucent, disabled, flat',
    // No card here is given a width, unlike the keys in Grades with their 64, so the first one
    // shows how the button stretches by itself.
    Example: () => (
      <>
        <RectangleButton label="Card" onPress={nothing}>
          <FlexView gutterX={1} gapX={1}>
            <Text renderAs="body1">As wide as its place</Text>
          </FlexView>
        </RectangleButton>
        <RectangleButton label="Card" opacity={0.5} bgColors={[COLORS.SKY_XDARK, COLORS.SKY]} onPress={nothing}>
          <Text renderAs="body1">Half there</Text>
        </RectangleButton>
        <RectangleButton label="Card" disabled>
          <Text renderAs="body1">Disabled</Text>
        </RectangleButton>
        <RectangleButton label="Card" depth={0} onPress={nothing}>
          <Text renderAs="body1">Flat</Text>
        </RectangleButton>
      </>
    ),
  },
  {
    name: 'CircleButton and HexagonButton',
    // Both circles have the same label, and the aria-label is what tells them apart.
    Example: () => (
      <FlexView flexDirection="row" style={{ gap: 16 }}>
        <CircleButton label="Chat" aria-label="Chat" diameter={56} onPress={nothing}>
          <Text renderAs="h4">?</Text>
        </CircleButton>
        <CircleButton
          label="Chat"
          aria-label="Chat without border"
          diameter={56}
          borderless
          bgColors={[COLORS.GRASS_DARK, COLORS.GRASS]}
          onPress={nothing}
        >
          <Text renderAs="h4">!</Text>
        </CircleButton>
        <HexagonButton label="Planet" width={80} onPress={nothing}>
          <Text renderAs="h4">7</Text>
        </HexagonButton>
        <HexagonButton label="Planet" width={80} bgColors={[COLORS.FLOWER_DARK, COLORS.FLOWER]} onPress={nothing}>
          <Text renderAs="h4">8</Text>
        </HexagonButton>
      </FlexView>
    ),
  },
];
