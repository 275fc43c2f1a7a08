import type { AppStore } from '../store/createStore';
import { askedAhead } from '../store/requests/ahead';
import { itemEntry } from '../store/requests/reducer';
import { resources } from '../store/resources';
import { WITH_PRODUCTS } from '../store/resources/students';
import { HOME_PAGE } from '../store/resources/trelDetails';
import { findActiveStudent } from '../utils/students';

/** The learn tab of a child without classes is long: it is drawn behind the splash if its records are there by then. */
export function askForHome({ getState, dispatch }: AppStore) {
  const { loggedIn, students, activeProfileId } = getState().auth;
  const child = findActiveStudent(students, activeProfileId);
  if (!loggedIn || !child || child.enrolled_in_intel) return;
  askedAhead.add('trelDetails', itemEntry(child.id, HOME_PAGE));
  dispatch(resources.trelDetails.get(child.id, HOME_PAGE));
  askedAhead.add('students', itemEntry(child.id, WITH_PRODUCTS));
  dispatch(resources.students.get(child.id, WITH_PRODUCTS));
}
