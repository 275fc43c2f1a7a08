import type { ComponentType } from 'react';
import { Container } from './Container';
import { SafeContainer, type SafeContainerProps } from './SafeContainer';

/** Puts a whole screen into the centred column, clear of the phone's edges when asked. */
export function withContentContainer<Props extends object>(
  Screen: ComponentType<Props>,
  safe = false,
  safeProps?: SafeContainerProps,
) {
  return function WithContentContainer(props: Props) {
    const screen = <Screen {...props} />;
    return safe ? <SafeContainer {...safeProps}>{screen}</SafeContainer> : <Container inherit>{screen}</Container>;
  };
}
