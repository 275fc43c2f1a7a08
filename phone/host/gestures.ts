/*
 * Keeps the gesture handlers that scripts register through `module`, and plays a finger's drag
 * against them. `drag` asks `taker` for the first handler that accepts the movement, going up from
 * the touched view, and then tells the scripts of its start, its steps and its end. Both halves
 * share the map of handlers, so a drag only finds what was created, and attached or named in a
 * view's `handlerTags`, before it begins.
 */
import type { Fabric } from './fabric.ts';
import type { Node } from './nodes.ts';
import type { Any } from './realm.ts';
import type { Time } from './time.ts';

// The native half of react-native-gesture-handler, as far as dragging goes.

const [BEGAN, ACTIVE, END] = [2, 4, 5];
const STEPS = 10;

export type Point = { x: number; y: number };
type Handler = { name: string; tag: number; view?: number; action?: number } & Record<string, Any>;
type Parts = { fabric: Fabric; time: Time; emit: (event: string, payload: object) => void };

/** Whether a way is longer than the handler's "activeOffset" or "failOffset" allows. */
const isPast = (handler: Handler, name: string, way: Point) =>
  way.x < (handler[`${name}XStart`] ?? -Infinity) ||
  way.x > (handler[`${name}XEnd`] ?? Infinity) ||
  way.y < (handler[`${name}YStart`] ?? -Infinity) ||
  way.y > (handler[`${name}YEnd`] ?? Infinity);

function takes(handler: Handler, { box }: Node, from: Point, way: Point) {
  const right = handler.hitSlop?.[2];
  if (handler.name !== 'PanGestureHandler' || handler.enabled === false || !box) return false;
  // Only the start of the drag counts here. With a box at x 0, 20 wide, and a right slop of 30, a
  // finger may start at up to x 50.
  if (right && from.x > box.x + box.width + right) return false;
  const hasStart = Object.keys(handler).some((key) => key.startsWith('activeOffset'));
  // Any `activeOffset` key replaces the default distance. Without one the way must be longer than
  // 10, so a way of 6 across and 8 down, exactly 10, isn't enough.
  const isOn = hasStart ? isPast(handler, 'activeOffset', way) : Math.hypot(way.x, way.y) > 10;
  return isOn && !isPast(handler, 'failOffset', way);
}

export function makeGestures({ fabric, time, emit }: Parts) {
  const handlers = new Map<number, Handler>();
  // For a tag that isn't in the map the config goes into a throwaway object and is lost, without
  // an error.
  const change = (tag: number, config: object) => void Object.assign(handlers.get(tag) ?? {}, config);
  const module = {
    installUIRuntimeBindings: () => true,
    createGestureHandler: (name: string, tag: number, config: object) =>
      void handlers.set(tag, { name, tag, ...config }),
    setGestureHandlerConfig: change,
    updateGestureHandlerConfig: change,
    attachGestureHandler: (tag: number, view: number, action: number) => change(tag, { view, action }),
    dropGestureHandler: (tag: number) => void handlers.delete(tag),
    configureRelations() {},
    flushOperations() {},
  };

  /** The innermost view under the finger whose handler takes such a movement. */
  function taker(from: Point, way: Point) {
    // A nearer view wins over its parents; within one view the handler that was created first
    // wins.
    for (let node = fabric.target(from.x, from.y); node; node = node.parent) {
      const { family, props } = node;
      const tags: number[] = Array.from(props.handlerTags ?? []);
      for (const handler of handlers.values())
        if ((handler.view === family.tag || tags.includes(handler.tag)) && takes(handler, node, from, way))
          return { handler, node };
    }
    return undefined;
  }

  /** Moves a finger within so many milliseconds; false if nothing follows it. */
  async function drag(from: Point, way: Point, length: number) {
    const found = taker(from, way);
    if (!found) return false;
    const { handler, node } = found;
    // `part` is the share of the way done, from 0 to 1, while the velocity stays the same
    // throughout: 100 points in 200 ms are 500 a second.
    const tell = (kind: 'Event' | 'StateChange', state: number, part: number, oldState?: number) => {
      const at = { x: from.x + way.x * part, y: from.y + way.y * part };
      const data = {
        ...at,
        absoluteX: at.x,
        absoluteY: at.y,
        translationX: way.x * part,
        translationY: way.y * part,
        velocityX: (way.x / length) * 1000,
        velocityY: (way.y / length) * 1000,
        numberOfPointers: 1,
        pointerType: 0,
      };
      const event = { handlerTag: handler.tag, state, ...(oldState !== undefined && { oldState }) };
      const prefix = handler.dispatchesReanimatedEvents ? 'topGestureHandlerReanimated' : 'topGestureHandler';
      // Without an action the data lies nested in `handlerData`; on the other two ways it is
      // spread flat into the event. State changes of action 2 still go through `emit`.
      if (!handler.action) fabric.send(node, `${prefix}${kind}`, { ...event, handlerData: data });
      else if (kind === 'Event' && handler.action === 2)
        fabric.send(node, 'topGestureHandlerEvent', { ...event, ...data });
      else emit(`onGestureHandler${kind}`, { ...event, ...data });
    };
    tell('StateChange', BEGAN, 0, 0);
    tell('StateChange', ACTIVE, 0, BEGAN);
    for (let step = 1; step <= STEPS; step += 1) {
      // Time passes before each step is told, so 200 ms give a step every 20 ms, and the tenth
      // stands at the full way.
      await time.pass(length / STEPS);
      tell('Event', ACTIVE, step / STEPS);
    }
    tell('StateChange', END, 1, ACTIVE);
    await time.settle();
    return true;
  }
  return { module, drag };
}
