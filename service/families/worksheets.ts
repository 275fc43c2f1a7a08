/*
 * Supplies what a worksheet consists of: its questions, its rewards and due time, and the answers
 * of a child who has already worked on it. Questions are kept as lines of text in `BANK`; `bank`
 * cuts out the lines of one block, `read` turns each into a `Question`, and `questionsOf` chooses
 * and numbers them for a sheet. `planOf` lays the exceptions in `SPECIAL` over the usual values.
 * `answersFor` takes a list of questions and makes up fitting answers, keyed by `responseId`. The
 * tables are only read here.
 */
import type { Chapter } from './learning.ts';
import type { Sheet } from './sheets.ts';
import { todayAt } from './today.ts';

/** A question as the worksheet page draws it. Without `options` it wants a number. */
export type Question = {
  /** Questions of one item share a place in the sheet. */
  item?: number;
  text: string;
  /**
   * Holds the right answer too, which `read` puts in among the wrong ones.
   */
  options?: string[];
  /**
   * With options, this is word for word one of them. A number to type is written without a
   * thousands separator, such as 7000.
   */
  right: string;
  /**
   * The limit; the `tries` of an `Answer` are those used so far.
   */
  tries?: number;
  hints?: string[];
  /**
   * True for the first question at most, and only if `SPECIAL` marks the sheet.
   */
  dynamic?: boolean;
};

/** How far a child is with one question. */
export type Answer = { value: string; tries: number; right: boolean; done: boolean; wrong: boolean; hints: number };
/**
 * The keys of `answers` come from `responseId` and follow the place of a question in the list.
 * `item` counts items, and two questions can share one, so the two numbers drift apart from the
 * third question on.
 */
export type Played = { n: number; item: number; question: number; answers: Record<string, Answer> };

/** Times in milliseconds, but `time_spent` in seconds. */
export type Attempt = { begun: number; time_spent: number; result?: object };

type Offer = { reward: { coins: number; badge: string }; condition: { label: string; value: string } };
/**
 * The accuracy becomes text: 80 turns into "80%". Code that compares it with a number has to parse
 * it first.
 */
const offer = (coins: number, badge: string, value: number): Offer => ({
  reward: { coins, badge },
  condition: { label: 'accuracy', value: `${value}%` },
});
/**
 * Sorted from the lowest accuracy up, because `planOf` takes the first ones. In another order, a
 * sheet with one offer would no longer get the one for 80%.
 */
const OFFERS = [offer(10, 'TETRA', 80), offer(15, 'OCTO', 90), offer(25, 'COSA', 100)];
export const PRONTO = { badge: 'PUNCTUALITY_PIN', coins: 5 };

/**
 * How a sheet differs from the usual one. A field left out is not the same as 0: the defaults in
 * `planOf` replace only what is missing.
 */
type Special = {
  /**
   * How many of `OFFERS` apply, counted from the easiest. With 0 the coins for punctuality go as
   * well, since `planOf` then leaves out `subscriptions` as a whole.
   */
  offers?: 0 | 1 | 2 | 3;
  /** Days from today until the Pronto is lost. */
  due?: number;
  mode?: 'LINEAR' | 'OPEN';
  /**
   * Read by `questionsOf`; the plan doesn't contain it.
   */
  dynamic?: boolean;
  /**
   * The reason shown in the plan. `questionsOf` doesn't look at it and builds the questions all
   * the same.
   */
  refused?: string;
};
/**
 * Giving a sheet a `due` does two things: it sets the day, and it makes `isHomework` true. A sheet
 * that isn't listed still gets a due date from `planOf`, but is no homework.
 */
const SPECIAL: Record<string, Special> = {
  'sn-11': { offers: 3, due: 1 },
  'sn-12': { offers: 1, due: -1, dynamic: true },
  'sn-13': { mode: 'OPEN' },
  'sn-23': { offers: 0 },
  'sn-511': { due: 1 },
  'sn-512': { refused: 'Your teacher has kept this sheet for the next class.' },
};

/** Only some sheets have to be done by a day. */
export const isHomework = ({ id }: Sheet) => SPECIAL[id]?.due !== undefined;

