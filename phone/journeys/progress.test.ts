/*
 * Goes through the Progress tab and the screens around it: a day of the timeline, the score of a
 * session, the monthly report, a meeting, and the timeline of a child whose enrolment changes.
 * State and replies of the service are set through `control` before the step that needs them. Web
 * pages inside the app are played by `post`, which hands over the messages such a page would send.
 */
import { test } from '../test.ts';

const ASHA = { as: 'par-1', child: 'st-101' };

test('a day of the timeline, and the score of a session', async ({ open, control }) => {
  // A timeline that was never visited lies under a veil with "Activate Now", which would keep the
  // presses below from reaching it.
  await control('state', { timeline_visited: { 'enr-101': true } }, 'PATCH');
  const phone = await open(ASHA);
  await phone.press('Progress');
  await phone.press('18. Fractions, 19. Decimals');
  await phone.see('17/20');
  await phone.press('Maths with Priya Nair');
  await phone.gone('17/20');
  // The page of the player fails once, so the first opening ends at Retry and the second attempt
  // loads.
  await control('answers', { method: 'GET', path: '/trel-question-player/v1.0.0/index.html', status: 500, times: 1 });
  await phone.press('Bridge crossing');
  await phone.press('Retry');
  await phone.gone('Retry');
  await phone.see('Solved without Valid Justification');
  // A higher page takes the words below it out of sight.
  await phone.post('{"messageId":"HEIGHT_CHANGED","height":900}');
  await phone.gone('Solved without Valid Justification');
  await phone.press('Bridge crossing, close');
  await phone.press('ND Progress');
  await phone.press("Y'day: 84");
  await phone.see('Review 3 incorrects');
  await phone.back();
  await phone.see('SCORE GRAPH');
});

test('a month’s report, and a meeting that is moved', async ({ open, control, service }) => {
  // The report has moved to another host.
  const report = { method: 'GET', path: '/progress-report/*' };
  const headers = { location: `${service.url}/progress-report/enr-101?moved=1` };
  // Answers only the address with `moved=1`, to which the redirect below leads. The text is there
  // only if the app follows the redirect.
  await control('answers', { ...report, query: { moved: '1' }, text: 'November' });
  await control('answers', { ...report, status: 302, headers, times: 1 });
  const phone = await open({ ...ASHA, buildType: 'PRODUCTION', link: 'pendra:///monthly-reports' });
  await phone.press('Monthly Progress, Nov 2026');
  await phone.see('Monthly progress report');
  await phone.pass(2000);
  // The page itself reports that it was closed, and the rating comes after that.
  await phone.post('{"type":"MPR_CLOSED"}');
  await phone.press('4 stars');
  await phone.type('Clear');
  await phone.press('Submit Rating');
  await phone.see('Thanks for the feedback!');

  phone.openLink('pendra:///ptm-details');
  await phone.press('Reschedule');
  await phone.type('Doctor');
  await phone.press('Submit');
  await phone.see('Request Sent!');
});

test('a child who is enrolled while the app is closed, or away, has a timeline', async ({ open, control }) => {
  const enrol = (enrolled_in_intel: boolean) =>
    control('state', { students: { 'st-101': { enrolled_in_intel } } }, 'PATCH');
  await enrol(false);
  // The first run stores the child as not enrolled. The second has to ask again, and not rely on
  // that.
  const before = await open(ASHA);
  await before.press('Progress');
  await before.gone('Reports');
  await enrol(true);
  const phone = await open();
  await phone.press('Progress');
  await phone.see('Reports');

  phone.background();
  await enrol(false);
  // The enrolment ends while the app is in the background, and eleven minutes pass before it
  // returns. Reports has to go without a restart.
  await phone.pass(11 * 60_000);
  phone.foreground();
  await phone.gone('Reports');
});
