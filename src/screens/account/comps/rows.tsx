/*
 * Holds the entry rows of the account page, each of which opens a route on a press. Rows about a
 * child first settle which child is meant: if that is clear they open the target directly, else
 * they open a selection sheet and hand it the target's ROUTE as redirectTo, together with the
 * children to choose from. Whether a row appears at all is decided by ProfileContainer, not here.
 */
import { EntryRow } from '../../../components/EntryRow';
import { ShimmerTag } from '../../../components/ShimmerTag';
import type { StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import {
  RED_PLANET_IMG,
  VALUE_PROP_ICON_HELP_IMG,
  VALUE_PROP_ICON_PRICING_PURPLE_IMG,
  VALUE_PROP_ICON_PROFILE_IMG,
  VALUE_PROP_ICON_RESCHEDULE_IMG,
} from '../../../img';
import {
  CLASS_BALANCE_AND_PAYMENTS_SCREEN,
  PARENT_REFERRAL_SCREEN,
  PST_ISSUE_SELECTION_SCREEN,
  PTS_PLAN_TESTING_SCREEN,
  PTS_TESTING_SCREEN,
  RESCHEDULE_CLASS_SCREEN,
  RESCHEDULE_STUDENT_SELECTION_BSHEET,
  STORIES_MAIN_SCREEN,
  STUDENT_SELECTION_BSHEET,
} from '../../../routes';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { updateClassesInfoVisited } from '../../../store/slices/appActions';
import { useTheme } from '../../../theme/useTheme';

/** The children that the row is about; with several of them it asks for which one. */
type Props = { students: StudentRecord[] };

export function RescheduleClass({ students }: Props) {
  const open = useOpenRoute();
  // Undefined for an empty list, hence the optional access below; such a list would end up at the
  // sheet.
  const [student] = students;
  // Being the only child is not enough: one whose is_student_reschedule_enabled is off goes to the
  // sheet too, just as two or more children do.
  const press = () => {
    if (students.length === 1 && student?.is_student_reschedule_enabled) open(RESCHEDULE_CLASS_SCREEN, { student });
    else open(RESCHEDULE_STUDENT_SELECTION_BSHEET, { redirectTo: RESCHEDULE_CLASS_SCREEN.ROUTE, students });
  };
  return <EntryRow text="Reschedule class" picture={VALUE_PROP_ICON_RESCHEDULE_IMG} onPress={press} />;
}

export function ClassBalanceAndPayments({ students }: Props) {
  const open = useOpenRoute();
  const dispatch = useAppDispatch();
  const isVisited = useAppSelector(({ app }) => app.isClassesInfoScreenVisited);
  // The visit is recorded on the press, before any route opens, so it counts even if the parent
  // leaves the selection sheet without choosing. Once the flag is set, later presses dispatch
  // nothing.
  const press = () => {
    if (!isVisited) dispatch(updateClassesInfoVisited(true));
    if (students.length === 1) open(CLASS_BALANCE_AND_PAYMENTS_SCREEN, { student: students[0] });
    else open(STUDENT_SELECTION_BSHEET, { redirectTo: CLASS_BALANCE_AND_PAYMENTS_SCREEN.ROUTE, students });
  };
  return <EntryRow text="Class balance & payments" picture={VALUE_PROP_ICON_PRICING_PURPLE_IMG} onPress={press} />;
}

export function ParentReferral() {
  const open = useOpenRoute();
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <EntryRow
      text="Refer friends & family"
      label="Parent Referral"
      picture={VALUE_PROP_ICON_PROFILE_IMG}
      onPress={() => open(PARENT_REFERRAL_SCREEN)}
    >
      <ShimmerTag
        text="NEW"
        renderAs="eyebrow2"
        delay={500}
        background="YELLOW_2"
        tagBorderRadius={GUTTER / 4}
        tiltedAngle={30}
      />
    </EntryRow>
  );
}

/**
 * Unlike the rows above, this one also works with no children in the list: zero or one opens the
 * helpdesk for the active student from the props, not for students[0]. From two on, the sheet
 * asks.
 */
export function HelpSupport({ students, student }: Props & { student: StudentRecord }) {
  const open = useOpenRoute();
  const press = () => {
    if (students.length <= 1) open(PST_ISSUE_SELECTION_SCREEN, { student });
    else open(STUDENT_SELECTION_BSHEET, { redirectTo: PST_ISSUE_SELECTION_SCREEN.ROUTE, students });
  };
  return <EntryRow text="Helpdesk" picture={VALUE_PROP_ICON_HELP_IMG} onPress={press} />;
}

/**
 * The text doubles as the React key, so no two tools may share one.
 */
const TOOLS = [
  { text: 'PTS Testing', picture: VALUE_PROP_ICON_HELP_IMG, route: PTS_TESTING_SCREEN },
  { text: 'PTS Plan Testing', picture: RED_PLANET_IMG, route: PTS_PLAN_TESTING_SCREEN },
  { text: 'Component Library', picture: VALUE_PROP_ICON_HELP_IMG, route: STORIES_MAIN_SCREEN },
];

/**
 * Returns a bare array without a view around it, so the rows sit beside the other rows in
 * ProfileContainer and get the same gap. The caller leaves them out of production builds.
 */
export function DeveloperTools() {
  const open = useOpenRoute();
  return TOOLS.map(({ text, picture, route }) => (
    <EntryRow key={text} text={text} picture={picture} onPress={() => open(route)} />
  ));
}
