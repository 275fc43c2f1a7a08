import { Container } from '../../../components/Container';
import { Separator } from '../../../components/Separator';
import type { RescheduleClassInfo } from '../useRescheduleClassInfo';
import { Title } from './BackgroundShapes';
import { SlotsContainer } from './SlotsContainer';

export function RescheduleView({ info }: { info: RescheduleClassInfo }) {
  const { calendarRange, availableCoursesAndReschedules: courses, isCourseSelection } = info;
  const type = (!isCourseSelection && courses?.[0]?.courseType) || '';
  return (
    <>
      <Title>{`Select the ${type && `${type} `}class\nyou want to reschedule:`}</Title>
      <Container inherit={false}>
        {calendarRange && courses && <SlotsContainer info={info} calendarRange={calendarRange} />}
        <Separator heightX={1.5} />
      </Container>
    </>
  );
}
