/*
 * Puts the title on the coloured top and the calendar on the white part below. Until both the
 * range and the courses are known, the title stands there alone.
 */
import { View } from 'react-native';
import { Container } from '../../../components/Container';
import { Separator } from '../../../components/Separator';
import { useTheme } from '../../../theme/useTheme';
import type { RescheduleClassInfo } from '../useRescheduleClassInfo';
import { Title } from './BackgroundShapes';
import { SlotsContainer } from './SlotsContainer';

export function RescheduleView({ info }: { info: RescheduleClassInfo }) {
  const { calendarRange, availableCoursesAndReschedules: courses, isCourseSelection } = info;
  const { WHITE } = useTheme().CLRS;
  // Falls back to an empty text, so that neither "false" nor "undefined" gets into the title. Only
  // coding gives "Select the coding class"; a choice of both gives "Select the class".
  const type = (!isCourseSelection && courses?.[0]?.courseType) || '';
  return (
    <>
      <Title>{`Select the ${type && `${type} `}class\nyou want to reschedule:`}</Title>
      {/* On short phones it scrolls over the orange. */}
      <View style={{ backgroundColor: WHITE }}>
        <Container inherit={false}>
          {calendarRange && courses && <SlotsContainer info={info} calendarRange={calendarRange} />}
          <Separator heightX={1.5} />
        </Container>
      </View>
    </>
  );
}
