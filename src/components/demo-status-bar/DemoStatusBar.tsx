import { useEffect, useEffectEvent } from 'react';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useNow } from '../../hooks/useNow';
import { useResource } from '../../hooks/useResource';
import { WITH_PRODUCTS } from '../../store/resources/students';
import { useTheme } from '../../theme/useTheme';
import { getAvailableProducts, isUpcomingDemo } from '../../utils/demoProducts';
import { BookDemo } from './BookDemo';
import { DemoTime } from './DemoTime';

type Props = {
  /** Shows a booked class in place of the invitation. */
  showDemoTime?: boolean;
  /** How much of the screen's end it covers, without the home bar. */
  onHeightChange: (height: number) => void;
  infoText?: string;
  /** It stands right above the tabs; else it keeps clear of the home bar. */
  homeTabs?: boolean;
  /** In a sheet, which leaves first. */
  closeBottomSheet?: (after: () => void) => void;
};

/** The way to a free class, for children without live classes; or the class that is booked. */
export function DemoStatusBar({
  showDemoTime = false,
  onHeightChange,
  infoText = 'Pick your preferred\nday and time:',
  homeTabs = true,
  closeBottomSheet,
}: Props) {
  const { GUTTER, BTN_DEPTH } = useTheme().LAYOUT;
  const { id: studentId } = useActiveStudent();
  const { data: student } = useResource('students', studentId, { query: WITH_PRODUCTS, reads: 'due' });
  const now = useNow(30_000);

  const isBooked = showDemoTime && isUpcomingDemo(student?.products, now) === true;
  const canBook = !!student && getAvailableProducts(student, now).length > 0;
  const height = isBooked ? 2.75 * GUTTER : canBook ? 4 * GUTTER + BTN_DEPTH : 0;
  const report = useEffectEvent(onHeightChange);
  useEffect(() => report(height), [height]);

  if (student && isBooked) return <DemoTime student={student} homeTabs={homeTabs} />;
  if (!canBook) return null;
  return <BookDemo studentId={studentId} infoText={infoText} homeTabs={homeTabs} closeBottomSheet={closeBottomSheet} />;
}
