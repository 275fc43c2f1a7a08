import { RefreshControl } from '../../../device/RefreshControl';

/** The system's own sign never turns: the dots at the top stand in for it. */
export const pullToRefresh = (refresh: (() => void) | false) =>
  refresh ? <RefreshControl refreshing={false} onRefresh={refresh} /> : undefined;
