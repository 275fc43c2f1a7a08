/*
 * Lets a parent edit a child's name, grade, birthday, school and board, and sends only what
 * changed. The outer component finds the child and closes the route when there is none; the inner
 * one holds the form. Grade and school are chosen in bottom sheets that answer through data pipes,
 * while the other fields are plain state. On every render these parts are put together into one
 * set of fields, which is compared with the known earlier sets to decide whether there is anything
 * to save.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENTS } from '../../analytics/vocabulary';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { DateInput } from '../../components/inputs/date-input/DateInput';
import { SelectInput } from '../../components/inputs/SelectInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { useRequest } from '../../components/requests/useRequest';
import { GRADES } from '../../constants/grades';
import type { StudentRecord } from '../../constants/records';
import { clock } from '../../device/clock';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { GRADE_SELECTION_BSHEET, SCHOOL_BOARD_BSHEET, type STUDENT_PROFILE_EDIT_SCREEN } from '../../routes';
import type { SchoolBoardValue } from '../../routes/params';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { isRefusal } from '../../store/requests/send';
import { patch } from '../../store/resources/students';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { asDate } from '../../utils/dates';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { findActiveStudent } from '../../utils/students';
import { AvatarWithEdit } from './comps/AvatarWithEdit';
import * as rules from './profile';

/**
 * Months count from zero, so this is 1 January 2000, the earliest date the picker offers.
 */
const FIRST_BIRTHDAY = new Date(2000, 0, 1);

export function EditStudentInfo({ route }: ScreenProps<typeof STUDENT_PROFILE_EDIT_SCREEN>) {
  const { studentId } = route.params;
  const student = useAppSelector(({ auth }) => findActiveStudent(auth.students, studentId));
  const close = useCloseRoute();
  const isGone = !student;
  // Closing is a side effect and has to wait until after the render. Depending on the boolean and
  // not on the record keeps an ordinary update of the child from running this again.
  useEffect(() => {
    if (isGone) close();
  }, [isGone, close]);
  // The form is mounted only with a child at hand, so its initial state can read the record
  // without checks.
  return student && <Editor student={student} />;
}

function Editor({ student }: { student: StudentRecord }) {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const students = useAppSelector(({ auth }) => auth.students);

  // Taken once, on mount. If the stored record changes while the form is open, the comparison
  // still starts from what the parent saw first.
  const [before] = useState(() => rules.fieldsOf(student));
  const [name, setName] = useState(before.name);
  const [birthday, setBirthday] = useState(() => (before.dob ? asDate(before.dob) : undefined));
  const gradePipe = useDataPipe<number>({ value: before.grade, cleanup: true });
  // The sheet gets only the uuid and writes its answer back into this pipe. The start value holds
  // all the fields, but only school and board are read from it.
  const schoolPipe = useDataPipe<SchoolBoardValue>({ value: before, cleanup: true });
  // The function itself is passed, so the clock is read once and the limits of the date picker
  // stay put while the form is open.
  const [today] = useState(clock.now);

  const { school, board } = schoolPipe.value ?? {};
  const now: rules.Fields = { name, grade: gradePipe.value, school, board, dob: rules.dateText(birthday) };
  // Holds the starting fields, plus those of each save that failed without a clear refusal. A
  // field counts as changed if it differs from any of them. If "Asha" became "Ash" in a lost save
  // and is typed back to "Asha", it still differs from "Ash" and is sent again.
  const [known, setKnown] = useState([before]);
  const hasChanged = rules.hasChanged(now, ...known);
  useDisableDeeplinks(hasChanged);
  const isLocked = student.enrolled_in_intel;

  const handleDone = () => {
    dispatch(show({ message: 'Profile changes saved successfully!' }));
    close();
  };
  const { isBusy: isSaving, send } = useRequest<typeof patch, rules.Fields>(handleDone, {
    onFailed(message, { __CODE__: code }, sent) {
      // A refused save changed nothing, so it is not remembered. After any other failure the
      // values may have been stored all the same, and forgetting them would make typing back the
      // old value look like no change.
      if (!isRefusal(code)) setKnown([...known, sent]);
      return message;
    },
  });
  const saveStudentInfo = () => {
    // Checked before anything is sent, and only against the other children, so keeping the child's
    // own name is no duplicate.
    if (rules.isNameTaken(students, student.id, name)) {
      dispatch(show({ type: 'error', message: 'You cannot set duplicate Name' }));
    } else {
      const attributes = {
        studentId: student.id,
        currentValues: { name: before.name, grade: before.grade, dob: before.dob, school: before.school },
        updatedValues: {
          name,
          grade: now.grade,
          dob: now.dob ?? '',
          school: rules.formatSchoolAndBoard(school, board) ?? '',
        },
      };
      // The event carries the values before and after, whether they changed or not, while the body
      // below holds only the changes.
      const tells = { event: EVENTS.STUDENT_PROFILE_UPDATED, attributes };
      const body = { action: 'update_attributes', attributes: rules.changesOf(now, ...known) };
      // The fields travel with the request, so that onFailed gets exactly what was sent, even if
      // the form has moved on since.
      send({ action: patch, id: student.id, body, tells }, now);
    }
  };

  // Built once here and placed in one of two layouts below. The grade is compared with undefined
  // because 0 is a valid grade and must show its label.
  const gradeField = (
    <SelectInput
      label="Grade"
      value={now.grade === undefined ? '' : GRADES[now.grade]}
      disabled={isSaving || isLocked}
      willShowMessage={isLocked}
      message={isLocked ? 'Ask your teacher for any upgrades in grade' : undefined}
      onPress={() => open(GRADE_SELECTION_BSHEET, { uuid: gradePipe.uuid })}
    />
  );
  // The default is only where the picker opens; the birthday stays empty until one is picked. For
  // grade 3 it lies 3 + 5 = 8 years before today.
  const dateField = (
    <DateInput
      label="Date of Birth"
      value={birthday}
      onChange={setBirthday}
      defaultDate={rules.getDefaultDOBDate(now.grade, today)}
      minimumDate={FIRST_BIRTHDAY}
      maximumDate={today}
      disabled={isSaving}
    />
  );
  return (
    <KeyboardForm keyboardHeight={keyboardHeight} header={<AppBar title="Edit Profile" />}>
      <View style={{ gap: GUTTER, paddingTop: GUTTER }}>
        <View style={styles.centred}>
          <AvatarWithEdit student={student} size={7.5 * GUTTER} />
        </View>
        <TextInput label="Child Name" value={name} onChangeText={setName} disabled={isSaving} autoCapitalize="words" />
        {isLocked ? (
          <>
            {gradeField}
            {dateField}
          </>
        ) : (
          <View style={[styles.row, { gap: GUTTER }]}>
            <View style={styles.grade}>{gradeField}</View>
            <View style={styles.date}>{dateField}</View>
          </View>
        )}
        <SelectInput
          label="School & board"
          value={rules.formatSchoolAndBoard(school, board)}
          disabled={isSaving}
          onPress={() => open(SCHOOL_BOARD_BSHEET, { uuid: schoolPipe.uuid })}
        />
        <Button
          label="Save"
          renderAs="secondary"
          width={0.4 * CONTAINER_WIDTH}
          disabled={name.trim() === '' || !hasChanged}
          busy={isSaving}
          onPress={saveStudentInfo}
        />
      </View>
    </KeyboardForm>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  row: { flexDirection: 'row' },
  // On the smallest phone a whole date needs more than half of the row.
  grade: { flex: 4 },
  date: { flex: 5 },
});
