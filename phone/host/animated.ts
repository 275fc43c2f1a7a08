/*
 * Keeps a graph of values by tag and works out from it how the connected views look. Scripts reach
 * it through `module`: they create nodes, connect them to views and start animations. Each frame
 * goes through `step` to `set`, which stores the value and calls `refresh`; `hear` lets a view's
 * event take the same way. Nothing is pushed along the graph: `refresh` starts at the views and
 * reads back to the values with `at`.
 */
import type { Props } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

// The native half of React Native's Animated: a graph of values that moves views by itself. Its C++ lies in
// ReactCommon/react/renderer/animated.

const FRAME = 1000 / 60;
const mix = (from: number, to: number, part: number) => from + (to - from) * part;

/** The value after so many milliseconds; none once it is at its end. */
type Drive = (time: number) => number | undefined;
type Interpolation = {
  inputRange: number[];
  outputRange: (number | string)[];
  extrapolateLeft: string;
  extrapolateRight: string;
};

/**
 * Finds the stretch of `inputRange` that holds the value, and goes as far along the same stretch
 * of `outputRange`. From [0, 100, 200] to [0, 1, 5], 150 is halfway through the second stretch and
 * gives 3. The inputs have to rise.
 */
function interpolate({ inputRange, outputRange, extrapolateLeft, extrapolateRight }: Interpolation, value: number) {
  const last = inputRange.length - 1;
  // A value below the range finds the first stretch; one above it finds none and takes the last.
  // So both can be extended from there.
  const edge = inputRange.findIndex((edge, at) => at > 0 && value <= edge);
  const i = edge < 1 ? last : edge;
  const [low = 0, high = 0] = [inputRange[i - 1], inputRange[i]];
  const isBefore = value < (inputRange[0] ?? 0);
  const isAfter = value > (inputRange[last] ?? 0);
  const how = isBefore ? extrapolateLeft : isAfter ? extrapolateRight : 'extend';
  if (how === 'identity') return value;
  // Two equal inputs make a jump: the later output counts, and nothing is divided by 0.
  let part = high === low ? 1 : (value - low) / (high - low);
  if (how === 'clamp') part = Math.min(1, Math.max(0, part));
  const [from = 0, to = 0] = [outputRange[i - 1], outputRange[i]];
  if (typeof from === 'number') return mix(from, Number(to), part);
  // "0deg" to "90deg": the numbers in a text move, the rest stays.
  const ends = String(to).match(/-?[\d.]+/g) ?? [];
  return from.replace(/-?[\d.]+/g, (number) => String(mix(Number(number), Number(ends.shift() ?? number), part)));
}

const DRIVERS: Record<string, (config: Any, from: number) => Drive> = {
  frames:
    ({ frames, toValue }, from) =>
    (time) => {
      const i = time / FRAME;
      // It ends at the last frame, so that there is always a next one to mix with: at 25 ms `i` is
      // 1.5, halfway between frames 1 and 2.
      if (i >= frames.length - 1) return undefined;
      return mix(from, toValue, mix(frames[Math.floor(i)], frames[Math.floor(i) + 1], i % 1));
    },
  // Works out the distance still to go, `left`, and takes it from the target. With stiffness 100,
  // mass 1 and damping 10, `ratio` is 0.5, so it swings past the target, and `pace` is 0.01 per
  // millisecond.
  spring(config, from) {
    const { stiffness, damping, mass, initialVelocity = 0, toValue, overshootClamping } = config;
    const ratio = damping / (2 * Math.sqrt(stiffness * mass));
    const pace = Math.sqrt(stiffness / mass) / 1000;
    // The distance left shrinks as the value moves on, hence the minus. Velocities come per second
    // and are used per millisecond.
    const [way, speed] = [toValue - from, -initialVelocity / 1000];
    // Too strong a damping counts as just right, as on phones.
    const left = (time: number) => {
      if (ratio >= 1) return Math.exp(-pace * time) * (way + (speed + pace * way) * time);
      const wave = pace * Math.sqrt(1 - ratio * ratio);
      const sine = ((speed + ratio * pace * way) / wave) * Math.sin(wave * time);
      return Math.exp(-ratio * pace * time) * (sine + way * Math.cos(wave * time));
    };
    return (time) => {
      const rest = left(time);
      // The way of the next millisecond, times 1000, is a speed per second. Being slow is not
      // enough to end: a swing is slow at its turning points, too.
      const isSlow = Math.abs(left(time + 1) - rest) * 1000 <= config.restSpeedThreshold;
      const isOver = overshootClamping && Math.sign(rest) !== Math.sign(way);
      return isOver || (isSlow && Math.abs(rest) <= config.restDisplacementThreshold) ? undefined : toValue - rest;
    };
  },
  decay:
    ({ velocity, deceleration }, from) =>
    (time) => {
      // The velocity is per millisecond. With 1 and a deceleration of 0.998, `pace` is about 0.37
      // after 500 ms, and the value has moved by about 316.
      const pace = Math.exp(-(1 - deceleration) * time);
      return Math.abs(velocity * pace) < 0.1 ? undefined : from + (velocity / (1 - deceleration)) * (1 - pace);
    },
};

