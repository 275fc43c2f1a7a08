/** The game view; it fills its parent. */
export { Game as TOVGame } from './game/Game';
