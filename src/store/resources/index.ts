/*
 * Gathers the resource modules into one object and works out, while it loads, which resource each
 * action type belongs to. `ownersOf` walks the `ACTIONS` of each module once and fills a map from
 * the action's text to the module's key; `ownerOf` then only looks up a creator's `type` in that
 * map. A module has to be listed in `resources` for its actions to have an owner.
 */
import * as appRating from './appRating';
import * as beltPreviousProgram from './beltPreviousProgram';
import * as beltProgramSummary from './beltProgramSummary';
import * as classBalanceAndPayments from './classBalanceAndPayments';
import * as courses from './courses';
import * as electives from './electives';
import * as emailOtpGenerate from './emailOtpGenerate';
import * as emailOtpValidate from './emailOtpValidate';
import * as feedbacks from './feedbacks';
import * as feeds from './feeds';
import * as games from './games';
import * as hwRequests from './hwRequests';
import * as learnositySessions from './learnositySessions';
import * as learnosityWidgets from './learnosityWidgets';
import * as login from './login';
import * as logout from './logout';
import * as mpr from './mpr';
import * as otp from './otp';
import * as parents from './parents';
import * as phoneOtpValidate from './phoneOtpValidate';
import * as progress from './progress';
import * as pstCategories from './pstCategories';
import * as ptm from './ptm';
import * as ptsPacks from './ptsPacks';
import * as ptsSteps from './ptsSteps';
import * as ptsThreads from './ptsThreads';
import * as questionSignedKey from './questionSignedKey';
import * as questions from './questions';
import * as rescheduleCancelPTM from './rescheduleCancelPTM';
import * as rescheduleConfig from './rescheduleConfig';
import * as rescheduleHistory from './rescheduleHistory';
import * as rescheduleSlots from './rescheduleSlots';
import * as sessionReviews from './sessionReviews';
import * as signup from './signup';
import * as slots from './slots';
import * as stoneCategoryExpansion from './stoneCategoryExpansion';
import * as streakSummary from './streakSummary';
import * as students from './students';
import * as tasks from './tasks';
import * as ticket from './ticket';
import * as timeline from './timeline';
import * as trelChapters from './trelChapters';
import * as trelCurriculum from './trelCurriculum';
import * as trelDetails from './trelDetails';
import * as trelLearnosityItems from './trelLearnosityItems';
import * as trelNodes from './trelNodes';
import * as trelStudentPrograms from './trelStudentPrograms';
import * as trelWorksheetAttempts from './trelWorksheetAttempts';
import * as trelWorksheets from './trelWorksheets';
import * as upcomingPTM from './upcomingPTM';
import * as winsSummary from './winsSummary';

/** Every resource of the service, under the key of its slice. */
export const resources = {
  appRating,
  beltPreviousProgram,
  beltProgramSummary,
  classBalanceAndPayments,
  courses,
  electives,
  emailOtpGenerate,
  emailOtpValidate,
  feedbacks,
  feeds,
  games,
  hwRequests,
  learnositySessions,
  learnosityWidgets,
  login,
  logout,
  mpr,
  otp,
  parents,
  phoneOtpValidate,
  progress,
  pstCategories,
  ptm,
  ptsPacks,
  ptsSteps,
  ptsThreads,
  questionSignedKey,
  questions,
  rescheduleCancelPTM,
  rescheduleConfig,
  rescheduleHistory,
  rescheduleSlots,
  sessionReviews,
  signup,
  slots,
  stoneCategoryExpansion,
  streakSummary,
  students,
  tasks,
  ticket,
  timeline,
  trelChapters,
  trelCurriculum,
  trelDetails,
  trelLearnosityItems,
  trelNodes,
  trelStudentPrograms,
  trelWorksheetAttempts,
  trelWorksheets,
  upcomingPTM,
  winsSummary,
};

/**
 * Follows the keys of the object, so a module added to `resources` joins this union by itself.
 */
type Resource = keyof typeof resources;

/** Two resources with one text in their `ACTIONS` would take each other's answers. */
function ownersOf(entries: [string, { ACTIONS: object }][]) {
  // From an action's text to the key of its module: "COURSES_PATCH_ALL_FAILURE", for one, leads to
  // "courses".
  const owners = new Map<string, string>();
  for (const [key, { ACTIONS }] of entries)
    for (const type of Object.values(ACTIONS)) {
      // The check also trips when one module has the same text under two names; the message then
      // gives the same key twice. As it runs while the module loads, a clash shows at the first
      // import and not at the first request.
      if (owners.has(type)) throw new Error(`"${type}" is an action of ${owners.get(type)} and of ${key}`);
      // Has to follow the check: set before it, each text would find itself in the map and throw.
      owners.set(type, key);
    }
  // `Object.entries` widens the keys to plain strings, so the map is filled as such. The cast
  // holds only as long as the entries come from `resources`.
  return owners as Map<string, Resource>;
}
/**
 * Built once, so `resources` has to be complete by here. A type that no module lists gives
 * undefined, though `ownerOf` is typed to return a key: pass it only creators of these resources.
 */
const owners = ownersOf(Object.entries(resources));

/** In whose slice the records of this creator lie. */
export const ownerOf = ({ type }: { type: string }) => owners.get(type) as Resource;
