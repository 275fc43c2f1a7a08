import type { UpsideDown } from './upsideDown.types';

export const upsideDown: UpsideDown = {
  turnWheel(list) {
    if (!(list instanceof HTMLElement)) return undefined;
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      list.scrollTop -= event.deltaY;
    };
    list.addEventListener('wheel', turn, { passive: false });
    return () => list.removeEventListener('wheel', turn);
  },
};
