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

export type KeyboardEvents = {
  /** Before the keyboard moves on iOS, after it has moved on Android. `screenY` is the keyboard's top edge. */
  subscribe(listeners: {
    onShow?: (keyboard: { height: number; screenY: number }) => void;
    onHide?: () => void;
  }): Unsubscribe;
  dismiss(): void;
};
