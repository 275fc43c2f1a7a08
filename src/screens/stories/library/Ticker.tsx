/*
 * Feeds Ticker a list that grows or shrinks by one item every 2.8 seconds.
 */
import { useEffect, useState } from 'react';
import { Text, Ticker } from '../../../components';
import { Panel } from '../comps/controls';
import { nextSlots } from './slots';

const SLOTS = ['Mon 10AM', 'Tue 11PM', 'Wed 6PM'];
const EVERY = 2800;

export function TickerStories() {
  const [slots, setSlots] = useState(SLOTS);
  // nextSlots returns a new array each time, so setting it runs this effect again and arms the
  // next timeout. The cleanup stops a pending one on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setSlots(nextSlots(slots, Math.random)), EVERY);
    return () => clearTimeout(timer);
  }, [slots]);
  return (
    <Panel>
      <Ticker
        data={slots}
        keyExtractor={(slot) => slot}
        renderItem={({ item }) => (
          <Text renderAs="body3" align="center">
            {item}
          </Text>
        )}
        itemHeight={18}
        transition={500}
        delay={2000}
      />
    </Panel>
  );
}
