/** How far a web page is. */
export type PageState = {
  loading: boolean;
  /** The last load failed. */
  error: boolean;
  rocket: boolean;
  failure: boolean;
};

export const FIRST_LOAD: PageState = { loading: true, error: false, rocket: true, failure: false };

export type PageEvent = 'started' | 'loaded' | 'failed' | 'rocketGone';

/** On iOS a failure waits for the rocket's ending; elsewhere it takes the rocket's place at once. */
export function pageState(state: PageState, event: PageEvent, os: string): PageState {
  switch (event) {
    case 'started':
      return { ...state, loading: true };
    case 'loaded':
      return { ...state, loading: false, error: false, failure: false };
    case 'failed':
      return { ...state, loading: false, error: true, ...(os !== 'ios' && { rocket: false, failure: true }) };
    case 'rocketGone':
      return { ...state, loading: false, rocket: false, failure: state.failure || (os === 'ios' && state.error) };
  }
}
