import type { Fabric } from './fabric.ts';
import type { Point } from './gestures.ts';
import type { Node, OS } from './nodes.ts';
import type { Time } from './time.ts';

type Finger = Point & { id: number; goal: Node };
type Touch = { point: Point; goal: Node };
type Parts = { os: OS; fabric: Fabric; time: Time };

/** The fingers on the screen, as JSTouchDispatcher.kt and RCTSurfaceTouchHandler.mm tell scripts of them. */
export function makeFingers({ os, fabric, time }: Parts) {
  const down: Finger[] = [];

  const told = ({ id, x, y, goal }: Finger) => ({
    identifier: id,
    pageX: x,
    pageY: y,
    locationX: x - (goal.box?.x ?? 0),
    locationY: y - (goal.box?.y ?? 0),
    timestamp: time.now(),
    force: 1,
    target: goal.family.tag,
    targetSurface: 1,
  });
  /** An iPhone tells each view of all that has changed at this moment. */
  function tell(type: 'topTouchStart' | 'topTouchMove' | 'topTouchEnd', changed: Finger[]) {
    const changedTouches = changed.map(told);
    for (const goal of new Set(changed.map((finger) => finger.goal)))
      fabric.send(goal, type, { ...changedTouches[0], touches: down.map(told), changedTouches });
  }
  function start({ point, goal }: Touch) {
    let id = 0;
    while (down.some((finger) => finger.id === id)) id += 1;
    // Android sends all that later fingers do to the first one's view.
    const finger = { ...point, id, goal: (os === 'android' && down[0]?.goal) || goal };
    down.push(finger);
    if (os === 'android') tell('topTouchStart', [finger]);
    return finger;
  }
  function end(finger: Finger) {
    down.splice(down.indexOf(finger), 1);
    if (os === 'android') tell('topTouchEnd', [finger]);
  }

  /** Puts fingers down at one moment; gives what lifts them, after they have slid so far. */
  return function touch(...touches: Touch[]) {
    const fingers = touches.map(start);
    if (os === 'ios') tell('topTouchStart', fingers);
    return (x = 0, y = 0) => {
      for (const finger of fingers) {
        finger.x += x;
        finger.y += y;
      }
      if (x || y) tell('topTouchMove', fingers);
      for (const finger of fingers) end(finger);
      if (os === 'ios') tell('topTouchEnd', fingers);
    };
  };
}
