/*
 * Sets the weekly hours and the start day of one course out of the list in the route params. The
 * picked day and the hour keys live here as state: the grid changes the keys through a callback,
 * and the button gets the result, together with the list and the course's place in it. The clock
 * ticks each minute, so the range of start days moves on while the screen stays open.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { DateInput } from '../../components/inputs/date-input/DateInput';
import { Text } from '../../components/Text';
import { useInsets } from '../../device/insets';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useNow } from '../../hooks/useNow';
import type { SLOT_SELECTOR_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { sameId } from '../../utils/sameId';
import { SlotGrid } from './SlotGrid';
import { SubmitButton } from './SubmitButton';
import { classesOf, getStartDate, getStartRange, keyOf } from './slots';

const MINUTE = 60_000;

/** When a new course begins, and the hours of the week that suit the child: one course after the other. */
export function SlotSelector({ route, student }: ScreenProps<typeof SLOT_SELECTOR_SCREEN>) {
  const { courses = [], currCourseId: wanted } = route.params ?? {};
  const currCourseId = wanted ?? courses[0]?.id;
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const now = useNow(MINUTE);
  const [minimumDate, maximumDate] = getStartRange(now);
  // Only the first render's minimum goes into the state; what the rest of the screen uses is
  // startDate, derived from it on each render.
  const [chosen, setStartDate] = useState(minimumDate);
  // A day that time has overtaken gives way to the earliest one: the 3rd, picked on the 1st,
  // becomes the 4th once it is the 2nd.
  const startDate = getStartDate(chosen, now);
  const [selectedDays, setSelectedDays] = useState<readonly string[]>([]);
  useDisableDeeplinks(selectedDays.length > 0);
  // An unknown id or an empty list gives -1, and courses[-1] is undefined, so nothing is drawn.
  // The hooks all stand above that return, which keeps their order the same on each render.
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
            minimumDate={minimumDate}
            maximumDate={maximumDate}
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
            // The updater works on the latest keys, so quick taps in a row do not overwrite each
            // other. A new key goes to the end, which keeps the order of choice that the day map
            // passes on.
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
