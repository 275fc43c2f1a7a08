import type { Entries } from './entries';

export type RequestError = { message: string };

/** What the store knows about one read or one write. */
export type ResourceRecord<T = unknown> = {
  /** The body of the last successful answer. */
  readonly data?: T;
  readonly isProcessing: boolean;
  readonly isProcessed: boolean;
  readonly isProcessingFailed: boolean;
  readonly isLoading: boolean;
  readonly isLoaded: boolean;
  readonly isLoadingFailed: boolean;
  /** Marked since its last request started: read it again when a screen that shows it gains focus. */
  readonly isStale: boolean;
  /** The last answer's status, or -1 when there was none. */
  readonly __CODE__?: number;
  readonly error?: RequestError;
};

/** Items by id, then by query; lists by params; writes by request id. */
export type ResourceState<Item = unknown, List = unknown, Posted = unknown, Patched = unknown> = {
  readonly items: Entries<ReadonlyMap<string, ResourceRecord<Item>>>;
  readonly lists: Entries<ResourceRecord<List>>;
  readonly writes: Entries<ResourceRecord<Posted | Patched>>;
};
