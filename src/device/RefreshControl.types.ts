import type { ReactElement } from 'react';

/** Pull to refresh, as the `refreshControl` of a scroll view or a list. */
export type RefreshControlProps = {
  /** Whether the system's own sign turns. */
  refreshing: boolean;
  onRefresh?: () => void;
  /** The scroll view, which puts itself here. */
  children?: ReactElement;
};
