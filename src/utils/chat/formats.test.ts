/*
 * Calls the small functions behind the chat with fixed input and compares what they give: teachers
 * and lines drawn from student records, push texts, titles and times, rows, receipts, message
 * bodies, picture addresses and the homework form. The tests on messages share one line,
 * `CHANNEL`, and build their lists with `at`, whose token and text come from the same time. The
 * zone in `process.env.TZ` is shared by the whole run: it is UTC from the first test on, and a
 * test that changes it has to put it back for those below.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { StudentRecord } from '../../constants/records';
import { endsOnLeft, listed, titleCase } from '../words';
import { getChannelList } from './channels';
import { createHWFormData } from './homeworkForm';
import { bodyOf, type ChatMessage, typeOf } from './messages';
import { extractImgMsgAttributes } from './pictures';
import { getPushPayload } from './pushPayload';
import { getTimeTokens, getUnreadTeacherMsgTT } from './receipts';
import { getFineData, getSectionTitle, getTimeFromTimeToken } from './rows';
import { getTeachers, isChatEnabledForUser } from './teachers';
import { getDateFromTimeToken, INIT_TT } from './timeTokens';

const before = process.env.TZ;
beforeAll(() => {
  process.env.TZ = 'UTC';
});
afterAll(() => {
  process.env.TZ = before;
});

const CHANNEL = 't-7_par-1';
/**
 * A message with a sender. Its token is the time in milliseconds with four digits added: 09:00 on
 * 12 January 2027 gives "17997444000000001". The text is the time itself, by which the tests
 * recognise a row; `more` is spread last, so it can replace that text.
 */
const at = (time: string, uuid: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  channel: CHANNEL,
  timetoken: `${Date.parse(`${time}Z`)}0001`,
  uuid,
  message: { type: 0, content: time },
  ...more,
});

test('two children of one teacher: one chat, known by both names', () => {
  const priya = { id: 't-7', first_name: 'Priya', chat_enabled: true };
  const child = (name: string, courses: [string, object][]) => ({
    name,
    parent: { id: 'par-1' },
    enrolled_courses: courses.map(([course_type, teacher]) => ({ course_type, teacher })),
  });
  const students = [
    child('Asha', [['Math', priya]]),
    child('Ben', [
      ['math', priya],
      ['coding', priya],
      ['art', { ...priya, id: 't-9', chat_enabled: false }],
    ]),
    { name: 'Leo' },
  ] as unknown as StudentRecord[];
  // `Math` and `math` count as one stream, and both children stand under one entry of their
  // teacher.
  expect(getTeachers(students)).toEqual([{ ...priya, studentNames: ['Asha', 'Ben'], streams: ['math', 'coding'] }]);
  // One line for each course whose teacher has chat enabled: one from Asha, two from Ben. His art
  // teacher has it off, and Leo has no courses to look through.
  expect(getChannelList(students)).toEqual([CHANNEL, CHANNEL, CHANNEL]);
  expect([isChatEnabledForUser(students), isChatEnabledForUser(students.slice(2))]).toEqual([true, false]);
});

test('the teacher’s phone is told who writes, and where to', () => {
  const { pn_apns, pn_gcm } = getPushPayload(listed(['Asha', 'Ben']), 'par-1');
  expect(pn_apns.aps.alert.body).toBe("Asha and Ben's parent sent you a message.");
  expect(pn_apns.cta_list[0]?.mainCta.deeplink).toBe('vur.udevuzadivovoze://teacher/?screenName=chat&parentId=par-1');
  expect(pn_gcm.notification.link).toMatch(/\/apps\/teacher\/\?screenName=chat&parentId=par-1$/);
  expect(getPushPayload('Asha', 'par-1', 'HW').pn_gcm.notification.body).toBe(
    "Asha's parent sent you a Homework Request.",
  );
});

// A small word such as "and" stays small in the middle, but not at either end: "the end of" gives
// "The End Of". Capitals inside a name are kept, and the parts around a hyphen are treated like
// words.
test.each([
  ['', ''],
  ['asha and ben rao', 'Asha and Ben Rao'],
  ['the end of', 'The End Of'],
  ['anne-marie McCall', 'Anne-Marie McCall'],
  ['jean-de-rao', 'Jean-de-Rao'],
])('the title of "%s" is "%s"', (text, title) => expect(titleCase(text)).toBe(title));

