import { AppBar } from '../../components/AppBar';
import { SimpleScreen } from '../../components/screens/SimpleScreen';
import type { StudentRecord } from '../../constants/records';
import { useZone } from '../../hooks/useZone';
import type { CLASS_BALANCE_AND_PAYMENTS_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { getShortName } from '../../utils/students';
import { ClassBalanceAndPayments } from './ClassBalanceAndPayments';
import { useClassBalanceDataHook } from './useClassBalanceDataHook';
import { useClassBalanceHook } from './useClassBalanceHook';

/** For the child that the screen was opened with, else for the active one. */
export function ClassBalanceAndPaymentsContainer({
  route,
  student,
}: ScreenProps<typeof CLASS_BALANCE_AND_PAYMENTS_SCREEN>) {
  const child = route.params?.student ?? student;
  const zone = useZone();
  return <BalanceOf key={`${child.id} ${zone}`} student={child} />;
}

function BalanceOf({ student }: { student: StudentRecord }) {
  const data = useClassBalanceDataHook({ studentId: student.id });
  // Here and not in the view: a failure takes that away, and "Retry" brings back what was open.
  const shown = useClassBalanceHook(data);
  return (
    <>
      <AppBar title={getShortName(student.name)} />
      <SimpleScreen
        resource={data.resource}
        onRefresh={data.fetchData}
        renderScreen={() =>
          data.enrolledCourses.length > 0 && (
            <ClassBalanceAndPayments
              {...shown}
              enrolledCourses={data.enrolledCourses}
              isProcessing={data.isProcessing}
            />
          )
        }
      />
    </>
  );
}
