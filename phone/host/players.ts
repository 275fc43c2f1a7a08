import type { makeClient } from './client.ts';
import type { OS } from './nodes.ts';
import type { Any, Realm } from './realm.ts';
import type { Time } from './time.ts';

// The native halves of expo-video and expo-audio, without picture and sound.

const CLASSES = `(SharedObject, host) => {
  const shared = (isFilm) => class extends SharedObject {
    constructor(source) { super(); host.load(this, source, isFilm); }
    get playing() { return host.plays(this); }
    get status() { return host.statusOf(this); }
    play() { host.want(this, true); }
    pause() { host.want(this, false); }
    async seekTo() {}
    replace(source) { host.load(this, source, isFilm); }
    async replaceAsync(source) { this.replace(source); }
    release() { host.release(this); }
  };
  return { VideoPlayer: shared(true), AudioPlayer: shared(false) };
}`;

type Status = 'loading' | 'readyToPlay' | 'error';
type Player = { name: string; isFilm: boolean; status: Status; isWanted: boolean; wasPlaying: boolean };
type Parts = { os: OS; realm: Realm; time: Time; send: ReturnType<typeof makeClient>; SharedObject: unknown };

export function makePlayers({ os, realm, time, send, SharedObject }: Parts) {
  const players = new Map<Any, Player>();
  /** How the app's sound gets on with the phone's silent switch and with other apps' sound, before anybody asks. */
  let sound = { heedsSwitch: os === 'ios', mixes: false };
  const plays = ({ status, isWanted }: Player) => isWanted && status === 'readyToPlay';

  function change(object: Any, part: Partial<Player>) {
    const player = players.get(object);
    if (!player) return;
    const before = { ...player };
    Object.assign(player, part);
    if (!player.isFilm) return;
    const tell = (event: string, payload: object) => time.plan(() => object.emit(event, realm.own(payload)));
    if (player.status !== before.status) tell('statusChange', { status: player.status, oldStatus: before.status });
    if (plays(player) === plays(before)) return;
    tell('playingChange', { isPlaying: plays(player), oldIsPlaying: plays(before) });
    // See AudioSessionPolicy.swift: also the silent ones.
    if (os === 'ios') sound = { heedsSwitch: false, mixes: true };
  }
  async function load(object: Any, { uri }: { uri: string }, isFilm: boolean) {
    const name = uri.split('/').at(-1) ?? '';
    const { isWanted = false } = players.get(object) ?? {};
    if (!players.has(object)) players.set(object, { name, isFilm, status: 'loading', isWanted, wasPlaying: false });
    change(object, { name, status: isFilm ? 'loading' : 'readyToPlay' });
    if (!isFilm) return;
    const answer = await send(uri, {}).catch(() => undefined);
    // An iPhone's player gives up with its film; Android's goes on once there is one.
    if (answer?.answer.ok) change(object, { status: 'readyToPlay' });
    else change(object, { status: 'error', ...(os === 'ios' && { isWanted: false }) });
  }
  const host = {
    load,
    plays: (object: Any) => Boolean(players.get(object) && plays(players.get(object) as Player)),
    statusOf: (object: Any) => players.get(object)?.status,
    want: (object: Any, isWanted: boolean) => change(object, { isWanted, wasPlaying: false }),
    release: (object: Any) => void players.delete(object),
  };
  return {
    classes: realm.evaluate(CLASSES)(SharedObject, host) as Record<'VideoPlayer' | 'AudioPlayer', Any>,
    async setAudioModeAsync({ playsInSilentMode = os === 'android', interruptionMode = 'mixWithOthers' }: Any) {
      sound = { heedsSwitch: !playsInSilentMode, mixes: interruptionMode === 'mixWithOthers' };
    },
    /** The app leaves, or comes back: sounds go on by themselves, films don't. */
    turn(isSeen: boolean) {
      for (const [object, player] of players)
        if (isSeen) change(object, { isWanted: player.isWanted || (player.wasPlaying && !player.isFilm) });
        else if (plays(player)) change(object, { isWanted: false, wasPlaying: true });
    },
    /** What plays at this moment, and how the app's sound is tuned. */
    playing: () => ({ names: [...players.values()].filter(plays).map(({ name }) => name), ...sound }),
  };
}