// The first letter with a direction decides, so the digit, the mark and the emoji before the
// Arabic word are passed over, and "Maya:" in front wins over the Hebrew behind it. Of two lines
// only the last counts, and a digit alone, even an Arabic one, decides nothing.
test.each([
  ['See you', false],
  ['שלום', true],
  ['5! 👍 مرحبا Maya', true],
  ['Maya: שלום', false],
  ['שלום\nSee you', false],
  ['٥', false],
  ['', false],
])('the last line of "%s" ends on the left: %s', (text, isLeft) => expect(endsOnLeft(text)).toBe(isLeft));

test('three names are joined as English does', () => expect(listed(['a', 'b', 'c'])).toBe('a, b, and c'));

test('a token tells date and time in the phone’s zone', () => {
  expect([getDateFromTimeToken(INIT_TT), getTimeFromTimeToken(INIT_TT)]).toEqual(['05-03-2019', '4:42 PM']);
  // Kolkata is five and a half hours ahead of UTC, so 4:42 PM becomes 10:12 PM on the same day.
  process.env.TZ = 'Asia/Kolkata';
  expect([getDateFromTimeToken(String(INIT_TT)), getTimeFromTimeToken(INIT_TT)]).toEqual(['05-03-2019', '10:12 PM']);
  process.env.TZ = 'UTC';
});

// Seven days back is still called by its weekday, eight days back gets a short date, and another
// year is written out. Tomorrow counts as today, but three days ahead has its weekday again.
test.each([
  ['12-01-2027', 'Today'],
  ['11-01-2027', 'Yesterday'],
  ['05-01-2027', 'Tuesday'],
  ['04-01-2027', 'Mon, 04 Jan'],
  ['31-12-2026', '31 Dec 2026'],
  // The phone's clock is behind the service's.
  ['13-01-2027', 'Today'],
  ['15-01-2027', 'Friday'],
  ['', ''],
])('on 12 January the day %s is called %s', (date, title) =>
  expect(getSectionTitle(date, new Date('2027-01-12T10:00:00'))).toBe(title),
);

test('rows go from the newest up, each day below its head, and stay the same when others come', () => {
  const list = [
    at('2027-01-11T09:00', 't-7'),
    at('2027-01-11T09:01', 't-7'),
    at('2027-01-12T09:00', 'par-1', { message: { type: -2 } }),
    at('2027-01-12T09:01', 'par-1'),
  ];
  const rows = getFineData(list, CHANNEL);
  // Newest first, with the head of a day behind the rows of that day. The message of type -2
  // yields no row. Of the two that t-7 sent in a row, the older has the narrow separator.
  expect(rows.map(({ message, separatorX }) => [message.content, separatorX])).toEqual([
    ['2027-01-12T09:01', 0.7],
    ['12-01-2027', 0.7],
    ['2027-01-11T09:01', 0.7],
    ['2027-01-11T09:00', 0.15],
    ['11-01-2027', 0.7],
  ]);
  expect(rows[1]?.timetoken).toBe(Date.parse('2027-01-12T00:00Z') * 10_000);
  // `includes` compares objects, not content: the old rows and both heads must be the very same
  // objects after a message is added, or they would turn up here as new.
  const more = getFineData([...list, at('2027-01-12T09:02', 't-7')], CHANNEL);
  expect(more.filter((row) => !rows.includes(row)).map(({ message }) => message.content)).toEqual(['2027-01-12T09:02']);
});

test('what was received and read is told by the newest of those marked', () => {
  const by = (uuid: string) => [{ uuid, actionTimetoken: '1' }];
  const list = [
    at('2027-01-12T09:00', 'par-1', { actions: { receipt: { delivered: by('t-7'), read: by('t-7') } } }),
    at('2027-01-12T09:01', 'par-1', { actions: { receipt: { delivered: by('t-7') } } }),
    at('2027-01-12T09:02', 't-7'),
    at('2027-01-12T09:03', 'par-1'),
  ];
  const [read, delivered, question, last] = list.map(({ timetoken }) => Number(timetoken));
  // The newest token of all, but without a sender: it must not become `lastMsgTT`.
  const onItsWay = { ...at('2028-01-12T09:04', ''), uuid: undefined };
  expect(getTimeTokens([...list, onItsWay], 'par-1')).toEqual({ delTT: delivered, readTT: read, lastMsgTT: last });
  expect(getTimeTokens([], 'par-1')).toEqual({ delTT: 0, readTT: 0, lastMsgTT: 0 });
  // `Number` rounds tokens of 17 digits, as they exceed what it holds exactly. Both sides go
  // through it, so they still meet.
  expect(Number(getUnreadTeacherMsgTT(list, 't-7'))).toBe(question);
  // The teacher's earlier message has no read mark even now. The mark on the newest one is enough
  // for the answer to be empty.
  const answered = [...list, at('2027-01-12T09:04', 't-7', { actions: { receipt: { read: by('par-1') } } })];
  expect([getUnreadTeacherMsgTT(answered, 't-7'), getUnreadTeacherMsgTT(list, 't-8')]).toEqual(['', '']);
});

