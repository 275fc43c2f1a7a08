/*
 * Shows the screen template named by the route's `screen` param. The web view stands alone; the
 * others go through Simulation, which holds two simulated records and the display settings, passes
 * them to the chosen story and lays the controls over it in an OptionsPanel. Data flows in a
 * circle: a ResourceWidget reports its record through setR1 or setR2, and the story is drawn again
 * with it.
 */
import { useState } from 'react';
import { AppBar, FlexView, RadioInput, Separator, Text } from '../../../components';
import type { STORIES_SCREENS_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { useAppDispatch } from '../../../store/hooks';
import { show } from '../../../store/slices/snack';
import { Controls, Flip, useColumns } from '../comps/controls';
import { OptionsPanel } from './OptionsPanel';
import { ResourceWidget } from './ResourceWidget';
import { DEFAULT_RESOURCE, type Simulated } from './records';
import { SCREENS, type ScreenName } from './screens';
import {
  FlatListScreenStory,
  ScrollViewScreenStory,
  SectionListScreenStory,
  SimpleScreenStory,
  WebViewScreenStory,
} from './stories';

const LENGTHS = [5, 25, 50, 250].map((id) => ({ id, label: String(id) }));

/** Each screen template, on records whose state is set by hand. */
export function StoriesScreensScreen({ route: { params } }: ScreenProps<typeof STORIES_SCREENS_SCREEN>) {
  const { screen } = params;
  return (
    <FlexView inherit background="WHITE">
      <AppBar title={SCREENS[screen].title} />
      {screen === 'web-view' ? <WebViewScreenStory /> : <Simulation screen={screen} />}
    </FlexView>
  );
}

/**
 * The type leaves out 'web-view', which the caller has already dealt with, so the four cases below
 * cover each possible screen.
 */
function Simulation({ screen }: { screen: Exclude<ScreenName, 'web-view'> }) {
  const dispatch = useAppDispatch();
  const [refreshable, setRefreshable] = useState(false);
  const [bounces, setBounces] = useState(true);
  const [strict, setStrict] = useState(false);
  // The simple template starts with 5 rows, the others with 25; both are among LENGTHS, so a radio
  // button is selected from the start.
  const [dataLength, setDataLength] = useState(screen === 'simple' ? 5 : 25);
  // Must agree with the `enabled` props of the widgets below: the first starts with a record, the
  // second without. As both sides use the same DEFAULT_RESOURCE object, the widget's first report
  // changes nothing and causes no further render.
  const [r1, setR1] = useState<Simulated | undefined>(DEFAULT_RESOURCE);
  const [r2, setR2] = useState<Simulated>();

  // The props are built up in three steps, each story getting what its kind of screen can use:
  // `common` for the simple one, refreshable and bounces added for the scroll view, onEndReached
  // added for the two lists.
  const common = {
    r1,
    r2,
    renderMode: strict ? 'strict' : 'lite',
    // Loads nothing: a snack message shows that the callback was reached, and the records change
    // through the widgets alone.
    onRefresh: () => dispatch(show({ message: 'onRefresh called' })),
  } as const;
  const scrolling = { ...common, refreshable, bounces };
  const listing = { ...scrolling, onEndReached: () => dispatch(show({ message: 'onEndReached called' })) };
  return (
    <FlexView inherit>
      {screen === 'simple' && <SimpleScreenStory {...common} />}
      {screen === 'scroll-view' && <ScrollViewScreenStory {...scrolling} />}
      {screen === 'flat-list' && <FlatListScreenStory {...listing} />}
      {screen === 'section-list' && <SectionListScreenStory {...listing} />}
      <OptionsPanel>
        <Controls>
          <ResourceWidget enabled dataLength={dataLength} onChange={setR1} />
          <ResourceWidget enabled={false} dataLength={dataLength} onChange={setR2} />
        </Controls>
        <Separator color="GREY_3" />
        <Text renderAs="cta3">Data Length</Text>
        <RadioInput
          options={LENGTHS}
          value={dataLength}
          onChange={setDataLength}
          numColumns={useColumns(4, ['250'])}
          analyticsLabel="Data Length"
        />
        <Controls>
          <Flip caption="refreshable" value={refreshable} onChange={setRefreshable} />
          <Flip caption="bounces" value={bounces} onChange={setBounces} />
          <Flip caption="strict" value={strict} onChange={setStrict} />
        </Controls>
      </OptionsPanel>
    </FlexView>
  );
}
