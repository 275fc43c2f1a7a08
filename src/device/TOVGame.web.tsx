import { asked } from './browser/address';
import { GamePanel } from './browser/GamePanel';
import { GameView } from './game/GameView';

/** `?game=buttons` shows the events in place of the game. */
export const TOVGame = asked('game') === 'buttons' ? GamePanel : GameView;
