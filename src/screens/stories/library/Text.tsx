/*
 * Prints a sample line in each text type, with one alignment and one colour applied to all of
 * them. TYPES sets which lines there are and their order.
 */
import { useState } from 'react';
import { FlexView, Separator, Text } from '../../../components';
import type { ColorName } from '../../../theme/clrs';
import type { TextTypeName } from '../../../theme/textTypes';
import { useTheme } from '../../../theme/useTheme';
import { Choice, Panel } from '../comps/controls';

/**
 * The first item picks the style and is also the React key, so it must not occur twice; the second
 * is just printed.
 */
const TYPES: [type: TextTypeName, name: string][] = [
  ['h1', 'H1'],
  ['h2', 'H2'],
  ['h3', 'H3'],
  ['h4', 'H4'],
  ['h5', 'H5'],
  ['h6', 'H6'],
  ['quote', 'Quote'],
  ['body1', 'Body1 Regular'],
  ['body1Medium', 'Body1 Medium'],
  ['body2', 'Body2'],
  ['body3', 'Body3'],
  ['eyebrow1', 'Eyebrow1'],
  ['eyebrow2', 'Eyebrow2'],
  ['cta1', 'CTA1'],
  ['cta2', 'CTA2'],
];
/**
 * `as const` keeps the literal strings, from which the type of the `align` state is taken.
 */
const SIDES = ['left', 'center', 'right'] as const;
/**
 * The labels given to the colour Choice are a separate list in this same order; a colour added
 * here needs a label at the same place.
 */
const COLORS: ColorName[] = ['BLACK', 'BLACK_75', 'RED'];

export function TextStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [align, setAlign] = useState<(typeof SIDES)[number]>('center');
  const [color, setColor] = useState<ColorName>('BLACK');
  return (
    <Panel>
      <Choice caption="size" analyticsLabel="Text size" options={SIDES} value={align} onChange={setAlign} />
      <Choice
        caption="color"
        analyticsLabel="Text color"
        options={COLORS}
        labels={['black', 'black 75%', 'red']}
        value={color}
        onChange={setColor}
      />
      <Separator color="GREY_2" />
      <FlexView style={{ gap: 1.5 * GUTTER }}>
        {TYPES.map(([type, name]) => (
          <Text key={type} renderAs={type} align={align} color={color}>
            {`Text Xyz - ${name}`}
          </Text>
        ))}
      </FlexView>
    </Panel>
  );
}
