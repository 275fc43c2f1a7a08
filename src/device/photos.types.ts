export type Photo = { uri: string; name: string; type: string; width: number; height: number };

export type PhotoAnswer = { kind: 'photo'; photo: Photo } | { kind: 'cancelled' } | { kind: 'failed'; message: string };

export type Photos = {
  pick(options: {
    from: 'camera' | 'gallery';
    crop?: { width: number; height: number; round?: boolean };
  }): Promise<PhotoAnswer>;
  /** The part of a multipart form that carries the photo. */
  part(photo: Photo): Promise<Blob>;
};
