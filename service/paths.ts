/*
 * Keeps a list of methods and paths as plain text and tells whether a request is on it. The text
 * is parsed once, when the module loads; after that isWanted cuts the asked path with the same
 * segmentsOf as the patterns and looks for one entry where both method and path fit. The order of
 * entries and the headings above them have no effect on the answer, so a new entry can go wherever
 * it reads best.
 */
import { matchPath, segmentsOf } from './core/paths.ts';

/** Every path that the app asks, whether it is built here or not. */
export const PATHS = `
Sign-in and accounts
POST /api/v1.3/login/
POST /api/v1.3/access-token/
POST /api/v1.3/logout/
POST /api/v1.3/signup/
GET /api/v1.3/students/
POST /api/v1.3/students/
GET /api/v1.3/students/{st}/
PATCH /api/v1.3/students/{st}/
PATCH /api/v1.3/parents/{par}/
POST /api/v1.3/email-otp-token/generate/
PATCH /api/v1.3/email-otp-token/validate/
GET /referral

Trel: curriculum, worksheets, electives
GET /api/v2/students/{enr}/curriculum-map/
GET /api/v2/students/{enr}/enrolledprograms/
PATCH /api/v2/students/{enr}/
PATCH /api/v2/students/{enr}/programs/{program}
GET /api/v2/students/{enr}/chapters/{chapter}/
PATCH /api/v2/students/{enr}/nodes/{node}
GET /api/v2/student-nodes/{sheet}/review
PATCH /api/v2/student-attempts/{attempt}/
PATCH /api/v2/curriculum/learnosity-sessions/{attempt}/
GET /trel-learnosity-player/v1.0.1/index.html

Daily practice and tables
GET /api/v1.3/students/{st}/feed/
PATCH /api/v1.3/student-tasks/{task}/
GET /api/v1.3/students/{st}/streak-summary/
GET /api/v1.3/students/{st}/progress/
GET /api/v1.3/student-sessions/{session}/review/
POST /api/v1.3/students/{st}/games/
POST /api/v1.3/feedbacks/
GET /api/v1.3/app-rating-feedbacks/
POST /api/v1.3/app-rating-feedbacks/

Timeline, meetings, reports
GET /api/v2.2/user-timeline/{enr}/
PATCH /api/v1/students/{enr}/
GET /api/v2/students/{enr}/disciplines/
GET /api/v1.3/ptm/student/{enr}/
PATCH /api/v1.3/ptm/classroom/
GET /api/v1.3/ptm/{meeting}/
GET /api/v2/mpr-months/{enr}/
GET /api/v2/students/{st}/question-signed-key/
GET /api/v1/curriculum/learnosity-widgets/
GET /progress-report/{enr}
GET /trel-question-player/v1.0.0/index.html

Rewards and course pages
GET /api/v1.3/students/{st}/reward-summary/
GET /api/v1.3/students/{st}/belts-summary/
GET /api/v1.3/students/{st}/rewards/
GET /api/v1.3/students/{st}/details
GET /static/website_2_0/videos/{name}
GET /static/next/_next/static/images/{name}

Demo classes
GET /api/v1.3/parents/{par}/students/{st}/demo-slots/
PATCH /api/v1.3/students/{st}/feed/
PATCH /api/v1.3/orva/parent-student/
GET /perf/us/app/orva/
GET /maps/api/place/autocomplete/json
GET /maps/api/place/details/json

Class schedule, homework, tickets
GET /api/v1.3/students/{enr}/reschedule-slots/
POST /api/v1.3/students/{enr}/student-reschedules/
GET /api/v1.3/students/{enr}/student-reschedules
GET /api/v1.3/students/{enr}/student-reschedule-config
PATCH /api/v1.3/students/{st}/course/{course}
GET /api/v1.3/students/{st}/student-courses-info-v2/
POST /api/v1.3/student-homework-requests/
GET /api/v1.3/students/{st}/ticket-categories/
PATCH /api/v1.3/students/{st}/ticket/

Developer tools
GET /api/v1.3/pts/packs/
GET /api/v1.3/pts/threads/
GET /api/v1.3/pts/steps/
GET /api/v1.3/curriculum/questions/
GET /mpr/{page}

Outside the APIs
POST /tovanalytics/v1/events
GET /static/pendra/shell/{name}
GET /media/{name}
GET /site
GET /store
`;

/**
 * Only lines with a slash right after a space are entries, so headings and empty lines fall out; a
 * heading must therefore never contain " /". "GET /site" becomes the method GET and the segments
 * of "/site". The cast relies on exactly one space in an entry: anything after a second one would
 * be lost. Mind the last slash when adding a line: the service's tests expect
 * "/api/v1.3/students/st-101" to be logged as no such path, though the same with a slash at its
 * end is listed.
 */
const wanted = PATHS.split('\n')
  .filter((line) => line.includes(' /'))
  .map((line) => line.split(' ') as [string, string])
  .map(([method, path]) => ({ method, pattern: segmentsOf(path) }));

/** False for a slip of the app; true also for what is still to be built here. */
export const isWanted = (method: string, path: string) =>
  wanted.some((one) => one.method === method && matchPath(one.pattern, segmentsOf(path)));
