import { createContext, useContext, useState, useSyncExternalStore } from 'react';
import type { FlatListProps } from 'react-native';
import { useIsSeen } from './useIsSeen';

type Sections = { inView: readonly string[]; watchers: Set<() => void> };

/** Which of a page's sections are in view. Each asks for itself: neither the page nor the others are drawn again. */
export const InView = createContext<Sections>({ inView: [], watchers: new Set() });

/** Whether a section may play: in view, on a screen in sight. */
export const useIsInView = (id: string) => {
  const sections = useContext(InView);
  const isInView = useSyncExternalStore(
    (watch) => {
      sections.watchers.add(watch);
      return () => sections.watchers.delete(watch);
    },
    () => sections.inView.includes(id),
  );
  return useIsSeen() && isInView;
};

type Item = { id: string };
type ViewabilityProps = Pick<FlatListProps<Item>, 'viewabilityConfig' | 'onViewableItemsChanged'>;

/**
 * Follows which sections of a list are in view: those with so much of their area in sight for a second, as what is
 * scrolled past is to start nothing. The list wants its two properties to stay the same.
 */
export function useItemsInView(percent: number): [Sections, ViewabilityProps] {
  const [sections] = useState((): Sections => ({ inView: [], watchers: new Set() }));
  const [props] = useState(
    (): ViewabilityProps => ({
      viewabilityConfig: { itemVisiblePercentThreshold: percent, minimumViewTime: 1000 },
      onViewableItemsChanged: ({ viewableItems }) => {
        sections.inView = viewableItems.map(({ item }) => item.id);
        for (const watch of sections.watchers) watch();
      },
    }),
  );
  return [sections, props];
}
