import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, Suspense, useDeferredValue } from 'react';
import { Boundary } from '../components/boundary/Boundary';
import { Inert } from '../device/Inert';
import { Seen } from '../hooks/useIsSeen';
import { BrokenScreen } from './BrokenScreen';

/** For every stack: in a browser a card would grow with its content, and nothing on it would scroll. */
export const CARD_STYLE = { flex: 1, minHeight: 0 } as const;

function ScreenFrame({ children }: PropsWithChildren) {
  const focused = useIsFocused();
  // The new screen first: to lay a long one to rest takes longer than to draw a short one.
  const isCovered = useDeferredValue(!focused);
  return (
    <Inert inert={isCovered && !focused}>
      <Seen value={focused}>
        <Boundary renderFailure={(retry) => <BrokenScreen onRefresh={retry} />}>
          <Suspense fallback={null}>{children}</Suspense>
        </Boundary>
      </Seen>
    </Inert>
  );
}

/**
 * Around every screen: a covered one stays to be seen and does nothing; code that is still on its way shows nothing; one
 * that breaks costs itself alone.
 * A navigator calls its `screenLayout` as a plain function, so hooks have to be one step further in.
 */
export const inFrame = ({ children }: PropsWithChildren) => <ScreenFrame>{children}</ScreenFrame>;
