import { asked } from './browser/address';
import { GamePanel } from './browser/GamePanel';
import { Game } from './game/Game';

/** `?game=buttons` shows the events in place of the game. */
export const TOVGame = asked('game') === 'buttons' ? GamePanel : Game;
