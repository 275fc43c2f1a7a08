import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, Suspense } from 'react';
import { Inert } from '../device/Inert';

function ScreenFrame({ children }: PropsWithChildren) {
  const focused = useIsFocused();
  return (
    <Inert inert={!focused}>
      <Suspense fallback={null}>{children}</Suspense>
    </Inert>
  );
}

/**
 * Around every screen: a covered one stays to be seen and does nothing; code that is still on its way shows nothing.
 * A navigator calls its `screenLayout` as a plain function, so hooks have to be one step further in.
 */
export const inFrame = ({ children }: PropsWithChildren) => <ScreenFrame>{children}</ScreenFrame>;
