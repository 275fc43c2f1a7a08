export type StoreReview = {
  available(): Promise<boolean>;
  /** The store's own prompt; whether it is shown, and what was said, stays the store's secret. */
  ask(): Promise<void>;
};
