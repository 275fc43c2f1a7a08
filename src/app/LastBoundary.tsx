import { Component, type PropsWithChildren } from 'react';

/**
 * What breaks outside of every other boundary ends the app. React Native would end it at once, and nobody would hear why;
 * what a timer throws is reported first.
 */
export class LastBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    setTimeout(() => {
      throw error;
    });
  }

  render = () => (this.state.hasFailed ? null : this.props.children);
}
