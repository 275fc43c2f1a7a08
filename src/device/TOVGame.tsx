/** The game view; it fills its parent. */
export { GameView as TOVGame } from './game/GameView';
