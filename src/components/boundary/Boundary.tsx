import { Component, type PropsWithChildren, type ReactNode, useState } from 'react';
import { crashReports } from '../../device/crashReports';
import { useAppDispatch } from '../../store/hooks';
import { forget, ReadHere } from '../../store/requests/readHere';

type Props = PropsWithChildren<{
  /** Stands in for what broke; without it, that is left out. */
  renderFailure?: (retry: () => void) => ReactNode;
}>;

/**
 * What breaks within costs no more than itself. It is drawn again when it is handed something new, or on `retry`, which
 * forgets the records that were read within: one of them may be the reason.
 */
export function Boundary({ renderFailure, children }: Props) {
  const dispatch = useAppDispatch();
  const [reads] = useState(() => new Map());
  const forgetReads = () => {
    for (const read of reads.values()) dispatch(forget(read));
    reads.clear();
  };
  return (
    <ReadHere value={reads}>
      <Net renderFailure={renderFailure} onRetry={forgetReads}>
        {children}
      </Net>
    </ReadHere>
  );
}

type State = { hasFailed: boolean; tried?: ReactNode };

/** React tells of what broke to classes only. */
class Net extends Component<Props & { onRetry: () => void }, State> {
  state: State = { hasFailed: false };
  reported = '';

  static getDerivedStateFromProps = ({ children }: Props, { tried }: State) =>
    children === tried ? null : { hasFailed: false, tried: children };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    // The same once more, after each "Retry", tells nothing new.
    if (this.reported === String(error)) return;
    this.reported = String(error);
    crashReports.error(error);
  }

  retry = () => {
    this.props.onRetry();
    this.setState({ hasFailed: false });
  };

  render() {
    const { renderFailure, children } = this.props;
    return this.state.hasFailed ? renderFailure?.(this.retry) : children;
  }
}
