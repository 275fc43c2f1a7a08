/*
 * Sends links through findTarget and checks both ways of opening what it finds: the state that
 * linkState gives an app just starting, and the arguments that linkNavArgs gives to `navigate` in
 * a running one. `outline` and `way` flatten these nested structures into short strings, so that a
 * case fits in a row of text. The later tests look at the parameters a screen gets and at the
 * child a link is for. All of them share one family, whose first child is the active one.
 */
import type { InitialState } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { DEEP_LINK_UNIVERSAL_URL } from '../../constants/config';
import type { StudentRecord } from '../../constants/records';
import { ALL_ROUTES } from '../../routes/define';
import { findTarget, linkNavArgs, linkState, type Target } from './target';

const teacher = { id: 't-7', chat_enabled: true };
/**
 * The first child has both the flag and the enrolment id that tabsOf asks for, and so three
 * progress tabs; the second has neither, and one tab. The second id is a number while a link
 * carries text: `apid=102` has to find it all the same.
 */
const family = [
  {
    id: 'st-101',
    name: 'Asha',
    enrolled_in_intel: true,
    intel_enrollment_id: 'enr-101',
    enrolled_courses: [{ course_type: 'math', teacher }],
  },
  { id: 102, name: 'Ben', enrolled_courses: [] },
] as unknown as StudentRecord[];

/** For a family whose first child is active. */
const read = (url: string) => findTarget(url, { students: family, activeProfileId: 'st-101' }) as Target;

/** `a(b) c`: the routes of a state from below to the top, in brackets what each of them holds. */
const outline = (state?: InitialState): string =>
  (state?.routes ?? []).map(({ name, state }) => (state ? `${name}(${outline(state)})` : name)).join(' ');

/** The way to the screen that is opened, and what the screen gets. */
function way([name, params]: readonly [name: string, params?: object, options?: object]): [string, unknown] {
  // Arguments for a nested screen name the outer navigator first and carry the rest in `screen`
  // and `params`. The recursion follows them down: main-stack, home-tabs, play-screen becomes
  // "main-stack home-tabs play-screen", with the innermost params beside it.
  const inner = params as { screen?: string; params?: object; pop?: boolean } | undefined;
  // A level without `screen` is the destination, so a route that took a parameter of that name
  // would be misread here.
  if (!inner?.screen) return [name, params];
  // Checked at each navigator on the way: with `pop`, `navigate` goes back to a screen that is
  // already in the stack instead of putting a second one on top.
  expect(inner.pop).toBe(true);
  const [rest, own] = way([inner.screen, inner.params]);
  return [`${name} ${rest}`, own];
}

/**
 * Two routes side by side in the main stack, the later one on top; a tab is a single route further
 * inside, with nothing over it.
 */
const above = (home: string, screen: string) => `main-stack(${home} ${screen})`;
const tab = (screen: string) => `main-stack(home-tabs(${screen}))`;
const PLAY = 'home-tabs(play-screen)';
const LEARN = 'home-tabs(learn-screen)';
const ACCOUNT = 'home-tabs(account-screen)';

/**
 * Sheets and cards lie in the root stack, so "practice-tables" stands beside main-stack(...) and
 * not within it. A bare "home-tabs" names no tab and leaves the choice to the navigator. The third
 * column has nothing beneath the screen, because a running app keeps what is already there.
 */
const CASES: [path: string, starts: string, opens: string][] = [
  ['play', tab('play-screen'), 'main-stack home-tabs play-screen'],
  ['numdojo', above(PLAY, 'num-dojo'), 'main-stack num-dojo'],
  ['tables', `main-stack(${PLAY}) practice-tables`, 'practice-tables'],
  ['set-reminder', above(PLAY, 'num-dojo-reminder'), 'main-stack num-dojo-reminder'],
  ['nd-summary', above(PLAY, 'num-dojo-summary'), 'main-stack num-dojo-summary'],
  ['learn', tab('learn-screen'), 'main-stack home-tabs learn-screen'],
  ['learn/math-course', above(LEARN, 'math-course-overview-screen'), 'main-stack math-course-overview-screen'],
  ['learn/coding-course', above(LEARN, 'coding-course-overview-screen'), 'main-stack coding-course-overview-screen'],
  ['demo-form', above(LEARN, 'demo-form'), 'main-stack demo-form'],
  ['orva-screen', above(LEARN, 'orva-screen'), 'main-stack orva-screen'],
  ['teacher-profile', above(LEARN, 'teacher-profile'), 'main-stack teacher-profile'],
  ['elective', above(LEARN, 'elective'), 'main-stack elective'],
  ['electives', above(LEARN, 'electives'), 'main-stack electives'],
  ['phone-verification', above('home-tabs', 'phone-verification-screen'), 'main-stack phone-verification-screen'],
  ['wins', tab('wins'), 'main-stack home-tabs wins'],
  ['timeline', tab('progress-tabs(timeline-screen)'), 'main-stack home-tabs progress-tabs timeline-screen'],
  [
    'monthly-reports',
    tab('progress-tabs(monthly-reports-screen)'),
    'main-stack home-tabs progress-tabs monthly-reports-screen',
  ],
  ['mpr', above('home-tabs', 'mpr-screen'), 'main-stack mpr-screen'],
  ['nd-progress', tab('progress-tabs(nd-progress-screen)'), 'main-stack home-tabs progress-tabs nd-progress-screen'],
  ['ptm-report', above('home-tabs', 'ptm-report'), 'main-stack ptm-report'],
  ['achievement', 'main-stack(home-tabs(progress-tabs(timeline-screen))) achievement-screen', 'achievement-screen'],
  ['ptm-details', 'main-stack(home-tabs) ptm-details-bsheet', 'ptm-details-bsheet'],
  ['referral', above('home-tabs', 'parent-referral'), 'main-stack parent-referral'],
  ['account', tab('account-screen'), 'main-stack home-tabs account-screen'],
  ['student-profile', above(ACCOUNT, 'student-profile'), 'main-stack student-profile'],
  ['chat', above(LEARN, 'chat-with-teacher'), 'main-stack chat-with-teacher'],
  ['stories', above(ACCOUNT, 'stories-main'), 'main-stack stories-main'],
  [
    'classes-info',
    above('home-tabs', 'class-balance-and-payments-screen'),
    'main-stack class-balance-and-payments-screen',
  ],
];

