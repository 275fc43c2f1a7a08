/*
 * Lists the packs of one fixed plan as rows that fold open. Pressing a row stores its pack's name,
 * and the row with that name mounts PackInfo below its header, which leads on to the threads and
 * their steps. The list and its refresh both work on the same ptsPacks resource.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Separator } from '../../components/Separator';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { useResourceList } from '../../hooks/useResource';
import { ListRow } from './comps/ListRow';
import { PackInfo } from './comps/PackInfo';

/** A plan of the test environment. */
const PLAN_ID = '3b0f6c5e-8d0a-4b56-9f5e-2a7d1c94e6b8';

const Line = () => <Separator height={1} />;

/** What practice is made of, to start any of its games. */
export function PTSPlanTesting() {
  const { resource, data = [], load } = useResourceList('ptsPacks', { planId: PLAN_ID }, { reads: 'once' });
  // One name is held, so opening a pack closes the one before it; undefined means that none is
  // open.
  const [openPack, setOpenPack] = useState<string>();
  return (
    <>
      <AppBar title="Plan Library" />
      <FlatListScreen
        resource={resource}
        onRefresh={load}
        getData={() => data}
        initialNumToRender={20}
        windowSize={30}
        ItemSeparatorComponent={Line}
        renderItem={({ item: pack }) => {
          // Packs are told apart by name here, so two with the same name would open together.
          const isOpen = pack.name === openPack;
          return (
            <View>
              <ListRow
                label="Pack Header"
                title={pack.name}
                background="GREY_2"
                markerX={0.5}
                isOpen={isOpen}
                onPress={() => setOpenPack(isOpen ? undefined : pack.name)}
              />
              {isOpen && <PackInfo pack={pack} />}
            </View>
          );
        }}
      />
    </>
  );
}
