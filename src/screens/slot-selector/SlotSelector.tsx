import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { DateInput } from '../../components/inputs/date-input/DateInput';
import { Text } from '../../components/Text';
import { clock } from '../../device/clock';
import { useInsets } from '../../device/insets';
import type { SLOT_SELECTOR_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { sameId } from '../../utils/sameId';
import { SlotGrid } from './SlotGrid';
import { SubmitButton } from './SubmitButton';
import { classesOf, keyOf } from './slots';

/** When a new course begins, and the hours of the week that suit the child: one course after the other. */
export function SlotSelector({ route, student }: ScreenProps<typeof SLOT_SELECTOR_SCREEN>) {
  const { courses = [], currCourseId = courses[0]?.id } = route.params ?? {};
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const [[earliest, latest]] = useState(() => [addDays(clock.now(), 2), addDays(clock.now(), 30)] as const);
  const [startDate, setStartDate] = useState<Date>(earliest);
  const [selectedDays, setSelectedDays] = useState<readonly string[]>([]);
  const place = courses.findIndex(({ id }) => sameId(id, currCourseId));
  const course = courses[place];
  if (!course) return null;
  return (
    <>
      <AppBar title={`Launch weekly ${classesOf(course)}`} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { padding: GUTTER, paddingBottom: GUTTER + bottom, gap: 1.5 * GUTTER }]}
      >
        <View style={styles.date}>
          <DateInput
            label="Start Date"
            value={startDate}
            onChange={setStartDate}
            minimumDate={earliest}
            maximumDate={latest}
            autoFocus
          />
        </View>
        <Text renderAs="h6" numberOfLines={1} adjustsFontSizeToFit>
          {`Select multiple slots for ${course.classes_per_week ?? 1} or more days:`}
        </Text>
        <SlotGrid
          selectedDays={selectedDays}
          changeSelectedDays={(day, time, select) => {
            const key = keyOf(day, time);
            setSelectedDays((keys) => (select ? [...keys, key] : keys.filter((one) => one !== key)));
          }}
        />
        <SubmitButton
          student={student}
          courses={courses}
          place={place}
          selectedDays={selectedDays}
          startDate={startDate}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, date: { width: '55%' } });
