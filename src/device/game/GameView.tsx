import { useState } from 'react';
import { Game } from './Game';
import { Review } from './Review';
import type { GameProps } from './types';

/** The game that was asked for first. */
export function GameView(props: GameProps) {
  const { events } = props;
  const [isReview] = useState(() => events.name === 'loadEvent' && events.game === 'review');
  return isReview ? <Review {...props} /> : <Game {...props} />;
}