/**
 * Due dates are counted from `now`, so they move along with the clock: `sn-12` with -1 was due
 * yesterday at 18:00, whatever day it is. `slice` copies the list but not the offers in it, so
 * changing an offer in a plan would change it for other sheets too.
 */
export const planOf = ({ id }: Sheet, now: number) => {
  // `sn-511` names only `due: 1`, so it gets two offers (80% and 90%) and goes in LINEAR order.
  // `sn-23` keeps its 0 offers, because a default doesn't replace 0.
  const { offers = 2, due = 2, mode = 'LINEAR', refused } = SPECIAL[id] ?? {};
  return {
    navigationMode: mode,
    refused,
    subscriptions: offers
      ? { coins_badges: OFFERS.slice(0, offers), punctuality: [{ reward: { coins: PRONTO.coins } }] }
      : undefined,
    due_date: todayAt(now).at(due, '18:00'),
  };
};

/** Question | right answer | wrong ones (none: a number to type) | hints. */
const BANK: Record<string, string> = {
  'Sharing equally': `
12 sweets, 3 children. How many sweets does each child get? | 4 | 3; 6 | Give one to each, then start again.
Which plate has as many biscuits as a plate of 2 and a plate of 3 together? | 5 biscuits | 4 biscuits; 6 biscuits
20 ÷ 4 | 5 |  | Count in fours until you reach 20.
Can 7 balloons be shared equally by 2 children? | No, one is left over | Yes, 3 each; Yes, 4 each`,
  'Fair shares': `
A cake is cut into 4 equal pieces. What is one piece called? | a quarter | a half; a third | Four of them make the whole.
Two friends share 3 pizzas fairly. How much does each get? | 1 1/2 pizzas | 1 pizza; 2 pizzas | First a whole one each, then look at what is left.
Half of 18 | 9 |  | Which number, taken twice, makes 18?
Three children share a bar of 12 squares. How many squares does each get? | 4 |  | Make three rows.
Which share is bigger? | one of 3 equal pieces | one of 5 equal pieces; They are the same | The more children, the smaller the pieces.`,
  'Parts of a whole': `
Which fraction is the same as one half? | 2/4 | 1/4; 2/3 | Cut the half into two equal pieces.; How many pieces would the whole have then?
How many quarters make a whole? | 4 |  | Think of a clock: a quarter past, half past...
3 of 8 slices are eaten. Which part is left? | 5/8 | 3/8; 5/3 | How many slices are still there?
Which is the biggest? | 3/4 | 1/2; 2/3; 1/4 | Which one is closest to the whole?
Lena walks to school. After 300 steps she has done one third of the way, and stops to look at a snail. The snail is on its way, too: it has crept past 2 of the 10 stones along the path since breakfast, and it wants to reach the last stone before the sun is high. Lena would like to know how far she has to go herself. How many steps is the whole way? | 900 |  | Three thirds make the whole way.
What is a quarter of 20? | 5 |  | Halve it, then halve it again.`,
  'Adding fractions': `
1/5 + 2/5 | 3/5 | 3/10; 2/25 | The bottom number says what kind of pieces. It stays.
1/2 + 1/4 | 3/4 | 2/6; 1/6 | Take quarters.
4/9 + 4/9 = ?/9 | 8 |  | Only count the pieces.
Which sum makes a whole? | 3/8 + 5/8 | 3/8 + 3/8; 4/8 + 5/8
1/3 + 1/6 | 1/2 | 2/9; 1/9 | A third is two sixths.`,
  'Place value': `
What is the 7 worth in 47,218? | 7000 |  | Say the number aloud.
Which number is the biggest? | 90,100 | 89,999; 9,999 | Count the digits first.
Which digit stands for the hundreds in 52,861? | 8 | 2; 6
10 times 4,050 | 40500 |  | Every digit moves one place to the left.`,
  Rounding: `
Round 467 to the nearest ten. | 470 |  | Is 467 closer to 460 or to 470?
Round 2,450 to the nearest thousand. | 2,000 | 3,000; 2,500 | Half-way would be 2,500.
Which number rounds to 800? | 849 | 851; 749
Round 95 to the nearest hundred. | 100 |`,
  Factors: `
Which is a factor of 24? | 8 | 7; 9 | A factor divides without a rest.
How many factors has 10? | 4 |  | 1 and 10 are two of them.
What is the biggest factor that 12 and 18 share? | 6 | 3; 12
Which is a multiple of 7? | 63 | 54; 67 | Count in sevens.`,
  'Prime numbers': `
Which is a prime number? | 13 | 9; 15 | Only 1 and the number itself may divide it.
What is the smallest prime number? | 2 |
How many prime numbers lie between 10 and 20? | 4 |  | 11 is the first one.
Why is 21 no prime number? | 3 × 7 = 21 | It is odd; It is bigger than 20`,
  Tenths: `
Which is the same as 3/10? | 0.3 | 3.0; 0.03
0.4 + 0.5 | 0.9 |  | Four tenths and five tenths.
Which is bigger than 0.7? | 0.8 | 0.69; 0.07
How many tenths make a whole? | 10 |`,
  Hundredths: `
Which is the same as 25/100? | 0.25 | 2.5; 0.025
What is 1 cent of a euro? | 0.01 | 0.1; 0.10
0.75 + 0.25 | 1 |  | Think of coins.
Which is the smallest? | 0.09 | 0.1; 0.19`,
  Angles: `
How many degrees has a right angle? | 90 |  | A full turn has 360.
Which angle is acute? | 45° | 90°; 120° | Acute means sharp.
Two angles on a straight line: one has 130°. How big is the other? | 50 |  | Together they have 180°.
What does a quarter turn make? | a right angle | a straight line; a full turn`,
  'Kinds of triangles': `
What is a triangle with three equal sides called? | equilateral | isosceles; scalene | "Equi" means equal.
Two angles of a triangle have 60° and 70°. How big is the third? | 50 |  | All three have 180° together.
Can a triangle have two right angles? | No | Yes | Try to draw one.
Which triangle has exactly two equal sides? | isosceles | equilateral; scalene`,
  Length: `
How many centimetres has a metre? | 100 |
Which is the longest? | 2 km | 900 m; 1,500 m
35 mm is how many cm? | 3.5 |  | 10 mm make 1 cm.
What do you measure a pencil in? | centimetres | kilometres; litres`,
  Weight: `
How many grams has a kilogram? | 1000 |
Which is the heaviest? | 1.2 kg | 900 g; 1,100 g
Three apples weigh 450 g. What does one weigh, in grams? | 150 |
What weighs about a tonne? | a small car | a bicycle; a cat`,
  Tables: `
Monday 3, Tuesday 5, Wednesday 4. How many in all? | 12 |
What does a row of a table hold? | all about one thing | one column; only titles
Monday 3, Tuesday 5, Wednesday 4. Which day had the most? | Tuesday | Monday; Wednesday`,
  'Bar graphs': `
A bar reaches up to 8, the next one to 5. What is the difference? | 3 |
What does the tallest bar show? | the biggest number | the last day; the smallest number
One square stands for 2 children. A bar has 6 squares. How many children? | 12 |`,
  'Equal groups': `
3 + 3 + 3 + 3 is the same as | 4 × 3 | 3 × 3; 4 + 3 | How many threes are there?
5 × 2 | 10 |  | Count in twos.
Which is the same as 4 × 6? | 6 × 4 | 6 + 4; 4 × 4 | Turn the rows into columns.
6 × 5 | 30 |  | Count in fives.`,
  'Tables in daily life': `
Three cars have 4 wheels each. How many wheels in all? | 12 |  | Count in fours.
A week has 7 days. How many days have 2 weeks? | 14 | 9; 27
How many legs have 5 dogs? | 20 |  | A dog has 4.
Which costs more? | 4 pens at £3 | 5 pens at £2; Both cost the same | Work out both.`,
  'Again and again': `
repeat 4 times: move 2 steps. How many steps in all? | 8 |
Which word starts a loop? | repeat | stop; say
repeat 3 times: clap, jump. How often do you clap? | 3 |`,
  'Loops in loops': `
repeat 2 times: repeat 3 times: clap. How many claps? | 6 |  | Three claps, and that twice.
Which loop runs more often? | the inner one | the outer one; both the same
repeat 5 times: repeat 5 times: draw a star. How many stars? | 25 |`,
  'When a key is pressed': `
What is a pressed key for a program? | an event | a loop; a number
"When space is pressed: jump." You press it 4 times. How many jumps? | 4 |
What happens before any key is pressed? | Nothing, it waits | It jumps; It stops for ever`,
  Messages: `
One sprite sends "go". Who can hear it? | every sprite | only itself; nobody
Two sprites wait for "go" and say "hi". How often is "hi" said after one "go"? | 2 |
What does a message carry? | its name | a picture; a sound`,
};

