/** Texts by key that outlive a restart. Every call may reject. */
export type TextStore = {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};
