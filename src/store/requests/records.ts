import { share } from './share';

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
  /** The last read was of what was known and out of date: that stays while there is no network, beside the `error`. */
  readonly isRenewed?: boolean;
  /** The last answer's status, or -1 when there was none. */
  readonly __CODE__?: number;
  /** Why the last request failed. */
  readonly error?: RequestError;
};

export type RequestError = { readonly message: string };

export type Success = { readonly value: unknown; readonly code: number };
/** Travels to analytics as it is: nothing but these two may stand in it. */
export type Failure = { readonly code: number; readonly error: RequestError };

const flags = (isProcessing: boolean, isProcessed: boolean, isProcessingFailed: boolean) => ({
  isProcessing,
  isProcessed,
  isProcessingFailed,
  isLoading: isProcessing,
  isLoaded: isProcessed,
  isLoadingFailed: isProcessingFailed,
});

export const EMPTY_RECORD: ResourceRecord<never> = { ...flags(false, false, false), isStale: false };

export const started = <T>(record: ResourceRecord<T> = EMPTY_RECORD): ResourceRecord<T> => ({
  ...record,
  ...flags(true, false, false),
  isRenewed: record.isProcessing ? record.isRenewed : record.isProcessed && (record.isStale || !!record.error),
  isStale: false,
  error: undefined,
});

export const succeeded = <T>(
  record: ResourceRecord<T> = EMPTY_RECORD,
  { value, code }: Success,
): ResourceRecord<T> => ({
  ...record,
  ...flags(false, true, false),
  data: share(record.data, value as T),
  __CODE__: code,
  error: undefined,
});

export const failed = <T>(record: ResourceRecord<T> = EMPTY_RECORD, { code, error }: Failure): ResourceRecord<T> =>
  code === -1 && record.isRenewed
    ? { ...record, ...flags(false, true, false), error }
    : { ...record, ...flags(false, false, true), __CODE__: code, error };