/**
 * Serves as the limit of each question and, in `answersFor`, as the tries spent on a wrong answer.
 * Both have to be the same number, or a wrong answer would look as if tries were left.
 */
const TRIES = 2;
/**
 * A column that is missing, empty or ends in a semicolon adds no entry, because `flatMap` flattens
 * the `[]` away. "3; 6" gives two entries, "" gives none.
 */
const listed = (text = '') => text.split(';').flatMap((one) => one.trim() || []);

function read(line: string, place: number): Question {
  // Columns are known by position alone. A number to type that has a hint therefore needs its
  // empty third column; without it the hint would be read as a wrong answer and become an option.
  // No text may contain `|`.
  const [text = '', right = '', wrong, hints] = line.split('|').map((part) => part.trim());
  // With two wrong answers, the right one goes to index `place % 3`: first for the first line,
  // second for the next, last for the third. So it moves about, yet stays the same on each call.
  // Without wrong answers `options` is undefined, not empty, which marks a number to type.
  const others = listed(wrong);
  // The right answer has no place of its own.
  const options = others.length ? others.toSpliced(place % (others.length + 1), 0, right) : undefined;
  return { text, right, options, tries: TRIES, hints: listed(hints) };
}

/**
 * Each text starts with a line break, so its first line is empty. It has to go before `read` gets
 * the index, or each place would be one too high. An unknown name gives an empty list.
 */
