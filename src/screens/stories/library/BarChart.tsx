/*
 * Shows the bar chart with switches for its slider, its empty state and its theme. The selected
 * bar is state of the story: the chart gets the id and hands back the pressed one through the
 * setter.
 */
import { useState } from 'react';
import { BarChart, FlexView } from '../../../components';
import { ICON_CROWN } from '../../../img/local';
import { Controls, Flip, Panel } from '../comps/controls';

/**
 * The ids have to differ, as the selection goes by them. The values stay within the boundaries of
 * 0 and 100 that the chart is given.
 */
const BARS = [
  { id: '0b3f7f7e-6f0a-4c55-9b4e-0f2f3a6f1d01', value: 99, label: '25 Aug' },
  { id: '0b3f7f7e-6f0a-4c55-9b4e-0f2f3a6f1d02', value: 50, label: '2 Sep' },
  { id: '0b3f7f7e-6f0a-4c55-9b4e-0f2f3a6f1d03', value: 75, label: '8 Sep' },
  {
    id: '0b3f7f7e-6f0a-4c55-9b4e-0f2f3a6f1d04',
    value: 100,
    label: '16 Sep',
    icon: { image: ICON_CROWN.image, width: 24, height: 21 },
  },
  { id: '0b3f7f7e-6f0a-4c55-9b4e-0f2f3a6f1d05', value: 15, label: '15 Jan' },
];
/**
 * As many bars as in the real data, but without ids, so the selection matches none of them; it is
 * kept and applies again when the data returns.
 */
const PLACEHOLDERS = BARS.map(() => ({ value: 0, label: '—' }));

export function GraphStories() {
  const [slider, setSlider] = useState(true);
  const [empty, setEmpty] = useState(false);
  // Ground, theme and gutter of the chart change together.
  const [dark, setDark] = useState(true);
  // Starts with the last bar, "15 Jan".
  const [selectedBarId, setSelectedBarId] = useState(BARS.at(-1)?.id);
  return (
    <>
      <Panel>
        <Controls>
          <Flip caption="Enable Slider" value={slider} onChange={setSlider} />
          <Flip caption="Empty Graph" value={empty} onChange={setEmpty} />
          <Flip caption="Dark Mode" value={dark} onChange={setDark} />
        </Controls>
      </Panel>
      <FlexView background={dark ? 'BLACK' : 'WHITE'}>
        <BarChart
          data={empty ? PLACEHOLDERS : BARS}
          valueBoundaries={[0, 100]}
          theme={dark ? 'dark' : 'light'}
          gutterX={dark ? 2.5 : 1}
          slider={slider}
          empty={empty}
          selectedBarId={selectedBarId}
          onPress={setSelectedBarId}
        />
      </FlexView>
    </>
  );
}
