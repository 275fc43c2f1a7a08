/*
 * Plays an animation in the browser with a player that is imported only once a component mounts.
 * Commands from `ref` go through `say`, which holds them back until `begin` has the player. A new
 * `source` or `resizeMode` destroys the player and makes another, while loop, speed and progress
 * are passed on to the present one.
 */
import { type ComponentRef, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { LottiePlayer } from './browser/lottiePlayer';
import type { LottieProps } from './Lottie.types';

const fetchPlayer = () => import('./browser/lottiePlayer');

export function Lottie(props: LottieProps) {
  const { source, style, resizeMode = 'contain', loop = true, speed = 1, progress, ref } = props;
  const box = useRef<ComponentRef<typeof View>>(null);
  const player = useRef<LottiePlayer>(null);
  /** The last wish from before the player was there. */
  const wish = useRef<(player: LottiePlayer) => void>(null);

  // Only one wish is held: `pause` straight after `play` replaces it.
  const say = (command: (player: LottiePlayer) => void) => {
    if (player.current) command(player.current);
    else wish.current = command;
  };
  useImperativeHandle(ref, () => ({
    play: (from, to) => say((it) => it.play(from, to)),
    pause: () => say((it) => it.pause()),
    resume: () => say((it) => it.resume()),
    reset: () => say((it) => it.reset()),
  }));

  const finished = useEffectEvent(() => props.onFinish?.());
  // A driven animation ignores wishes, and a wish goes before `autoPlay`, so an early `pause`
  // isn't overridden.
  const begin = useEffectEvent((made: LottiePlayer) => {
    player.current = made;
    made.set({ loop, speed });
    if (progress) made.show(progress.value);
    else if (wish.current) wish.current(made);
    else if (props.autoPlay) made.play();
    wish.current = null;
  });

  useEffect(() => {
    let gone = false;
    fetchPlayer().then(
      ({ lottiePlayer }) => {
        // The import may finish after unmounting or after a newer `source`; a player made then
        // would never be destroyed.
        if (gone || !box.current) return;
        const element = box.current as unknown as HTMLElement;
        begin(lottiePlayer(element, source, resizeMode, () => finished()));
      },
      () => {},
    );
    return () => {
      gone = true;
      player.current?.destroy();
      player.current = null;
    };
  }, [source, resizeMode]);

  // Does nothing before the player is there, as `begin` sets both then.
  useEffect(() => player.current?.set({ loop, speed }), [loop, speed]);
  useEffect(() => {
    if (!progress) return;
    const id = nextListener();
    progress.addListener(id, (value) => player.current?.show(value));
    return () => progress.removeListener(id);
  }, [progress]);

  return <View ref={box} style={[{ overflow: 'hidden' }, style]} />;
}

/** Reanimated wants a number of our own for each listener, apart from those it hands out itself. */
let listeners = 1_000_000;
const nextListener = () => ++listeners;
