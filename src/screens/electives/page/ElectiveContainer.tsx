/*
 * Shows the page of one elective, found by the route's id in the student's list of electives.
 * ElectiveContainer loads the list and chooses between the page and NoElective; Page turns the
 * record into sections and puts the assigning bar or the demo bar below them. Which sections are
 * in view is tracked by the list and shared through InView, so each Section can tell its component
 * whether it is on screen.
 */
import { memo, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../../components/boundary/CardBoundary';
import { DemoStatusBar } from '../../../components/demo-status-bar/DemoStatusBar';
import { FlatListScreen } from '../../../components/screens/FlatListScreen';
import type { StudentRecord } from '../../../constants/records';
import { useInsets } from '../../../device/insets';
import { useOpenRoute } from '../../../hooks/openRoute';
import { InView, useIsInView, useItemsInView } from '../../../hooks/useItemsInView';
import { useResource } from '../../../hooks/useResource';
import { type ELECTIVE_SCREEN, LEARN_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import type { ElectiveRecord, ElectivesCurriculum } from '../../../store/resources/electives';
import { useTheme } from '../../../theme/useTheme';
import { getElectiveDataFromAllElectives, getElectivesData } from '../electivesData';
import { Assign } from './Assign';
import { NoElective } from './NoElective';
import { type ElectiveSection, getFlatListDataForElective } from './sections';

/**
 * Without an enrolment id there is no list to look in, so the student is sent to the learn screen.
 * That happens in an effect, since navigating during a render isn't allowed.
 */
export function ElectiveContainer({ route, student }: ScreenProps<typeof ELECTIVE_SCREEN>) {
  const { intel_enrollment_id: enrolmentId } = student;
  const { resource, data, load } = useResource('electives', enrolmentId, { reads: 'due' });
  const open = useOpenRoute();
  const leave = useEffectEvent(() => open(LEARN_SCREEN));
  useEffect(() => {
    if (!enrolmentId) leave();
  }, [enrolmentId]);

  // A route without params gives an empty id, which is then looked up like any other.
  const id = route.params?.id ?? '';
  const elective = data && getElectiveDataFromAllElectives(data, id);
  // Missing is only said once the resource has been processed. Until then elective is undefined as
  // well, but Page is drawn and the list screen deals with the loading.
  const isMissing = resource.isProcessed && !elective;
  // A link may lead to an elective that is newer than the list.
  const lookAgain = useEffectEvent(() => {
    // Runs on mount and when the id changes, not when a load ends. If the list still lacks the
    // elective after the second look, NoElective stays and no further load starts, so this can't
    // loop.
    if (isMissing) load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each elective, before anybody sees that it is missing.
  useLayoutEffect(() => lookAgain(), [id]);

  if (isMissing) return <NoElective />;
  return <Page resource={resource} onRefresh={load} student={student} curriculum={data} elective={elective} />;
}

/**
 * Both curriculum and elective are undefined while the first load runs; Page then has no sections.
 */
type Props = {
  resource: Parameters<typeof FlatListScreen>[0]['resource'];
  onRefresh: () => void;
  student: StudentRecord;
  curriculum?: ElectivesCurriculum;
  elective?: ElectiveRecord;
};

function Page({ resource, onRefresh, student, curriculum, elective }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const [inView, viewability] = useItemsInView(30);
  // Reported by the demo bar once it is laid out. The list's footer takes this height so that the
  // last section can be scrolled clear of the bar; it is 0 until then.
  const [barHeight, setBarHeight] = useState(0);
  // The elective on the page is left out of the others offered below it, by its own id and not the
  // route's.
  const sections =
    curriculum && elective
      ? getFlatListDataForElective({
          data: elective,
          remElectives: getElectivesData(curriculum, elective.tov_program.id),
          allElectives: curriculum,
        })
      : [];
  // Decides which bar is drawn: Assign inside the list screen for an enrolled student,
  // DemoStatusBar beside it for others. Never both.
  const isEnrolled = student.enrolled_in_intel;
  // Without permissions the bar gets no access and an empty code and reason, so its button is
  // shown disabled.
  const may = elective?.permissions?.can_assign;
  return (
    <View style={styles.fill}>
      <InView value={inView}>
        <FlatListScreen<ElectiveSection>
          resource={resource}
          renderMode={elective ? 'lite' : 'strict'}
          onRefresh={onRefresh}
          wayOut="light"
          getData={() => sections}
          renderItem={renderSection}
          bounces={false}
          overScrollMode="never"
          initialNumToRender={3}
          windowSize={21}
          // A film that was started goes on when somebody scrolls back to it.
          removeClippedSubviews={false}
          {...viewability}
          ListFooterComponent={<View style={{ height: isEnrolled ? GUTTER : barHeight }} />}
          renderSiblings={
            elective && isEnrolled
              ? () => (
                  <View style={{ paddingBottom: bottom ? 0 : GUTTER / 2 }}>
                    <Assign
                      canAssign={may?.access === true}
                      code={may?.code ?? ''}
                      reason={may?.reason ?? ''}
                      studentName={student.name ?? ''}
                      studentId={student.intel_enrollment_id ?? ''}
                      courseName={elective.tov_program.name ?? ''}
                      programId={elective.tov_program.id}
                    />
                  </View>
                )
              : undefined
          }
        />
      </InView>
      {!isEnrolled && <DemoStatusBar homeTabs={false} onHeightChange={setBarHeight} />}
    </View>
  );
}

/**
 * Defined outside Page so that the list gets the same function on each render and has no cause to
 * redraw its rows for it.
 */
const renderSection = ({ item }: { item: ElectiveSection }) => <Section section={item} />;

/**
 * Memo skips a redraw only while the section object is the same one. A change of visibility still
 * gets through, because useIsInView is read inside. The boundary wraps each section by itself, so
 * one that fails to render doesn't take its neighbours with it.
 */
const Section = memo(function Section({
  section: { id, Component, marginBottomX, props },
}: {
  section: ElectiveSection;
}) {
  const { LAYOUT, CLRS } = useTheme();
  const isInViewPort = useIsInView(id);
  return (
    <View style={{ backgroundColor: CLRS.WHITE, paddingBottom: marginBottomX * LAYOUT.GUTTER }}>
      <CardBoundary>
        <Component {...props} isInViewPort={isInViewPort} />
      </CardBoundary>
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
