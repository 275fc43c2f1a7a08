/*
 * Turns what was typed for one child into a request and hands the child's id on once the service
 * has the record. A family's first child goes out through the sign-up, a later one through the
 * students resource, both wrapped in `unlessThere` with a look at the family's list. Either answer
 * ends in `finish`, which sends a correction first where the record differs from what was typed.
 * Names already sent stay in state, so that a later press can recognise a child whom an earlier
 * one made.
 */
import { useState } from 'react';
import { EVENTS } from '../../analytics/vocabulary';
import { useRequest } from '../../components/requests/useRequest';
import type { Id, StudentRecord } from '../../constants/records';
import { useAppsFlyerParams } from '../../hooks/useAppsFlyerParams';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { unlessThere } from '../../store/requests/unlessThere';
import type { AnswerOf } from '../../store/requests/writes';
import { post as signup } from '../../store/resources/signup';
import { post as addStudent, look, patch } from '../../store/resources/students';
import { show } from '../../store/slices/snack';
import { addStudentBody, type Child, correctionBody, findByName, findMade, isAsTyped, signupBody } from './bodies';

/**
 * Makes one child, however many tries it takes: nobody can remove a second one. The first child of a family completes its
 * sign-up.
 */
export function useMakeChild(isFirst: boolean, onMade: (id: Id) => void) {
  const auth = useAppSelector((state) => state.auth);
  const dispatch = useAppDispatch();
  const installation = useAppsFlyerParams();
  // Any of these tries may have made the child, though its answer got lost.
  const [tries, setTries] = useState<string[]>([]);

  // The id travels beside the request, so `onMade` gets it without reading the correction's
  // answer.
  const correcting = useRequest<typeof patch, Id>((_, id) => onMade(id));
  const finish = (made: StudentRecord | undefined, typed: Child) => {
    if (made && !isAsTyped(made, typed))
      correcting.send({ action: patch, id: made.id, body: correctionBody(typed) }, made.id);
    else if (made) onMade(made.id);
  };
  const adding = useRequest<typeof addStudent, Child>(finish);
  // Falls back on the first student where no tried name fits. An empty list leaves `undefined`,
  // and then `finish` does nothing.
  const signingUp = useRequest<typeof signup, Child>(({ students }, typed) =>
    finish(findMade(students, tries) ?? students[0], typed),
  );

  const make = (child: Child) => {
    const { name } = child;
    if (auth.userId === undefined) return;
    // A name tried before passes: if "Asha" was sent and her answer lost, the list may hold her by
    // now, and the second press has to find her instead of being refused.
    if (!isFirst && !tries.includes(name) && findByName(auth.students, name)) {
      dispatch(show({ type: 'error', message: `${name} already added!` }));
      return;
    }
    // `tries` shows the new name only after the next render, while the answers built below need it
    // at once.
    const names = [...tries, name];
    setTries(names);
    const family = look({ parent_id: auth.userId, with_products: true });
    if (isFirst) {
      const answer = (students: AnswerOf<typeof signup>['students']) => {
        const made = findMade(students, names);
        return made && { parent: auth.parent ?? made.parent, students };
      };
      const action = unlessThere(signup, family, answer, true);
      const tells = { event: EVENTS.SIGNUP_COMPLETED, attributes: { source: auth.loginType } };
      signingUp.send({ action, body: signupBody(child, auth, installation), tells }, child);
    } else {
      const action = unlessThere(addStudent, family, (students) => findMade(students, names), true);
      adding.send({ action, body: addStudentBody(child, auth.userId) }, child);
    }
  };
  return { isBusy: adding.isBusy || signingUp.isBusy || correcting.isBusy, make };
}
