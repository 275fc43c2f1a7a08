import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, Suspense } from 'react';
import { Inert } from '../device/Inert';
import { Seen } from '../hooks/useIsSeen';

/** For every stack: in a browser a card would grow with its content, and nothing on it would scroll. */
export const CARD_STYLE = { flex: 1, minHeight: 0 } as const;

function ScreenFrame({ children }: PropsWithChildren) {
  const focused = useIsFocused();
  return (
    <Inert inert={!focused}>
      <Seen value={focused}>
        <Suspense fallback={null}>{children}</Suspense>
      </Seen>
    </Inert>
  );
}

/**
 * Around every screen: a covered one stays to be seen and does nothing; code that is still on its way shows nothing.
 * A navigator calls its `screenLayout` as a plain function, so hooks have to be one step further in.
 */
export const inFrame = ({ children }: PropsWithChildren) => <ScreenFrame>{children}</ScreenFrame>;
