/*
 * Checks the small helpers, mostly through tables of inputs and results, and mostly at the edges
 * where a result changes: the last number before a new letter, the longest ending of an address,
 * the longest action that fits a block. Records, promises and encryption have tests of their own.
 */
import { expect, test } from 'vitest';
import { makeCancelablePromise } from './cancelablePromise';
import { getCountryIdFromCode } from './countries';
import { isEmailValid } from './email';
import { fitsPayload, getEncrpytedPayload } from './encryption';
import { arrToObj } from './lists';
import { formatNumber, getCompactIntegerValue, latinDigits, numFormatter } from './numbers';
import { getCampaignCoverAvailability, validateMobile, withoutDialCode } from './phone';
import { findActiveStudent, getShortName, getTeacherSpecificPlusStudents } from './students';

// 999_999 shows how the two writers differ: getCompactIntegerValue rounds down to 999K and marks
// the rest with +, while numFormatter rounds 999.999 to one decimal and gives 1000.0k.
test.each([
  [getCompactIntegerValue, 999, 999],
  [getCompactIntegerValue, 1000, '1K'],
  [getCompactIntegerValue, 1500, '1K+'],
  [getCompactIntegerValue, 999_999, '999K+'],
  [getCompactIntegerValue, 1_000_000, '1M'],
  [getCompactIntegerValue, 1_000_001, '1M+'],
  [getCompactIntegerValue, 2_000_000_000, '2B'],
  [numFormatter, 999, '999'],
  [numFormatter, 1000, '1.0k'],
  [numFormatter, 999_999, '1000.0k'],
  [numFormatter, 1_000_000, '1.0m'],
  [numFormatter, 2_345_678, '2.3m'],
  [formatNumber, 0, '0'],
  [formatNumber, 7, '07'],
  [formatNumber, 12, '12'],
])('%o writes %d as %s', (write, value, text) => expect(write(value)).toBe(text));

// One text may mix Arabic, Persian and Hindi digits, as each letter is measured against every
// zero; signs and blanks drop out.
test.each([
  ['+91 98765-43210', '919876543210'],
  ['٠٥٠ ۱۲۳ ४५६', '050123456'],
])('the digits of "%s" are %s', (text, digits) => expect(latinDigits(text)).toBe(digits));

// Blanks around a number are trimmed, but one inside fails. With 3 or 16 digits a number fails the
// pattern before it is parsed; 5551234 passes the pattern and is refused by the parser.
test.each([
  [' 9876543210 ', '91', true],
  ['98765 43210', '91', false],
  ['987', '91', false],
  ['9876543210987654', '91', false],
  ['5551234', '91', false],
  ['٩٨٧٦٥٤٣٢١٠', '91', false],
  ['7911123456', '44', true],
  ['4165550123', '1', true],
  ['', '91', false],
])('the number "%s" of +%s is valid: %s', (typed, dialCode, isValid) =>
  expect(validateMobile(typed, dialCode)).toBe(isValid ? null : 'Invalid Mobile'),
);

// 07400123456 is valid as typed and keeps its zero. 00447400123456 loses the 00, parses as +44 and
// leaves 7400123456. 33612345678 parses under 33, not 44, and stays whole.
test.each([
  ['07400123456', '44', '07400123456'],
  ['00447400123456', '44', '7400123456'],
  ['4407400123456', '44', '7400123456'],
  ['919876543210', '91', '9876543210'],
  ['0612345678', '39', '0612345678'],
  ['33612345678', '44', '33612345678'],
  ['0', '44', '0'],
])('the number %s of +%s goes out as %s', (written, dialCode, number) =>
  expect(withoutDialCode(written, dialCode)).toBe(number),
);

test.each([
  ['91', undefined, true],
  ['44', undefined, false],
  ['1', undefined, false],
  ['1', '4165550123', true],
  ['1', '2125550123', false],
])('the campaign is for +%s %s: %s', (dialCode, phone, isFor) =>
  expect(getCampaignCoverAvailability(dialCode, phone)).toBe(isFor),
);