type Parts = {
  time: Time;
  /** Changes what a view looks like; false if there is none with this tag yet. */
  move: (tag: number, props: Props) => boolean;
  later: (run: () => void) => void;
  emit: (event: string, payload: object) => void;
};

export function makeAnimated({ time, move, later, emit }: Parts) {
  const nodes = new Map<number, Any>();
  const views = new Map<number, { tag: number; text?: string }>();
  const running = new Map<number, { tag: number; job: number; ended?: (how: object) => void }>();
  const heard = new Set<number>();
  let events: { view: number; name: string; path: string[]; tag: number }[] = [];

  // Works a node out anew at each reading, down to the values it rests on. An unknown tag counts
  // as 0.
  const at = (tag: number): Any => {
    const node = nodes.get(tag);
    return node ? KINDS[node.type]?.(node) : 0;
  };
  const all = (of: (a: number, b: number) => number, tags: number[]) => tags.map(at).reduce(of);
  const each = (of: Record<string, number>) =>
    Object.fromEntries(Object.entries(of).map(([key, tag]) => [key, at(tag)]));
  const KINDS: Record<string, (node: Any) => Any> = {
    value: ({ value, offset }) => value + offset,
    addition: ({ input }) => all((a, b) => a + b, input),
    subtraction: ({ input }) => all((a, b) => a - b, input),
    multiplication: ({ input }) => all((a, b) => a * b, input),
    division: ({ input }) => all((a, b) => a / b, input),
    modulus: ({ input, modulus }) => ((at(input) % modulus) + modulus) % modulus,
    // Follows the changes of its input, not the input itself. Between 0 and 50, an input of 100
    // gives 50, then 130 still 50, then 110 gives 30. Reading it again without a change leaves it
    // as it is.
    diffclamp(node) {
      const value = at(node.input);
      node.now = Math.min(node.max, Math.max(node.min, (node.now ?? value) + value - (node.before ?? value)));
      node.before = value;
      return node.now;
    },
    interpolation: (node) => interpolate(node, at(node.parent)),
    // Alpha takes the top byte, which makes the number negative; `>>> 0` turns it back. Opaque red
    // is 4294901760, not -65536.
    color: ({ r, g, b, a }) => ((Math.round(at(a) * 255) << 24) | (at(r) << 16) | (at(g) << 8) | at(b)) >>> 0,
    transform: ({ transforms }) =>
      transforms.map(({ type, property, nodeTag, value }: Any) => ({
        [property]: type === 'animated' ? at(nodeTag) : value,
      })),
    object: ({ value }) => value,
    style: ({ style }) => each(style),
    props({ props: { style, ...props } }) {
      return { ...(style !== undefined && at(style)), ...each(props) };
    },
  };

  /** Brings every moved view up to date. */
  function refresh() {
    for (const [tag, view] of views) {
      const props = at(tag);
      const text = JSON.stringify(props);
      // Where the view isn't there yet, `text` stays as it was, so the next refresh tries again.
      if (view.text !== text && move(view.tag, props)) view.text = text;
    }
  }
  function set(tag: number, value: number) {
    const node = nodes.get(tag);
    if (!node) return;
    node.value = value;
    if (heard.has(tag)) emit('onAnimatedValueUpdate', { tag, value, offset: node.offset });
    refresh();
  }

  // A value has one animation at a time: an earlier one on the same tag ends first, as unfinished.
  // The starting value is read once, so each further round sets out from the same place. The first
  // step comes a frame later.
  function start(id: number, tag: number, config: Any, ended?: (how: object) => void) {
    const before = [...running].find(([, animation]) => animation.tag === tag);
    if (before) finish(before[0], false);
    const drive = (DRIVERS[config.type] ?? DRIVERS.frames)?.(config, nodes.get(tag)?.value ?? 0);
    let begin = time.now();
    let rounds = config.iterations ?? 1;
    const next = () => time.plan(step, FRAME);
    const animation = { tag, job: next(), ended };
    running.set(id, animation);
    function step() {
      const value = drive?.(time.now() - begin);
      if (value === undefined) {
        // Iterations of -1 never come to 0: such an animation loops until it is stopped.
        rounds -= 1;
        begin = time.now();
      }
      // The last step lands on the target itself; a decay has none and stays where it is. This
      // comes before `finish`, which reads the value for the callback.
      set(tag, value ?? config.toValue ?? nodes.get(tag)?.value ?? 0);
      if (rounds === 0) finish(id, true);
      else animation.job = next();
    }
  }
  // An id that isn't running is passed over, so stopping an animation after its end does nothing.
  function finish(id: number, finished: boolean) {
    const animation = running.get(id);
    if (!animation) return;
    time.cancel(animation.job);
    running.delete(id);
    const { value = 0, offset = 0 } = nodes.get(animation.tag) ?? {};
    later(() => animation.ended?.({ finished, value, offset }));
  }

  const module = {
    queueAndExecuteBatchedOperations: undefined,
    startOperationBatch() {},
    finishOperationBatch: refresh,
    createAnimatedNode: (tag: number, config: object) => void nodes.set(tag, { offset: 0, ...config }),
    updateAnimatedNodeConfig: (tag: number, config: object) => void nodes.set(tag, { ...nodes.get(tag), ...config }),
    getValue: (tag: number, told: (value: number) => void) => later(() => told(at(tag))),
    startListeningToAnimatedNodeValue: (tag: number) => void heard.add(tag),
    stopListeningToAnimatedNodeValue: (tag: number) => void heard.delete(tag),
    // Only interpolations learn their parent here; the other kinds have the tags they read in
    // their config.
    connectAnimatedNodes(parent: number, child: number) {
      const node = nodes.get(child);
      if (node?.type === 'interpolation') node.parent = parent;
    },
    disconnectAnimatedNodes() {},
    startAnimatingNode: start,
    stopAnimation: (id: number) => finish(id, false),
    setAnimatedNodeValue: set,
    setAnimatedNodeOffset(tag: number, offset: number) {
      nodes.get(tag).offset = offset;
      refresh();
    },
    // The sum stays the same, so no view has to move: a value of 30 with an offset of 12 becomes
    // 42 with 0, and `extractAnimatedNodeOffset` makes it 0 with 42.
    flattenAnimatedNodeOffset(tag: number) {
      const node = nodes.get(tag);
      Object.assign(node, { value: node.value + node.offset, offset: 0 });
    },
    extractAnimatedNodeOffset(tag: number) {
      const node = nodes.get(tag);
      Object.assign(node, { value: 0, offset: node.value + node.offset });
    },
    // A new entry has no `text`, so the next refresh gives the view everything.
    connectAnimatedNodeToView: (tag: number, view: number) => void views.set(tag, { tag: view }),
    connectAnimatedNodeToShadowNodeFamily() {},
    disconnectAnimatedNodeFromView: (tag: number) => void views.delete(tag),
    restoreDefaultValues() {},
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    addAnimatedEventToView(view: number, name: string, { nativeEventPath, animatedValueTag: tag }: Any) {
      events.push({ view, name, path: Array.from(nativeEventPath), tag });
    },
    removeAnimatedEventFromView(view: number, name: string, tag: number) {
      events = events.filter((event) => event.view !== view || event.name !== name || event.tag !== tag);
    },
  };

  /** `Animated.event` with the native driver: the view's event sets the value. */
  function hear(view: number, type: string, payload: Any) {
    // A view sends `topScroll`, while scripts ask for `onScroll`. With the path contentOffset, y,
    // a payload of { contentOffset: { y: 40 } } then sets 40.
    const name = type.replace(/^top/, 'on');
    for (const event of events)
      if (event.view === view && event.name === name)
        set(
          event.tag,
          event.path.reduce((part, key) => part?.[key], payload),
        );
  }
  return { module, refresh, hear };
}
