export type Photo = {
  uri: string;
  /** The end of its path. */
  name: string;
  /** What the gallery calls it, if it tells. */
  fileName?: string;
  type: string;
  width: number;
  height: number;
  /** In bytes. */
  size: number;
  /** Only when asked for. */
  base64?: string;
};

export type PhotoAnswer = { kind: 'photo'; photo: Photo } | { kind: 'cancelled' } | { kind: 'failed'; message: string };

export type PhotoOptions = {
  from: 'camera' | 'gallery';
  crop?: { width: number; height: number; round?: boolean };
  /** Compression of the picture, from 0 to 1. */
  quality?: number;
  base64?: boolean;
};

export type Photos = {
  /** A refused permission fails with a message that holds the word "permission". */
  pick(options: PhotoOptions): Promise<PhotoAnswer>;
  /** The part of a multipart form that carries the photo. */
  part(photo: Pick<Photo, 'uri' | 'name' | 'type'>): Promise<Blob>;
  /** Deletes the picker's copy of a photo that nobody needs any more; the one in the gallery stays. */
  forget(photo: Pick<Photo, 'uri'>): void;
  /** Deletes all copies but these. */
  forgetAllBut(uris: string[]): void;
};
