/*
 * Shows the text types of the theme, what Text can do with colour, place and length, and AppBar in
 * its light, dark and empty forms.
 */
import type { TextTypeName } from '../../../theme/textTypes';
import { useTheme } from '../../../theme/useTheme';
import { AppBar } from '../../AppBar';
import { FlexView } from '../../FlexView';
import { Text } from '../../Text';
import { TextButton } from '../../TextButton';
import type { Story } from '../story';

const nothing = () => {};

/**
 * One line for each key of TXT, with the key as testID so that a test can find it. The sample
 * mixes digits, signs and accented letters, which shows whether a font has them all.
 */
const Types = () =>
  (Object.keys(useTheme().TXT) as TextTypeName[]).map((type) => (
    <Text key={type} renderAs={type} testID={type}>
      {type}: 3 × ₹499 = ₹1,497 für Żółć
    </Text>
  ));

/**
 * AppBar receives this as a component, not as an element, and the theme prop lets the label
 * contrast with the bar: BLACK on light, WHITE on dark.
 */
const Help = ({ theme }: { theme: 'light' | 'dark' }) => (
  <TextButton label="Help" color={theme === 'light' ? 'BLACK' : 'WHITE'} onPress={nothing} />
);

export const stories: Story[] = [
  { name: 'Text types', Example: Types },
  {
    name: 'Text colours, places and cuts',
    Example: () => (
      <>
        <Text renderAs="body1" color="GREEN_5" align="center">
          Green, in the middle
        </Text>
        <Text renderAs="body1" opacity={0.5} align="right">
          Half there, at the right
        </Text>
        <Text renderAs="h4" numberOfLines={1}>
          A name that is far too long for the single line that it was given on this screen
        </Text>
      </>
    ),
  },
  {
    name: 'AppBar, light',
    Example: () => <AppBar title="Class balance" onBackPress={nothing} rightComponent={Help} />,
  },
  {
    name: 'AppBar, dark, with a long title',
    Example: () => (
      <FlexView background="BLACK">
        <AppBar
          theme="dark"
          title="Rescheduling requests of Annabella Konstantinopoulou"
          onBackPress={nothing}
          rightComponent={Help}
        />
      </FlexView>
    ),
  },
  { name: 'AppBar, empty', Example: () => <AppBar backButton={false} /> },
];
