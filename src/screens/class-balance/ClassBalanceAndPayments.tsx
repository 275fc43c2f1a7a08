/*
 * Shows a student's class balance and, month by month, the classes used in the selected course. It
 * is one list: the balance scrolls along as its header, and the spinner for more work stands in
 * its footer. Course tabs come above it when there are exactly two courses. What is selected and
 * opened is held by the hooks of the container, so this view can be taken away and come back
 * unchanged.
 */
import { FlatList, View } from 'react-native';
import { NamedSpinner } from '../../components/NamedSpinner';
import { Separator } from '../../components/Separator';
import { TabsFilter } from '../../components/TabsFilter';
import { Text } from '../../components/Text';
import { useInsets } from '../../device/insets';
import { useTheme } from '../../theme/useTheme';
import { ClassesBalance } from './comps/ClassesBalance';
import { MonthList } from './comps/MonthList';
import type { useClassBalanceDataHook } from './useClassBalanceDataHook';
import type { useClassBalanceHook } from './useClassBalanceHook';

/**
 * Taken from what the two hooks return, so a change there shows up here as a type error. Only the
 * two picked fields come from the data hook.
 */
type Props = ReturnType<typeof useClassBalanceHook> &
  Pick<ReturnType<typeof useClassBalanceDataHook>, 'enrolledCourses' | 'isProcessing'>;

export function ClassBalanceAndPayments({ enrolledCourses, isProcessing, ...shown }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // Added below the last row, inside the list, so the final month can be scrolled clear of the
  // screen's bottom edge.
  const { bottom } = useInsets();
  // Sums and logs are looked up by month for each row; a month with no entry hands undefined to
  // its MonthList.
  const { selectedCourse, setSelectedCourse, openedMonths, classLogsMap, flatListHeight } = shown;
  return (
    <>
      {enrolledCourses.length === 2 && (
        <View style={{ paddingHorizontal: GUTTER }}>
          <TabsFilter
            options={enrolledCourses}
            value={selectedCourse}
            onChange={setSelectedCourse}
            analyticsLabel="Student Courses Tab"
          />
        </View>
      )}
      <FlatList
        // Another course has its own months, and its own place in them.
        key={selectedCourse}
        style={{ height: flatListHeight, flexGrow: 0 }}
        contentContainerStyle={{ paddingHorizontal: GUTTER }}
        data={shown.months}
        keyExtractor={(month) => month}
        renderItem={({ item: month }) => (
          <MonthList
            month={month}
            course={selectedCourse}
            openedMonths={openedMonths}
            sum={shown.attendanceAndFeeInfo.get(month)}
            logs={classLogsMap.get(month)}
          />
        )}
        showsVerticalScrollIndicator={false}
        {...shown.ending}
        ListHeaderComponent={
          <>
            <Separator heightX={1} />
            <ClassesBalance balance={shown.balance} validity={shown.validity} now={shown.now} />
            <Separator heightX={2} />
            <Text renderAs="h6" role="heading">
              Classes utilised per month
            </Text>
            <Separator heightX={0.5} />
          </>
        }
        ListFooterComponent={
          <>
            {isProcessing && <NamedSpinner size="large" style={{ marginTop: GUTTER }} />}
            <Separator height={bottom + GUTTER} />
          </>
        }
      />
    </>
  );
}
