/** Files below the caches folder. Paths are "folder/name"; the folder itself may move with an update. */
export type Files = {
  /** Makes the folder and keeps it out of backups. */
  createFolder(folder: string): Promise<void>;
  /** Fetches the address into the file and tells the answer's status. Rejects without an answer or without the folder ("ENOENT..."). */
  download(url: string, path: string): Promise<number>;
  read(path: string): Promise<string>;
  delete(path: string): Promise<void>;
};
