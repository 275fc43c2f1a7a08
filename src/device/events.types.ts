export type Unsubscribe = () => void;

export type AppState = {
  current(): 'active' | 'background';
  subscribe(listener: (state: 'active' | 'background') => void): Unsubscribe;
};

/** Android's back key. The last listener is asked first; one that returns true ends the round. */
export type BackKey = {
  subscribe(listener: () => boolean): Unsubscribe;
  /** Leaves the app, as the key does when nobody handles it. */
  exit(): void;
};

/** `screenY` is the keyboard's top edge, `duration` the time it takes to move, in ms, where that is known. */
export type KeyboardPlace = { height: number; screenY: number; duration?: number };

export type KeyboardListeners = {
  onShow?: (keyboard: KeyboardPlace) => void;
  onHide?: (move: { duration?: number }) => void;
};

export type KeyboardEvents = {
  /**
   * Before the keyboard moves on iOS, after it has moved on Android; at once if it is up already, as when one form
   * follows another.
   */
  subscribe(listeners: KeyboardListeners): Unsubscribe;
  dismiss(): void;
};
