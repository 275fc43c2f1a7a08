// What the row about the store runs in its page.
export { createStore } from '../src/store/createStore.ts';
export { itemEntry } from '../src/store/requests/reducer.ts';
export { ACTIONS } from '../src/store/resources/students.ts';
