/*
 * Shows a thread's description, an editable time and its steps in a bottom sheet. The route's
 * params bring the thread's id, for which the steps are read, and the layout, which is passed on
 * unchanged. Pressing a step opens the testing modal with that step's first tag and the time as it
 * stands in the field then, so one change of the time holds for the steps started after it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { BottomSheetHeader } from '../../components/bottom-sheet/BottomSheetHeader';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { NumericInput } from '../../components/inputs/NumericInput';
import { Separator } from '../../components/Separator';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { Text } from '../../components/Text';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResourceList } from '../../hooks/useResource';
import { type PTS_STEPS_TESTING_BSHEET, PTS_TESTING_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { ListRow } from './comps/ListRow';

/** A thread's steps: each starts its game, above the sheet, which waits for the next one. */
function Steps({ route }: BottomSheetProps<typeof PTS_STEPS_TESTING_BSHEET>) {
  const { id, name, description, timeAllotted, layoutType } = route.params;
  const { GUTTER, DEVICE_HEIGHT } = useTheme().LAYOUT;
  const { resource, data = [], load } = useResourceList('ptsSteps', { threadId: id }, { reads: 'once' });
  // The field edits text, so the time is kept as a string and becomes a number when a step is
  // pressed. A thread without a time starts with an empty field.
  const [time, setTime] = useState(String(timeAllotted ?? ''));
  const open = useOpenRoute();
  return (
    <View style={{ height: 0.8 * DEVICE_HEIGHT }}>
      <FlatListScreen
        resource={resource}
        onRefresh={load}
        getData={() => data}
        contentContainerStyle={{ paddingHorizontal: GUTTER }}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={
          <>
            <View style={{ marginHorizontal: -GUTTER }}>
              <BottomSheetHeader title={name} />
            </View>
            {description.map((line) => (
              <Text key={line} renderAs="body1">{`- ${line}`}</Text>
            ))}
            <Separator heightX={1} />
            <NumericInput
              label="Time allotted"
              value={time}
              maxLength={4}
              willShowMessage={false}
              onChangeText={setTime}
            />
            <Separator heightX={1} />
          </>
        }
        renderItem={({ item: { name, grade_from = 0, grade_to = 0, tags = [] } }) => (
          <ListRow
            label="Step Selection"
            title={name}
            background="GREY_1"
            onPress={() => {
              // One tag at most is used. Type FACTMUL_3 with name FACTMUL_3_1_1 gives
              // "FACTMUL_3:FACTMUL_3_1_1", the same form that PTSTesting takes by hand, and a step
              // without tags gives an empty string.
              const tag = tags.slice(0, 1).map(({ type, name }) => `${type}:${name}`);
              open(PTS_TESTING_MODAL, { tag: tag.join(), layoutType, timeAllotted: Number(time) });
            }}
          >
            <Text renderAs="body2">{`From grade ${grade_from} to ${grade_to}`}</Text>
          </ListRow>
        )}
      />
    </View>
  );
}

/**
 * Steps reads this when it renders, after the module has run, so it may be declared below.
 */
const Gap = () => <Separator heightX={0.5} />;

export const PTSStepTestingSheet = withBottomSheet(Steps, { contentScrollable: true });
