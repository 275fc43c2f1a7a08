import type { Unsubscribe } from './events.types';

export type PushToken = {
  /** Android: asks for the token. */
  get(): Promise<string>;
  /** iOS: the token comes when the system has it. */
  subscribe(listener: (token: string) => void): Unsubscribe;
  /** Asks the person whether messages may be shown. The system does so once, however often it is told to. */
  askToShow(): void;
};

export type Pushes = {
  /** A push that comes while the app is in sight is shown, unless the person sees already what its link leads to. */
  showUnless(isSeen: (link: string) => boolean): void;
};

export type Updates = {
  /** Android: the store's own update of the app. */
  checkApp(): void;
  /** The script updater: looks for a newer script now and takes it at the next start. */
  checkScript(deploymentKey: string): Promise<void>;
};