const bank = (name: string) => (BANK[name] ?? '').split('\n').filter(Boolean).map(read);

/** A test asks about the whole chapter; what goes before it, about its own block. */
export function questionsOf(sheet: Sheet, { sheets }: Pick<Chapter, 'sheets'>): Question[] {
  const own = bank(sheet.block.name);
  // Several sheets can share a goal; the Set keeps each name once, in the order of the sheets.
  const goals = new Set(sheets.filter(({ block }) => block.block_type === 'GOAL').map(({ block }) => block.name));
  // Three goals with at least three questions each make a test of 9. If no goal has questions
  // either, the list is empty.
  const questions = own.length ? own : [...goals].flatMap((name) => bank(name).slice(0, 3));
  // Below, places 0, 1, 2, 3 become items 0, 1, 1, 2. The options keep the order they got in
  // `read`, even when the questions of several goals are put together.
  const { dynamic = false } = SPECIAL[sheet.id] ?? {};
  // The second and third question are two about one thing.
  return questions.map((one, place) => ({ ...one, item: place < 2 ? place : place - 1, dynamic: dynamic && !place }));
}

export const responseId = (place: number) => `resp-${place + 1}`;

/** What a child must have answered who has got that far. */
export function answersFor(questions: Question[], accuracy: number | null): Played {
  // A null accuracy stands for a sheet that was begun but not finished: only its first question is
  // answered, and rightly.
  const count = accuracy === null ? 1 : questions.length;
  // An accuracy of 80 with 4 questions is 3.2, so 3 are right and the last is wrong. Worked out
  // again from the answers, that makes 75, not 80.
  const right = accuracy === null ? 1 : Math.round((accuracy / 100) * count);
  const answers = questions.slice(0, count).map((question, place): [string, Answer] => {
    const isRight = place < right;
    const wrong = question.options?.find((one) => one !== question.right) ?? '1';
    const value = isRight ? question.right : wrong;
    return [
      responseId(place),
      { value, tries: isRight ? 1 : TRIES, right: isRight, done: true, wrong: false, hints: 0 },
    ];
  });
  // An unfinished sheet goes on at item 1, right after its one answer; a finished one opens at the
  // beginning.
  return { n: 0, item: accuracy === null ? 1 : 0, question: 0, answers: Object.fromEntries(answers) };
}
