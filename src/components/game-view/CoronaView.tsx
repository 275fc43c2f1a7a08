/*
 * Hosts the game view and carries events in both directions. What the app sends through the ref
 * replaces the one event held in state, which goes down to `TOVGame` as a prop. What the game
 * sends goes through `hear`, which parses the payload, deals with errors and failed downloads
 * itself and hands the rest to `onReceiveEvent`. A failed download raises a flag that shows a
 * cross and subscribes to the back key; both then report GAME_OVER to the parent.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackDebug } from '../../analytics';
import { backKey } from '../../device/backKey';
import { crashReports } from '../../device/crashReports';
import type { GameEvent } from '../../device/game/types';
import { useInsets } from '../../device/insets';
import { platform } from '../../device/platform';
import { StatusBar } from '../../device/StatusBar';
import { TOVGame } from '../../device/TOVGame';
import { SYSTEM_ICON_CROSS_IMG } from '../../img';
import { IconButton } from '../IconButton';

type Payload = Record<string, unknown>;
type Sent = { name: 'closeEvent' | 'errorEvent' | 'changeGameEvent'; payload?: object; timestamp?: string };
export type CoronaViewHandle = { sendEvent: (event: Sent) => void };

type Props = {
  game: string;
  /** Read once. */
  params: object;
  onReceiveEvent: (event: { type: string; payload?: Payload }) => void;
  ref?: Ref<CoronaViewHandle>;
};

/**
 * Empty text, a JSON `null` and text that does not parse all come out as undefined, so a bad
 * payload never throws inside the event handler.
 */
function read(type: string, payload: string): Payload | undefined {
  if (!payload) return undefined;
  try {
    return JSON.parse(payload) ?? undefined;
  } catch {
    trackDebug('Game event unreadable', { type });
    return undefined;
  }
}

/** The game view, and what app and game tell each other. */
export function CoronaView({ game, params, onReceiveEvent, ref }: Props) {
  const { top, bottom } = useInsets();
  // The initialiser runs on the first render only, so later changes of `game` or the insets do not
  // reach the game. `insets` is spread last and wins over a key of that name in `params`.
  const [events, setEvents] = useState<GameEvent>(() => ({
    name: 'loadEvent',
    loaderAnimation: true,
    game,
    params: JSON.stringify({ ...params, insets: { top, right: 0, bottom, left: 0 } }),
  }));
  const [isLost, setLost] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      // The payload crosses as text, and a missing one goes out as `{}`. `timestamp` is left out
      // altogether when it is not given.
      sendEvent: ({ name, payload, timestamp }) =>
        setEvents({ name, payload: JSON.stringify(payload ?? {}), ...(timestamp && { timestamp }) }),
    }),
    [],
  );

  const hear = ({ type, payload: written }: { type: string; payload: string }) => {
    const payload = read(type, written);
    if (type === 'UNHANDLED_ERROR') {
      // The fallback to an empty object keeps the destructuring from throwing when there is no
      // payload; the next line then drops reports that carry no error.
      const { errorMessage, stackTrace } = (payload?.error ?? {}) as { errorMessage?: string; stackTrace?: unknown };
      if (!payload?.error) return;
      crashReports.note('luaerrors', String(errorMessage), { stackTrace }, 'fatal');
      crashReports.error(new Error(String(errorMessage)));
    } else if (type === 'DOWNLOAD_FAILED') {
      trackDebug('Corona download error', payload ?? {});
      setLost(true);
    } else onReceiveEvent({ type, payload });
  };

  // Without its files the game shows nothing, not even a way out.
  const leave = useEffectEvent(() => {
    onReceiveEvent({ type: 'GAME_OVER' });
    return true;
  });
  // Subscribes only once the files are lost, and what `subscribe` returns serves as the effect's
  // cleanup. `leave` is an effect event, so it calls the latest `onReceiveEvent` without a new
  // subscription on each render.
  useEffect(() => {
    if (isLost) return backKey.subscribe(() => leave());
  }, [isLost]);
  return (
    <View style={StyleSheet.absoluteFill}>
      {platform.os() === 'ios' && <StatusBar content="light" hidden />}
      <TOVGame events={events} onReceiveEvent={hear} onReady={ready} />
      {isLost && (
        <View style={[styles.cross, { top: top + 8 }]}>
          <IconButton
            icon={SYSTEM_ICON_CROSS_IMG}
            renderAs="secondary"
            label="Game close"
            aria-label="Leave the game"
            onPress={() => onReceiveEvent({ type: 'GAME_OVER' })}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Stands outside the component so that the view gets the same function on each render.
 */
const ready = () => {};

const styles = StyleSheet.create({ cross: { position: 'absolute', left: 16 } });
