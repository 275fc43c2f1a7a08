/** Photos that wait to be sent. Pickers and browsers hand out addresses that soon end. */
export type KeptPhotos = {
  /** Moves a picked photo to where nobody cleans up, and gives the name that it has there. */
  keep(uri: string): Promise<string>;
  /** Where it is now: the folder may move with an update. Undefined when it is gone. */
  find(name: string): Promise<string | undefined>;
  forget(name: string): Promise<void>;
};
