/*
 * Draws the catalogue of electives for one enrolment. The curriculum is read once, and the screen
 * shows a failure, the catalogue or a loader, in that order of precedence. `Catalogue` then puts
 * the child's own programs on top as the list's header, with one carousel for each course below. A
 * student without an enrolment is sent to the learn screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { Failure } from '../../components/Failure';
import { Text } from '../../components/older/Text';
import { Loader } from '../../components/older/widgets/Loader';
import { useRenderHelper } from '../../components/screens/useRenderHelper';
import { useInsets } from '../../device/insets';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { type ALL_ELECTIVES_SCREEN, LEARN_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import type { ElectivesCurriculum } from '../../store/resources/electives';
import { useTheme } from '../../theme/useTheme';
import { ElectivesCarousel } from './comps/ElectivesCarousel';
import { getElectivesGroupedbyCourseName } from './electivesData';
import type { NavType } from './openElective';
import { InfoButton } from './page/comps/InfoButton';
import { BackButton } from './page/comps/TopBar';

/** All electives: the child's own, then a row for each course. */
export function AllElectives({ route, student }: ScreenProps<typeof ALL_ELECTIVES_SCREEN>) {
  const { CLRS } = useTheme();
  const { intel_enrollment_id: enrolmentId } = student;
  // The enrolment id is the key of the resource. It can be missing, which the effect below deals
  // with.
  const { data, resource, load } = useResource('electives', enrolmentId, { reads: 'once' });
  // A failure stays until there is something better to show.
  const { shouldRenderFailure, loading } = useRenderHelper({ resource });
  const open = useOpenRoute();
  // An effect event, so that a new `open` doesn't run the effect again; only the enrolment does.
  const leave = useEffectEvent(() => open(LEARN_SCREEN));
  useEffect(() => {
    if (!enrolmentId) leave();
  }, [enrolmentId]);

  return (
    <View style={[styles.fill, { backgroundColor: CLRS.WHITE }]}>
      <TitleRow />
      {shouldRenderFailure ? (
        <View style={styles.middle}>
          <Failure onRefresh={load} isLoading={loading} />
        </View>
      ) : data ? (
        <Catalogue curriculum={data} navType={route.params?.navType} />
      ) : (
        <View style={styles.middle}>
          <Loader />
        </View>
      )}
    </View>
  );
}

/**
 * Stands outside the three states, so going back is possible while loading and after a failure.
 * The top inset is a margin, so the row keeps its full height below it: with a gutter of 16 that
 * is 56.
 */
function TitleRow() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { top } = useInsets();
  return (
    <View style={[styles.row, { height: 3.5 * GUTTER, marginTop: top, paddingHorizontal: GUTTER, gap: GUTTER }]}>
      <BackButton color={COLORS.TEXT_REGULAR} />
      <Text size="large" weight="medium" role="heading" style={styles.fill}>
        All Electives
      </Text>
      <InfoButton color={COLORS.TEXT_LIGHT} />
    </View>
  );
}

type Props = { curriculum: ElectivesCurriculum; navType?: NavType };

function Catalogue({ curriculum, navType }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  // Either list may be missing; the empty defaults keep the counts and the spreads below working.
  const { active_programs: active = [], completed_programs: completed = [] } = curriculum;
  // Spread into an array because FlatList reads its data by index. Each entry is a pair of course
  // name and electives, and the name is also the key, so it must be unique.
  const courses = [...getElectivesGroupedbyCourseName(curriculum)];
  // Rows hold carousels and are costly, so few are drawn at a time: three at first, then one per
  // batch. A window of 5 keeps the visible height and two more on either side. In the header, two
  // active and three completed programs give five cards, active first, under "2 ASSIGNED. 3
  // COMPLETED."
  return (
    <FlatList
      data={courses}
      keyExtractor={([name]) => name}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <ElectivesCarousel
          data={[...active, ...completed]}
          renderAs="category"
          navType={navType}
          categoryName={`${active.length} ASSIGNED. ${completed.length} COMPLETED.`}
        />
      }
      renderItem={({ item: [name, electives] }) => (
        <CardBoundary>
          <ElectivesCarousel data={electives} renderAs="category" navType={navType} categoryName={name} />
        </CardBoundary>
      )}
      ListFooterComponent={<View style={{ height: bottom + GUTTER / 2 }} />}
    />
  );
}

/**
 * `fill` also lets the title take the width left between the two buttons.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
