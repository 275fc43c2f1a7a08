/** What the app tells the game: the last event holds, and a changed one is news. */
export type GameEvent =
  | { name: 'loadEvent'; game: string; params: string; loaderAnimation: true }
  | { name: 'closeEvent' | 'errorEvent' | 'changeGameEvent'; payload: string; timestamp?: string };

export type GameProps = {
  events: GameEvent;
  /** `payload` is JSON, or empty. */
  onReceiveEvent: (event: { type: string; payload: string }) => void;
  onReady: () => void;
};

export type Insets = { top: number; right: number; bottom: number; left: number };
