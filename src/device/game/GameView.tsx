/*
 * Picks the component by the first event and keeps that choice in state, so later events reach the
 * same mounted game instead of swapping it.
 */
import { useState } from 'react';
import { Game } from './Game';
import { Review } from './Review';
import { TablesGame } from './tables/TablesGame';
import type { GameProps } from './types';

/** The game that was asked for first. */
export function GameView(props: GameProps) {
  const { events } = props;
  const [game] = useState(() => (events.name === 'loadEvent' ? events.game : ''));
  if (game === 'table') return <TablesGame {...props} />;
  return game === 'review' ? <Review {...props} /> : <Game {...props} />;
}