// The ending takes 2 to 63 letters. Without the m flag $ matches only at the very end, so a
// trailing line break fails.
test.each([
  ['Asha.Rao+maths@Example.CO.in', true],
  ['asha@example.c', false],
  [`asha@example.${'c'.repeat(63)}`, true],
  [`asha@example.${'c'.repeat(64)}`, false],
  ['asha rao@example.com', false],
  ['asha@example.com\n', false],
])('the address %j is valid: %s', (address, isValid) => expect(isEmailValid(address)).toBe(isValid));

test('a stored dial code leads to the main country that has it', () => {
  expect(['1', '44', '61', '91', 65, '', undefined].map(getCountryIdFromCode)).toEqual([
    'US',
    'GB',
    'AU',
    'IN',
    'SG',
    undefined,
    undefined,
  ]);
});

test('children are found by their id, as number or text, and by the teacher of a paid course', () => {
  const course = (enrollment_type: string, id: number) => ({ enrollment_type, teacher: { id } });
  const asha = { id: 7, enrolled_courses: [course('TRIAL', 1), course('PLUS', 2)] };
  const ben = { id: '8', enrolled_courses: [course('TRIAL', 2)] };
  const students = [asha, ben, { id: 9, enrolled_courses: null }];
  expect([7, '7', 8, 5, '', null].map((id) => findActiveStudent(students, id))).toEqual([
    asha,
    asha,
    ben,
    null,
    null,
    null,
  ]);
  // Ben's course with teacher 2 is a TRIAL and doesn't count; Asha's PLUS course does, its number
  // 2 matching the text.
  expect(getTeacherSpecificPlusStudents(students, '2')).toEqual([asha]);
});

test('records are indexed by their lower-cased text, the later one winning', () => {
  const coins = [
    { name: 'Gold', n: 1 },
    { name: 3, n: 2 },
    { name: 'GOLD', n: 3 },
    { name: '__proto__', n: 4 },
  ];
  // The name 3 is no text, so its record is left out. Object.fromEntries defines its keys rather
  // than assigning them, so __proto__ becomes an ordinary one.
  expect(Object.entries(arrToObj(coins, 'name'))).toEqual([
    ['gold', coins[2]],
    ['__proto__', coins[3]],
  ]);
});

test('a cancelled promise ends as cancelled, whatever its work does', async () => {
  const late = makeCancelablePromise(Promise.resolve(1));
  expect(await late.promise).toBe(1);
  late.cancel();
  expect(await late.promise).toBe(1);
  for (const work of [Promise.resolve(1), Promise.reject(new Error('no answer'))]) {
    const { promise, cancel } = makeCancelablePromise(work);
    cancel();
    await expect(promise).rejects.toThrow('PROMISE_CANCELLED');
  }
  await expect(makeCancelablePromise(Promise.reject(new Error('no answer'))).promise).rejects.toThrow('no answer');
});

test('an action that fits is encrypted into one block', async () => {
  const action = { action: 'validate_email_otp', email: '', otp: '1234' };
  // The action is plain ASCII, so its length is also its count of bytes, and room is what the
  // empty e-mail may still take.
  const room = 190 - JSON.stringify(action).length;
  const [fits, tooLong] = [room, room + 1].map((length) => ({ ...action, email: 'a'.repeat(length) }));
  expect([fitsPayload(fits as object), fitsPayload(tooLong as object)]).toEqual([true, false]);
  // 256 bytes are 85 groups of three and one byte over: 340 signs, two more, and == in base64.
  expect(await getEncrpytedPayload(fits as object)).toMatch(/^[A-Za-z0-9+/]{342}==$/);
  await expect(getEncrpytedPayload(tooLong as object)).rejects.toThrow();
});

// Without the trim the leading blank would make the first piece empty.
test.each([
  ['Asha Rao Menon', 'Asha'],
  [' Asha Rao', 'Asha'],
  [undefined, ''],
])('"%s" is called "%s"', (name, short) => expect(getShortName(name)).toBe(short));
