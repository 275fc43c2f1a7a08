/*
 * Runs navigation actions through a real stack router with keepUpgrade laid over it, and compares
 * the route names left on the stack, from bottom to top.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { keepUpgrade } from './keepUpgrade';

const routeNames = ['main-stack', 'logout', 'upgrade'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {}, routeKeyChanges: [] };
const original = StackRouter({});
const router = { ...original, ...keepUpgrade(original) };

type Action = Parameters<typeof router.getStateForAction>[1];

/** The stack from below to the top after these actions. */
function after(...actions: Action[]) {
  let state = router.getInitialState(options);
  for (const action of actions) {
    const next = router.getStateForAction(state, action, options);
    // The router answers null to an action it cannot handle; the stack then stays as it was.
    if (next) state = router.getRehydratedState(next, options);
  }
  return state.routes.map(({ name }) => name).join(' ');
}
/**
 * With pop, navigating to a route already on the stack goes back to it, so main-stack after logout
 * takes logout off.
 */
const open = (name: string) => CommonActions.navigate(name, undefined, { pop: true });

// None of these attempts carries a source, so each counts as coming from outside the card.
test('nothing takes the upgrade card away or covers it', () => {
  const card = [open('logout'), open('upgrade')];
  const attempts = [open('main-stack'), StackActions.push('logout'), StackActions.popToTop(), CommonActions.goBack()];
  for (const attempt of attempts) expect(after(...card, attempt)).toBe('main-stack logout upgrade');
});

test('everything else opens and closes as ever', () => {
  expect(after(open('logout'), open('main-stack'))).toBe('main-stack');
  expect(after(open('logout'), CommonActions.goBack(), open('upgrade'), open('upgrade'))).toBe('main-stack upgrade');
});
