import { createContext, use } from 'react';
import { Pressable, type PressableProps } from 'react-native';

const InButton = createContext(false);

/** Within a button Android's screen reader would stop once more at what is `accessible`, and leave it out of the button's words. */
export const useOwnStop = () => !use(InButton);

export function PlatformPressable(props: PressableProps) {
  return (
    <InButton value>
      <Pressable {...props} />
    </InButton>
  );
}
