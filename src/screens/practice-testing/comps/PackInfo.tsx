/*
 * Shows what an opened pack holds: its planet preview, if there is planet data, and a row for each
 * thread. The threads are read by the pack's id, with a spinner until they arrive and a retry when
 * reading fails. Pressing a thread opens the steps sheet with the thread's id, description, time
 * and layout, but with the pack's name as its title.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Failure } from '../../../components/Failure';
import { NamedSpinner } from '../../../components/NamedSpinner';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useResourceList } from '../../../hooks/useResource';
import { PTS_STEPS_TESTING_BSHEET } from '../../../routes';
import type { Pack } from '../../../store/resources/ptsPacks';
import { useTheme } from '../../../theme/useTheme';
import { ListRow } from './ListRow';
import { PackPlanetPreview } from './PackPlanetPreview';

/** A pack's planet, if it has one, and its threads. */
export function PackInfo({ pack }: { pack: Pack }) {
  const { GUTTER } = useTheme().LAYOUT;
  const threads = useResourceList('ptsThreads', { packId: pack.id }, { reads: 'once' });
  const open = useOpenRoute();
  // Failure is looked at before data, or a failed first read would leave the spinner turning with
  // no way to retry.
  if (threads.isProcessingFailed) return <Failure onRefresh={threads.load} isLoading={threads.isProcessing} />;
  // An empty list isn't missing data: it passes here and shows the heading without rows.
  if (!threads.data) return <NamedSpinner style={{ margin: GUTTER }} />;
  return (
    <View>
      {pack.planet_meta && <PackPlanetPreview planetMeta={pack.planet_meta} />}
      <Separator heightX={1} />
      <Text renderAs="h6" role="heading">
        {' Threads:'}
      </Text>
      <Separator heightX={0.5} />
      {threads.data.map((thread, place) => (
        <Fragment key={thread.id}>
          {place > 0 && <Separator heightX={0.0625} color="GREY_4" />}
          <ListRow
            label="Thread Selection"
            title={thread.name}
            onPress={() =>
              open(PTS_STEPS_TESTING_BSHEET, {
                id: thread.id,
                name: pack.name,
                description: thread.description ?? [],
                timeAllotted: thread.time_alloted,
                layoutType: thread.layout_type_value,
              })
            }
          />
        </Fragment>
      ))}
    </View>
  );
}
