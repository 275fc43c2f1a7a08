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

type Params = Record<string, unknown>;
type Loaded = { game: string; insets: Insets; params: Params; error: string };

/** What the app has loaded the game with. */
export function loaded(event: GameEvent): Loaded {
  const none = { top: 0, right: 0, bottom: 0, left: 0 };
  if (event.name !== 'loadEvent') return { game: '', insets: none, params: {}, error: 'Nothing was loaded' };
  const { game } = event;
  try {
    const { insets = none, ...params } = JSON.parse(event.params);
    return { game, insets, params, error: '' };
  } catch (error) {
    return { game, insets: none, params: {}, error: (error as Error).message };
  }
}

export const tellerOf = (onReceiveEvent: GameProps['onReceiveEvent']) => (type: string, payload?: object) =>
  onReceiveEvent({ type, payload: payload ? JSON.stringify(payload) : '' });