// The same target goes through both functions, so a row fails if either of them disagrees with the
// route's definition.
test.each(CASES)('a link to %s opens its screen, with its tab beneath when the app starts', (path, starts, opens) => {
  // The path may stand after an empty host, or be the host itself with a slash behind it, or
  // follow the web address, or have a fragment after it. None of these has a query, since a query
  // would take away the tab beneath.
  const forms = [
    `pendra:///${path}`,
    `pendra://${path}/`,
    `${DEEP_LINK_UNIVERSAL_URL}/${path}`,
    `pendra:///${path}#top`,
  ];
  for (const url of forms) {
    expect(outline(linkState(read(url)))).toBe(starts);
    expect(way(linkNavArgs(read(url)))).toEqual([opens, {}]);
  }
});

// A new route with a link fails here until it gets a row. Both lists are sorted because definition
// order doesn't matter; a path that two routes share shows up as well, since duplicates are kept.
test('every screen that has a link has a case above', () => {
  expect(ALL_ROUTES.flatMap(({ link }) => link?.path ?? []).sort()).toEqual(CASES.map(([path]) => path).sort());
});

// Child 102 has only the nd-progress tab. For monthly-reports findTarget therefore puts the
// progress tabs themselves in place of the missing one, and the state names no tab inside them.
test('a link to a page that the child doesn’t have leads to what it has there', () => {
  expect(outline(linkState(read('pendra:///monthly-reports?apid=102')))).toBe(tab('progress-tabs'));
  expect(outline(linkState(read('pendra:///nd-progress?apid=102')))).toBe(tab('progress-tabs(nd-progress-screen)'));
});

// Without the query the same path has play-screen beneath, as its row above shows.
test('a query leaves the tab beneath to the child', () => {
  expect(outline(linkState(read('pendra:///numdojo?apid=102')))).toBe(above('home-tabs', 'num-dojo'));
});

// `read` casts its result, so the types don't show that null is possible.
test.each(['pendra:///nowhere', 'pendra://', 'https://elsewhere.example/numdojo', 'fb1://authorize#token'])(
  'the address %s opens nothing',
  (url) => expect(read(url)).toBe(null),
);

// Each value is judged alone, after decoding: "%2E%2E" is refused like "..", and a lone "%" can't
// be decoded, becomes empty and is left out. A key given twice is dropped altogether. linkParams
// goes through the route's checks and not through the query, so `route` and `__proto__` are never
// copied. An id also has to belong to this family: "t-7" teaches Asha, "t-8" nobody.
test.each([
  ['ptm-report?ptmId=pt-1', { ptmId: 'pt-1' }],
  ['ptm-report?ptmId=../x', {}],
  ['ptm-report?ptmId=%2E%2E', {}],
  ['ptm-report?ptmId=1&ptmId=2', {}],
  ['ptm-report?ptmId=%', {}],
  ['ptm-report?ptmId=&route=x&__proto__=1', {}],
  ['ptm-report?apid=102&sessionId=1', {}],
  ['student-profile?studentId=102', { studentId: '102' }],
  ['student-profile?studentId=st-9', {}],
  ['mpr?month=JAN&year=2026', { month: 'JAN', year: '2026' }],
  ['mpr?month=jan&year=26', {}],
  ['achievement?ts=1736000000&type=BELT_WON', { ts: '1736000000', type: 'BELT_WON' }],
  ['chat?teacherId=t-7', { teacherId: 't-7' }],
  ['chat?teacherId=t-8', {}],
  [
    'phone-verification?source=Num%20Dojo&countryId=IN&redirectTo=num-dojo',
    { source: 'Num Dojo', countryId: 'IN', redirectTo: 'num-dojo' },
  ],
  ['phone-verification?redirectTo=logout&source=Bank&countryId=toString', {}],
])('of %s the screen gets %j', (link, params) => {
  // `apid` never shows up here, because findTarget takes it out of the parameters to choose the
  // child.
  expect(read(`pendra:///${link}`).params).toEqual(params);
});

// An unknown `apid` falls back to the active child, except on a link for enrolled children, which
// then leads nowhere. The id comes back as the record has it: 102 is a number again.
test.each([
  ['wins', 'st-101'],
  ['wins?apid=102', 102],
  ['wins?apid=nobody', 'st-101'],
  ['classes-info', 'st-101'],
  ['classes-info?apid=st-101', 'st-101'],
  // Of no use to a child without classes.
  ['classes-info?apid=102', undefined],
  ['classes-info?apid=nobody', undefined],
])('the link %s is for the child %s', (link, child) => {
  // The question mark is for the links that lead nowhere: their null becomes the undefined of the
  // table.
  expect(read(`pendra:///${link}`)?.childId).toBe(child);
});
