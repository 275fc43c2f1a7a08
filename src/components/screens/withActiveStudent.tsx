import type { RouteProp } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import type { Id, StudentRecord } from '../../constants/records';
import { useGetActiveStudent } from '../../hooks/useGetActiveStudent';
import { useHeld } from '../../hooks/useHeld';
import { useAppSelector } from '../../store/hooks';
import { findActiveStudent } from '../../utils/students';

export type ActiveStudentProps = { student: StudentRecord };

type Params = Record<string, unknown> | undefined;
type Given = { route: RouteProp<Record<string, Params>> };

/** The child who was active when the screen got what it was opened with. Others may have their turn since. */
function useChildAtOpening(params: Params): Id | undefined {
  const active = useGetActiveStudent()?.id;
  const [opened, setOpened] = useState({ params, by: active });
  if (opened.params === params) return opened.by;
  setOpened({ params, by: active });
  return active;
}

/**
 * Hands the screen its child: a tab whoever is active, any other screen the one for whom it was opened. For another
 * child, and for another value of what a link may name, it begins afresh in its place.
 */
export function withActiveStudent<Props extends object>(
  Component: ComponentType<Props & ActiveStudentProps>,
  { isTab = false, takes = {} }: { isTab?: boolean; takes?: object } = {},
) {
  return function WithActiveStudent(props: Given) {
    const { params } = props.route;
    const active = useHeld(useGetActiveStudent()?.id);
    const opener = useChildAtOpening(params);
    const id = isTab ? active : opener;
    const student = useAppSelector(({ auth }) => findActiveStudent(auth.students, id));
    if (!student) return null;
    const named = Object.keys(takes).map((name) => params?.[name]);
    return <Component key={[id, ...named].join()} {...(props as unknown as Props)} student={student} />;
  };
}
