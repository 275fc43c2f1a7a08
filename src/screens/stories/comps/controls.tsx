/*
 * Gives the stories captioned inputs and the frames to arrange them in. The inputs hold no state:
 * the value comes in as a prop, and a change goes out through onChange. Options are laid out in
 * columns whose number depends on the longest word and the width of the container.
 */
import type { ReactNode } from 'react';
import { AbsoluteFlexView, Col, FlexView, NumericInput, RadioInput, Row, Switch, Text } from '../../../components';
import { useTheme } from '../../../theme/useTheme';

/** What a story is made of: controls, and what they drive. */
export const Panel = ({ children }: { children: ReactNode }) => (
  <FlexView gutterX={1} gapX={1} style={{ gap: useTheme().LAYOUT.GUTTER }}>
    {children}
  </FlexView>
);

export const Centered = ({ children }: { children: ReactNode }) => <FlexView alignItems="center">{children}</FlexView>;

const Caption = ({ children, onDark }: { children: string; onDark?: boolean }) => (
  <Text renderAs="body3" color={onDark ? 'WHITE' : 'BLACK_75'}>
    {children}
  </Text>
);

const Captioned = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <FlexView style={{ gap: useTheme().LAYOUT.GUTTER / 4 }}>
    <Caption>{caption}</Caption>
    {children}
  </FlexView>
);

/** Controls side by side, in equal shares. */
export const Controls = ({ children }: { children: ReactNode[] }) => (
  <Row>
    {children.map((control, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never change places.
      <Col key={place} uniform>
        {control}
      </Col>
    ))}
  </Row>
);

type FlipProps = { caption: string; value: boolean; onChange: (value: boolean) => void };

/**
 * The caption is passed on as the aria-label too, as the text above is not tied to the switch. The
 * inner view aligns to the start so that the switch is not stretched over the column.
 */
export const Flip = ({ caption, ...rest }: FlipProps) => (
  <Captioned caption={caption}>
    <FlexView alignItems="flex-start">
      <Switch aria-label={caption} {...rest} />
    </FlexView>
  </Captioned>
);

/** As many columns as are wanted, or fewer where a word would break. */
export function useColumns(wanted: number, labels: readonly string[]) {
  const { CONTAINER_WIDTH, GUTTER } = useTheme().LAYOUT;
  // A label may wrap at a space, so the longest single word counts: 6 letters for "Button Size".
  // Without labels the split still yields one empty word, so the result is 0 and not -Infinity.
  const letters = Math.max(
    ...labels
      .join(' ')
      .split(' ')
      .map((word) => word.length),
  );
  // A column needs 0.55 gutters a letter and 3.75 besides. For "autoWidth", with 9 letters, and a
  // gutter of 16 that is 139.2; a container of 375 leaves 359, so 2 columns fit even if 3 are
  // wanted. There is at least one, however long the word.
  const column = (0.55 * letters + 3.75) * GUTTER;
  return Math.max(Math.min(wanted, Math.floor((CONTAINER_WIDTH - GUTTER) / column)), 1);
}

/**
 * Labels belong to the options by their place in the list, so both need the same order.
 */
type ChoiceProps<Id> = {
  caption: string;
  options: readonly Id[];
  labels?: readonly string[];
  value?: Id;
  onChange: (id: Id) => void;
  analyticsLabel?: string;
};

export function Choice<Id extends string | number>(props: ChoiceProps<Id>) {
  const { caption, options, labels: given, analyticsLabel = '', ...rest } = props;
  // Without labels the ids themselves are shown, numbers as text.
  const labels = given ?? options.map(String);
  return (
    <Captioned caption={caption}>
      <RadioInput
        {...rest}
        analyticsLabel={analyticsLabel}
        numColumns={useColumns(3, labels)}
        options={options.map((id, place) => ({ id, label: labels[place] ?? '' }))}
      />
    </Captioned>
  );
}

type DigitsProps = {
  caption: string;
  value: string;
  onChange: (text: string) => void;
  maxLength: number;
  onDark?: boolean;
};

/**
 * The white panel comes before the input and so lies behind it. It is anchored to the bottom with
 * the height of a regular input, which leaves the caption above on the parent's ground; hence
 * onDark for its colour.
 */
export function Digits({ caption, onChange, onDark, ...rest }: DigitsProps) {
  const { height, borderRadius } = useTheme().INPUT.sizes.regular;
  return (
    <FlexView>
      <Caption onDark={onDark}>{caption}</Caption>
      <AbsoluteFlexView background="WHITE" borderRadius={borderRadius} left={0} right={0} bottom={0} height={height} />
      <NumericInput {...rest} aria-label={caption} willShowMessage={false} onChangeText={onChange} />
    </FlexView>
  );
}
