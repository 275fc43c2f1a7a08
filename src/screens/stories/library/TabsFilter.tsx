/*
 * Shows two TabsFilter rows that don't affect each other, each with its own state and a line of
 * text that prints the id now selected.
 */
import { useState } from 'react';
import { Separator, TabsFilter, Text } from '../../../components';
import { Panel } from '../comps/controls';

const COURSES = [
  { id: 'math', label: 'Math' },
  { id: 'coding', label: 'Coding' },
];
/**
 * Gives the ids 'tab-1' to 'tab-3'. The starting state 'tab-2' must remain one of them, or no tab
 * would match it at first.
 */
const TABS = [1, 2, 3].map((number) => ({ id: `tab-${number}`, label: `Tab ${number}` }));

export function TabsFilterStory() {
  const [course, setCourse] = useState('math');
  const [tab, setTab] = useState('tab-2');
  return (
    <Panel>
      <TabsFilter options={COURSES} value={course} onChange={setCourse} analyticsLabel="Course_Tabs_Filter_Change" />
      <Text renderAs="body1Medium" align="center">{`Selected Course ID : ${course}`}</Text>
      <Separator color="GREY_4" />
      <TabsFilter options={TABS} value={tab} onChange={setTab} analyticsLabel="Demo_Tabs_Filter_Change" />
      <Text renderAs="body1Medium" align="center">{`Selected Tab ID : ${tab}`}</Text>
    </Panel>
  );
}
