/*
 * Asks for a child's name and grade and has `useMakeChild` create the child. It serves two cases:
 * the first child, which completes the sign-up and leads to the home tabs, and a further one,
 * which returns to the screen that asked. The name is local state, while the grade comes back from
 * the grade sheet through a data pipe. Going back differs too: with the first child it logs out.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { SelectInput } from '../../components/inputs/SelectInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { GRADES } from '../../constants/grades';
import { backKey } from '../../device/backKey';
import { useCloseRoute, useOpenRoute, useReplaceRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { GRADE_SELECTION_BSHEET, HOME_TABS } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { setData } from '../../store/slices/dataPipe';
import { setActiveProfile } from '../../store/slices/profile';
import { useTheme } from '../../theme/useTheme';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { useLogout } from '../account/logout/useLogout';
import { isFilled } from './bodies';
import { useMakeChild } from './useMakeChild';

type Params = {
  isAddingSecondChild?: boolean;
  /**
   * Only an explicit `false` keeps the current profile active; left out, the new child takes over.
   */
  replaceActiveStudent?: boolean;
  /** Gets the new child's id. */
  studentPipeId?: string;
};

export function CreateStudentScreen() {
  const { GUTTER } = useTheme().LAYOUT;
  const { isAddingSecondChild = false, replaceActiveStudent, studentPipeId } = (useRoute().params ?? {}) as Params;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const replace = useReplaceRoute();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());

  const [name, setName] = useState('');
  // The grade sheet is opened with this `uuid`, and what is put into the pipe under it arrives
  // here as `value`. Until then the grade is `undefined`.
  const { uuid, value: grade } = useDataPipe<number>({ cleanup: true });
  const child = { name, grade };
  // Grade 0 is an entry too, hence the comparison with `undefined`.
  useDisableDeeplinks(isAddingSecondChild && (name !== '' || grade !== undefined));

  // The first child replaces this screen, so going back from the home tabs doesn't lead to the
  // form again. For a further child, the profile and the pipe are set before the screen closes, so
  // the id is already there for whoever is waiting for it.
  const { isBusy, make } = useMakeChild(!isAddingSecondChild, (id) => {
    if (!isAddingSecondChild) return replace(HOME_TABS);
    if (replaceActiveStudent !== false) dispatch(setActiveProfile(id));
    if (studentPipeId) dispatch(setData(studentPipeId, id));
    close();
  });

  // Who has signed in by a wrong number gets out as they came in.
  const { logout, rocket } = useLogout();
  // An effect event sees the current props and navigation although it is subscribed just once. The
  // focus check matters because this screen stays mounted beneath the grade sheet: a press there
  // must not log anybody out.
  const back = useEffectEvent(() => {
    if (isAddingSecondChild || !navigation.isFocused()) return false;
    logout();
    return true;
  });
  // What `subscribe` returns becomes the effect's cleanup, so the arrow has to return it.
  useEffect(() => backKey.subscribe(() => back()), []);

  // "Continue" waits for `isFilled`, so a name of blanks isn't enough, and the grade field tests
  // the type so that grade 0 isn't taken for an empty one.
  return (
    <Container>
      <KeyboardForm
        keyboardHeight={keyboardHeight}
        spread={keyboardHeight > 0}
        header={<AppBar title="Child’s Details" onBackPress={isAddingSecondChild ? undefined : logout} />}
        footer={
          <>
            <View style={{ flexGrow: 1, minHeight: GUTTER, maxHeight: 12 * GUTTER }} />
            <Button label="Continue" disabled={!isFilled(child)} busy={isBusy} onPress={() => make(child)} />
          </>
        }
      >
        {!isAddingSecondChild && (
          <>
            <Separator heightX={0.5} />
            <Text renderAs="body1">{'Help us build the best\nlearning experience for the child.'}</Text>
          </>
        )}
        <Separator heightX={1} />
        <TextInput label="Child’s name*" value={name} onChangeText={setName} autoFocus autoCapitalize="words" />
        <Separator heightX={1} />
        <SelectInput
          label="Child’s grade*"
          value={typeof grade === 'number' ? `Grade ${GRADES[grade]}` : ''}
          onPress={() => open(GRADE_SELECTION_BSHEET, { uuid })}
        />
      </KeyboardForm>
      {rocket}
    </Container>
  );
}
