import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, Suspense } from 'react';
import { Inert } from '../device/Inert';

/** Around every screen: a covered one stays to be seen and does nothing; code that is still on its way shows nothing. */
export function ScreenFrame({ children }: PropsWithChildren) {
  const focused = useIsFocused();
  return (
    <Inert inert={!focused}>
      <Suspense fallback={null}>{children}</Suspense>
    </Inert>
  );
}
