import { Text as PlatformText, type TextProps } from 'react-native';

/** As in the rest of the app, the phone's font size doesn't enlarge it: tiles and answers have no more room. */
export const Text = (props: TextProps) => <PlatformText allowFontScaling={false} {...props} />;
