/*
 * A list of buttons stands where the game would be: a press hands one prepared event to
 * `onReceiveEvent`, and the `events` that come in the other way are printed as JSON.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { GameButton } from '../game/parts';
import type { GameProps } from '../game/types';

const TABLES = {
  table_of: 7,
  limit: 10,
  totalAttempted: 20,
  incorrects: [{ q: '7x8', a: 54 }],
  modes: [{ mode: 'F' }, { mode: 'D' }],
};

/**
 * Without a third entry the label is also the event's type. The last two need one: both send
 * GAME_FINISHED, with an empty and a cut-off payload, while their labels must differ because they
 * serve as React keys.
 */
const EVENTS: [label: string, payload: string, type?: string][] = [
  ['GAME_FINISHED', JSON.stringify({ responses: TABLES })],
  ['GAME_OVER', ''],
  ['NUM_DOJO_TASK_ABORTED', '{"gameName":"panel"}'],
  ['TABLE_GAME_STARTED', '{"tableOf":7,"length":10,"forwardMode":true,"reverseMode":false,"dodgeMode":true}'],
  ['TABLE_GAME_ABORTED', '{"tableOf":7}'],
  ['TABLE_GAME_PLAY_AGAIN', ''],
  ['UNHANDLED_ERROR', '{"error":{"errorMessage":"attempt to index nil","stackTrace":"main.lua:1"}}'],
  ['DOWNLOAD_FAILED', '{"file":"game.zip"}'],
  ['GAME_FINISHED without payload', '', 'GAME_FINISHED'],
  ['payload that is not JSON', '{"responses":', 'GAME_FINISHED'],
];

/** Sends only what is pressed, and shows what it heard last. */
export const GamePanel = ({ events, onReceiveEvent }: GameProps) => (
  <ScrollView contentContainerStyle={styles.panel} style={styles.fill}>
    {EVENTS.map(([label, payload, type = label]) => (
      <GameButton key={label} label={label} onPress={() => onReceiveEvent({ type, payload })} />
    ))}
    <Text testID="heard">{JSON.stringify(events)}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: '#FFFFFF' },
  panel: { gap: 8, padding: 24 },
});
