/** Every call may come before the file is loaded, and none fails: without its file a sound is silent. */
export type Sound = {
  /** From the start when it has ended or was stopped, else from where it was paused. Nothing while the app is in the background. */
  play(): void;
  pause(): void;
  stop(): void;
  /** Frees the player; the sound is over for good. */
  release(): void;
};

export type Sounds = {
  /** Loads a sound file that ships with the app (`import tap from './tap.mp3'`). */
  load(file: number, options?: { loop?: boolean; volume?: number }): Sound;
  /** Sounds mix with other apps' music, and an iPhone's silent switch silences them. A film there undoes it whenever it starts or stops. */
  tune(): void;
};
