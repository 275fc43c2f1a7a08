/*
 * Shows text, select and date inputs in their several forms. A switch and a variant choice feed
 * `common`, which is spread over the text and select inputs; each text value comes from useText,
 * and the date has its own state.
 */
import { useState } from 'react';
import { DateInput, FlexView, RemoteImage, SelectInput, Separator, TextInput } from '../../../components';
import { SEARCH_IMG } from '../../../img';
import type { ColorName } from '../../../theme/clrs';
import type { InputVariantName } from '../../../theme/inputConfig';
import { useTheme } from '../../../theme/useTheme';
import { Choice, Flip, Panel } from '../comps/controls';

const VARIANTS: InputVariantName[] = ['primary', 'success', 'error'];
const MESSAGE = { willShowMessage: true, message: 'Message will be shown here' };
/**
 * The select inputs here are for looks: pressing one opens nothing, and their values are fixed.
 */
const nothing = () => {};

export function TextInputStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [disabled, setDisabled] = useState(false);
  // Undefined until a variant is chosen, so at first the inputs get no variant and fall back on
  // their own default.
  const [variant, setVariant] = useState<InputVariantName>();
  const [date, setDate] = useState<Date>();
  const common = { disabled, renderAs: variant };
  // Spread over the first two inputs, which therefore share one text: typing in either changes
  // both.
  const first = useText();
  // Passes the component itself and not an element, so that the input can give it the
  // borderColorName it needs.
  const search = { renderSibling: SearchIcon, canSiblingInteract: true };
  return (
    <Panel>
      <Flip caption="disabled" value={disabled} onChange={setDisabled} />
      <Choice
        caption="variant"
        analyticsLabel="Text input variant"
        options={VARIANTS}
        value={variant}
        onChange={setVariant}
      />
      <Separator color="GREY_2" />
      <FlexView style={{ gap: 1.5 * GUTTER }}>
        <TextInput {...common} {...first} placeholder="Placeholder" />
        <TextInput {...common} {...first} label="Label" />
        <TextInput {...common} {...useText()} label="Icon right" {...search} paddingRight={2.75 * GUTTER} />
        <TextInput
          {...common}
          {...useText()}
          label="Icon Left"
          {...search}
          siblingPosition="left"
          paddingLeft={3 * GUTTER}
        />
        <TextInput {...common} {...useText()} label="Label" {...MESSAGE} />
        <TextInput {...common} {...useText('Prefilled')} label="Prefilled" {...MESSAGE} />
        <TextInput {...common} {...useText()} placeholder="Placeholder" multiline numberOfLines={3} />
        <SelectInput {...common} label="Select Label" onPress={nothing} />
        <SelectInput {...common} label="Select Label" value="Selected Value" onPress={nothing} />
        <SelectInput {...common} label="Select Label" value="Selected Value" {...MESSAGE} onPress={nothing} />
        <DateInput label="Select Date" value={date} onChange={setDate} />
      </FlexView>
    </Panel>
  );
}

/**
 * Returns the value and its setter under the prop names TextInput takes, ready to spread. It is a
 * hook, and the form calls it inside its JSX: those calls must stay unconditional and in the same
 * order at each render, or the texts would move to other inputs.
 */
function useText(initial = '') {
  const [value, onChangeText] = useState(initial);
  return { value, onChangeText };
}

/**
 * Declared at module level, so it stays the same function from one render to the next. It takes
 * its tint from the theme colour named by borderColorName and so follows the border's colour.
 */
function SearchIcon({ borderColorName }: { borderColorName: ColorName }) {
  const { CLRS, LAYOUT } = useTheme();
  const size = 1.5 * LAYOUT.GUTTER;
  return <RemoteImage {...SEARCH_IMG} width={size} height={size} tintColor={CLRS[borderColorName]} />;
}
