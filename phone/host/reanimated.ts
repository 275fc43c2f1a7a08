/*
 * Gives the UI engine the global functions with which it changes, commands and measures views, and
 * the script engine a proxy object for the rest. Handlers registered through that proxy land in a
 * map that hear reads, so an event reaches only those registered before it. Scripts find no proxy
 * until installTurboModule has run.
 */
import { readFileSync } from 'node:fs';
import type { Fabric } from './fabric.ts';
import type { Any, Realm } from './realm.ts';
import { behind } from './worklets.ts';

const FLAGS = 'node_modules/react-native-reanimated/src/featureFlags/staticFlags.json';

type Listener = { run: Any; event: string; tag: number };

/** The native half of Reanimated: what the UI engine computes goes straight to the views. */
export function makeReanimated({ rn, ui, fabric, now }: { rn: Realm; ui: Realm; fabric: Fabric; now: () => number }) {
  const flags: Record<string, boolean> = JSON.parse(readFileSync(FLAGS, 'utf8'));
  const listeners = new Map<number, Listener>();
  let last = 0;

  // Null unless the view has both a box and a layout. The layout gives x and y, the box gives
  // pageX and pageY.
  const place = (object: object) => {
    const { box, family } = fabric.nodeOf(object) ?? {};
    if (!box || !family?.layout) return null;
    const { x, y } = family.layout;
    return ui.own({ x, y, width: box.width, height: box.height, pageX: box.x, pageY: box.y });
  };
  Object.assign(ui.global, {
    _updateProps(operations: Iterable<{ shadowNodeWrapper: object; updates: object }>) {
      for (const { shadowNodeWrapper, updates } of operations)
        fabric.animate(behind.get(shadowNodeWrapper), { ...updates });
    },
    _dispatchCommand: (object: object, name: string, args: Iterable<unknown>) =>
      fabric.manager.dispatchCommand(object, name, Array.from(args)),
    _measure: place,
    _getAnimationTimestamp: now,
    _maybeFlushUIUpdatesQueue() {},
    _notifyAboutProgress() {},
    _notifyAboutEnd() {},
    _setGestureState() {},
    _obtainProp: () => '',
  });

  const proxy: Record<string, (...args: Any[]) => unknown> = {
    registerEventHandler(handler: object, event: string, tag: number) {
      last += 1;
      listeners.set(last, { run: behind.get(handler), event, tag });
      return last;
    },
    unregisterEventHandler: (id: number) => void listeners.delete(id),
    getStaticFeatureFlag: (name: string) => flags[name] ?? false,
    getSettledUpdates: () => rn.array([]),
  };

  return {
    /** An event of the view with this tag, as the UI engine hears it. */
    hear(tag: number, type: string, payload: object) {
      // The type topScroll becomes onScroll, and a handler matches if its event merely ends so, as
      // 7onScroll does. One registered with tag -1 hears it from every view.
      const name = type.replace(/^top/, 'on');
      for (const { run, event, tag: wanted } of listeners.values())
        if (event.endsWith(name) && (wanted === tag || wanted === -1))
          run.to(ui)(now(), ui.own({ ...payload, eventName: name }));
    },
    module: {
      installTurboModule() {
        // A name that the table lacks still yields a function, which returns undefined, so calling
        // it doesn't throw.
        const all = new Proxy(rn.object(), { get: (_, key) => proxy[String(key)] ?? (() => undefined) });
        Object.assign(rn.global, { __reanimatedModuleProxy: all, _REANIMATED_IS_REDUCED_MOTION: false });
        return true;
      },
    },
  };
}
