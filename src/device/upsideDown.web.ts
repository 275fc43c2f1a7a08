import type { UpsideDown } from './upsideDown.types';

/** The list asks where its content begins, and the browser names the end that is seen there: the wrong one. */
function nameOtherEnd(list: HTMLElement) {
  const marks = [...(list.firstElementChild?.children ?? [])].filter(({ clientHeight }) => clientHeight === 0);
  for (const mark of marks)
    mark.getBoundingClientRect = () => {
      const { x, width } = HTMLElement.prototype.getBoundingClientRect.call(mark);
      return new DOMRect(x, list.getBoundingClientRect().y - list.scrollTop, width, 0);
    };
}

export const upsideDown: UpsideDown = {
  settle(list) {
    if (!(list instanceof HTMLElement)) return undefined;
    nameOtherEnd(list);
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      list.scrollTop -= event.deltaY;
    };
    list.addEventListener('wheel', turn, { passive: false });
    return () => list.removeEventListener('wheel', turn);
  },
};
