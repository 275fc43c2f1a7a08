import { createContext, useContext, useState } from 'react';
import type { FlatListProps } from 'react-native';
import { useIsSeen } from './useIsSeen';
import { makeWatched, useWatched, type Watched } from './useWatched';

/** The ids of a page's sections that are in view. Each asks for itself: neither the page nor the others are drawn again. */
export const InView = createContext<Watched<readonly string[]>>(makeWatched([]));

/** Whether a section may play: in view, on a screen in sight. */
export const useIsInView = (id: string) => {
  const isInView = useWatched(useContext(InView), (ids) => ids.includes(id));
  return useIsSeen() && isInView;
};

type Item = { id: string };
type ViewabilityProps = Pick<FlatListProps<Item>, 'viewabilityConfig' | 'onViewableItemsChanged'>;

/**
 * Follows which sections of a list are in view: those with so much of their area in sight for a second, as what is
 * scrolled past is to start nothing. The list wants its two properties to stay the same.
 */
export function useItemsInView(percent: number): [Watched<readonly string[]>, ViewabilityProps] {
  const [inView] = useState(() => makeWatched<readonly string[]>([]));
  const [props] = useState(
    (): ViewabilityProps => ({
      viewabilityConfig: { itemVisiblePercentThreshold: percent, minimumViewTime: 1000 },
      onViewableItemsChanged: ({ viewableItems }) => inView.set(viewableItems.map(({ item }) => item.id)),
    }),
  );
  return [inView, props];
}
