import type { ComponentType } from 'react';
import type { StudentRecord } from '../../constants/records';
import { useGetActiveStudent } from '../../hooks/useGetActiveStudent';
import { useHeld } from '../../hooks/useHeld';

export type ActiveStudentProps = { student: StudentRecord };

/** Hands the screen the active child; without one it draws nothing. */
export function withActiveStudent<Props extends object>(Component: ComponentType<Props & ActiveStudentProps>) {
  return function WithActiveStudent(props: Omit<Props, 'student'> & Partial<ActiveStudentProps>) {
    const student = useHeld(useGetActiveStudent());
    if (!student) return null;
    return <Component {...({ student, ...props } as unknown as Props & ActiveStudentProps)} />;
  };
}
