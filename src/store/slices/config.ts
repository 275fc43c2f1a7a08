/*
 * Holds whether the streak card and the bottom bar are shown. Both start visible and change
 * independently, each through its own action. The two action creators pass on an optional payload,
 * from which `toggled` works out the next value for the reducer.
 */
import type { UnknownAction } from 'redux';

export const ACTIONS = {
  TOGGLE_PLAY_SCREEN_STREAK_VISIBILITY: 'TOGGLE_PLAY_SCREEN_STREAK_VISIBILITY',
  TOGGLE_BOTTOM_BAR_VISIBILITY: 'TOGGLE_BOTTOM_BAR_VISIBILITY',
} as const;

type Visibility = { visible?: boolean };

/** Without a payload the streak card of the play tab changes from shown to hidden or back. */
export const togglePlayScreenStreakVisibility = (payload?: Visibility) => ({
  type: ACTIONS.TOGGLE_PLAY_SCREEN_STREAK_VISIBILITY,
  payload,
});

export const toggleBottomBarVisiblity = (payload?: Visibility) => ({
  type: ACTIONS.TOGGLE_BOTTOM_BAR_VISIBILITY,
  payload,
});

export type ConfigState = { playScreenStreakVisibile: boolean; bottomBarVisible: boolean };

export const initialState: ConfigState = { playScreenStreakVisibile: true, bottomBarVisible: true };

/**
 * A boolean `visible` is taken as it is, so sending it twice is harmless. Without one the value
 * flips: from true, no payload or `{}` gives false, but `{ visible: true }` stays true.
 */
const toggled = (shown: boolean, payload?: Visibility) =>
  typeof payload?.visible === 'boolean' ? payload.visible : !shown;

type ConfigAction = ReturnType<typeof togglePlayScreenStreakVisibility | typeof toggleBottomBarVisiblity>;

export function configReducer(state = initialState, action: UnknownAction): ConfigState {
  const { type, payload } = action as ConfigAction;
  switch (type) {
    case ACTIONS.TOGGLE_PLAY_SCREEN_STREAK_VISIBILITY:
      return { ...state, playScreenStreakVisibile: toggled(state.playScreenStreakVisibile, payload) };
    case ACTIONS.TOGGLE_BOTTOM_BAR_VISIBILITY:
      return { ...state, bottomBarVisible: toggled(state.bottomBarVisible, payload) };
    default:
      return state;
  }
}