const REPLY = { content: 'Well done', quotedMessage: { content: 'Q3', replyType: 'text' } };
// A body nested under `message` is lifted out and joined with the fields around it. What isn't an
// object gives an empty body, and a list of files loses only the entry that is null. `toEqual`
// takes an undefined field for an absent one, so `content: undefined` only says that the 7 is
// gone.
test.each([
  [
    'homework',
    { type: 6, files: [], message: { type: 6, helpType: 'HW', content: 'Q3' } },
    { type: 6, files: [], helpType: 'HW', content: 'Q3' },
  ],
  ['a plain reply', { type: 9, message: { type: 9, ...REPLY } }, { type: 9, ...REPLY }],
  [
    'a photo from history',
    { file: { id: 'f1', name: 'a.jpg' }, message: { type: 4, pn_apns: {} } },
    { type: 4, file: { id: 'f1', name: 'a.jpg' } },
  ],
  ['a text with its push fields', { type: 0, content: ' Hi ', pn_apns: {}, pn_gcm: {} }, { type: 0, content: ' Hi ' }],
  ['what nobody should send', 'Hi', {}],
  [
    'strange fields',
    { type: 0, content: 7, more: [[]], files: [{ uri: 'a', more: [[]] }, null] },
    { type: 0, content: undefined, files: [{ uri: 'a' }] },
  ],
])('%s is kept flat and without ballast', (_, published, body) => expect(bodyOf(published)).toEqual(body));

// Types 5 and -1 are believed only where `uuid` is undefined; with a sender, even an empty one,
// they count as 0. So a message from the service can't pass for a row that waits on this phone.
test.each([
  [undefined, 5, 5],
  [undefined, -1, -1],
  ['t-7', 5, 0],
  ['par-1', 5, 0],
  ['', -1, 0],
  ['', 4, 4],
])('from "%s" a row of type %i counts as one of type %i', (uuid, type, counted) =>
  expect(typeOf({ channel: CHANNEL, timetoken: '1', uuid, message: { type } })).toBe(counted),
);

test('pictures: by their addresses, or the one address that the client is asked for once', () => {
  let asked = 0;
  // Each call gives another address, so a second call for the same file would show up in the
  // comparison below as well as in the count.
  const fileUrl = ({ id }: { id: string }) => `https://files.example/${id}?requestid=${asked++}`;
  const attributes = (body: object) => extractImgMsgAttributes(body, fileUrl, CHANNEL);
  const homework = attributes({ helpType: 'HW', files: [{ uri: 'a' }, { uri: 'b' }] });
  expect(homework).toMatchObject({ imageSource: 'server', imagesLength: 2, fileUri: 'a', helpType: 'HW' });
  expect(attributes({ files: [] })).toMatchObject({ images: [], fileUri: '' });
  expect(attributes({ file: { id: 'f1', name: 'a.jpg', url: 'live' } }).fileUri).toBe('live');
  expect(asked).toBe(0);
  const file = { file: { id: 'f1', name: 'a.jpg' } };
  // Two bodies around one `file` object: they are equal only if the address was kept from the
  // first call.
  expect(attributes(file)).toEqual(attributes({ ...file }));
  expect(asked).toBe(1);
});

test('the homework form has its fields in order, and no empty comment', async () => {
  const photo = { uri: 'data:image/png,a/photo.png', name: 'any', mimeType: 'image/png' };
  const form = await createHWFormData('hw-1', 't-7', CHANNEL, '', 'enr-101', [photo]);
  expect([...form.keys()]).toEqual(
    'homework_id teacher_id channel_id student_id state message_timestamp files'.split(' '),
  );
  // Ten digits of seconds and seven zeros: a token of the usual length, cut to the whole second.
  expect(form.get('message_timestamp')).toMatch(/^\d{10}0000000$/);
  // The name is what follows the last slash of the `uri`; the photo's own `name`, "any", isn't
  // used.
  expect(form.get('files')).toMatchObject({ name: 'photo.png', type: 'image/png' });
  // A single space is sent as a comment: only the empty string leaves the field out.
  expect([...(await createHWFormData('hw-1', 't-7', CHANNEL, ' ', 'enr-101', [])).keys()]).toContain(
    'problem_description',
  );
});
