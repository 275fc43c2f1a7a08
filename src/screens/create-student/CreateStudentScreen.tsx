import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { EVENTS } from '../../analytics/vocabulary';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { SelectInput } from '../../components/inputs/SelectInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { GRADES } from '../../constants/grades';
import { useCloseRoute, useOpenRoute, useReplaceRoute } from '../../hooks/openRoute';
import { useAppsFlyerParams } from '../../hooks/useAppsFlyerParams';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { GRADE_SELECTION_BSHEET, HOME_TABS } from '../../routes';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { unlessThere } from '../../store/requests/unlessThere';
import type { AnswerOf } from '../../store/requests/writes';
import { post as signup } from '../../store/resources/signup';
import { post as addStudent, look } from '../../store/resources/students';
import { setData } from '../../store/slices/dataPipe';
import { setActiveProfile } from '../../store/slices/profile';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { addStudentBody, findByName, isFilled, signupBody } from './bodies';

type Params = {
  isAddingSecondChild?: boolean;
  replaceActiveStudent?: boolean;
  /** Gets the new child's id. */
  studentPipeId?: string;
};

export function CreateStudentScreen() {
  const { GUTTER } = useTheme().LAYOUT;
  const { isAddingSecondChild = false, replaceActiveStudent, studentPipeId } = (useRoute().params ?? {}) as Params;
  const auth = useAppSelector((state) => state.auth);
  const dispatch = useAppDispatch();
  const replace = useReplaceRoute();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const installation = useAppsFlyerParams();
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());

  const [name, setName] = useState('');
  const { uuid, value: grade } = useDataPipe<number>({ cleanup: true });
  const child = { name, grade };
  // Whose answer may have got lost: that child is no other one of the same name.
  const [sentName, setSentName] = useState<string>();
  useDisableDeeplinks(isAddingSecondChild && (name !== '' || grade !== undefined));

  const adding = useRequest<typeof addStudent>(({ id }) => {
    if (replaceActiveStudent !== false) dispatch(setActiveProfile(id));
    if (studentPipeId) dispatch(setData(studentPipeId, id));
    close();
  });
  const signingUp = useRequest<typeof signup>(() => replace(HOME_TABS));

  const handleContinue = () => {
    if (auth.userId === undefined) return;
    if (isAddingSecondChild && name !== sentName && findByName(auth.students, name)) {
      dispatch(show({ type: 'error', message: `${name} already added!` }));
      return;
    }
    setSentName(name);
    // Nobody can remove a child who was made twice, also by a try before the app was started anew.
    const family = look({ parent_id: auth.userId, with_products: true });
    if (isAddingSecondChild) {
      const action = unlessThere(addStudent, family, (students) => findByName(students, name), true);
      adding.send({ action, body: addStudentBody(child, auth.userId) });
    } else {
      const answer = (students: AnswerOf<typeof signup>['students']) => {
        const found = findByName(students, name);
        return found && { parent: auth.parent ?? found.parent, students };
      };
      signingUp.send({
        action: unlessThere(signup, family, answer, true),
        body: signupBody(child, auth, installation),
        tells: { event: EVENTS.SIGNUP_COMPLETED, attributes: { source: auth.loginType } },
      });
    }
  };

  return (
    <Container>
      <KeyboardForm
        keyboardHeight={keyboardHeight}
        spread={keyboardHeight > 0}
        header={<AppBar title="Child’s Details" backButton={isAddingSecondChild} />}
        footer={
          <>
            <View style={{ flexGrow: 1, minHeight: GUTTER, maxHeight: 12 * GUTTER }} />
            <Button
              label="Continue"
              disabled={!isFilled(child)}
              busy={adding.isBusy || signingUp.isBusy}
              onPress={handleContinue}
            />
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
    </Container>
  );
}
