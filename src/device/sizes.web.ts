import { UIManager } from 'react-native';

type Place = { left: number; top: number };
type Answer = (x: number, y: number, width: number, height: number, left: number, top: number) => void;
type Asked = { view: HTMLElement; answer: Answer };

function makePlaces() {
  const insides = new Map<Element | null, Place>();

  /** Where the content of a view begins in the page, transforms aside. */
  function inside(view: HTMLElement | null): Place {
    const known = insides.get(view);
    if (known) return known;
    const place = view ? placeOf(view) : { left: -window.scrollX, top: -window.scrollY };
    if (view) {
      place.left += view.clientLeft - view.scrollLeft;
      place.top += view.clientTop - view.scrollTop;
    }
    insides.set(view, place);
    return place;
  }

  function placeOf(view: HTMLElement): Place {
    const { left, top } = inside(view.offsetParent as HTMLElement | null);
    return { left: left + view.offsetLeft, top: top + view.offsetTop };
  }
  return placeOf;
}

/** All is read before anything is told: what an answer changes would have to be laid out for the next question. */
function tellAll(asked: Asked[]) {
  const placeOf = makePlaces();
  const answers = asked.flatMap(({ view, answer }) => {
    const parent = view.parentElement;
    // What is covered keeps the size it had, as on phones.
    if (!parent || !view.checkVisibility()) return [];
    const [{ left, top }, around] = [placeOf(view), placeOf(parent)];
    const { offsetWidth, offsetHeight } = view;
    return () => answer(left - around.left, top - around.top, offsetWidth, offsetHeight, left, top);
  });
  for (const tell of answers) queueMicrotask(tell);
}

export const sizes = {
  /**
   * The browser's `View` walks up the whole page for each `onLayout`, which took a fifth of the time in which a screen
   * opens. Here those of one moment share the way.
   */
  tellTogether() {
    let waiting: Asked[] = [];
    const measure = (view: HTMLElement, answer: Answer) => {
      waiting.push({ view, answer });
      if (waiting.length > 1) return;
      setTimeout(() => {
        const asked = waiting;
        waiting = [];
        tellAll(asked);
      }, 0);
    };
    Object.assign(UIManager, { measure });
  },
};
