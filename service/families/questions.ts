/** Questions of the daily practice: ten for each task, in the form that its game wants. */
import { dice } from '../static/art/kit.ts';

/**
 * The type of answer tells how to read it: a string is the text for a gap, a number is the
 * position of the one right option, and a list holds the positions of several.
 */
export type Question = { id: string; text: string; options?: string[]; answer: string | number | number[] };

type Sum = { text: string; right: number; wrong: number[] };
type Roll = ReturnType<typeof dice>;

/**
 * Both ends can come up: the upper bound is raised by one because rounding down would otherwise
 * leave out to.
 */
const whole = (roll: Roll, from: number, to: number) => Math.floor(roll(from, to + 1));

/**
 * Both last digits are 5 or more, so there is always a ten to carry. For 27 + 16 the right answer
 * is 43, and 33 is what comes out when the ten is forgotten.
 */
const carry = (roll: Roll): Sum => {
  const [a, b] = [10 * whole(roll, 1, 5) + whole(roll, 5, 9), 10 * whole(roll, 0, 3) + whole(roll, 5, 9)];
  return { text: `${a} + ${b}`, right: a + b, wrong: [a + b - 10, a + b + 1, a + b + 10, a + b - 1, a + b + 2] };
};
/**
 * With a = 90 both parts are equal, so the first wrong value is the right one; questionsOf filters
 * it out.
 */
const corner = (roll: Roll): Sum => {
  const a = 10 * whole(roll, 2, 14);
  return {
    text: `A straight line is 180°. One part has ${a}°. The other?`,
    right: 180 - a,
    wrong: [a, 190 - a, 170 - a, 100 + whole(roll, 1, 9), 360 - a],
  };
};
const halfPast = (roll: Roll): Sum => {
  const hour = whole(roll, 1, 9);
  return {
    text: `It is half past ${hour}. How many minutes until ${hour + 1} o’clock and a quarter?`,
    right: 45,
    wrong: [15, 30, 60, 75, 40],
  };
};
const half = (roll: Roll): Sum => {
  const a = 2 * whole(roll, 7, 24);
  return { text: `Half of ${a}?`, right: a / 2, wrong: [2 * a, a / 2 + 1, a / 2 - 2, a / 2 + 10, a - 2] };
};
/**
 * The last digit of a is at most 4 and that of b at least 5, so a ten must always be borrowed.
 */
const takeAway = (roll: Roll): Sum => {
  const [a, b] = [10 * whole(roll, 3, 9) + whole(roll, 0, 4), 10 + whole(roll, 5, 9)];
  return { text: `${a} − ${b}`, right: a - b, wrong: [a - b + 10, a - b - 10, a - b + 2, a + b, a - b + 1] };
};
const pattern = (roll: Roll): Sum => {
  const [from, step] = [whole(roll, 2, 9), whole(roll, 3, 9)];
  const next = from + 3 * step;
  return {
    text: `${from}, ${from + step}, ${from + 2 * step}, …`,
    right: next,
    wrong: [next + step, next - 1, next + 1, next + 2, next - 2],
  };
};
const KINDS: Record<string, (roll: Roll) => Sum> = {
  Addition: carry,
  Shapes: corner,
  Time: halfPast,
  Fractions: half,
  Subtraction: takeAway,
  Numbers: pattern,
};

/** Several of these are right. */
const several = (roll: Roll, count: number) => {
  const divisor = whole(roll, 2, 5);
  const options = [...new Set(Array.from({ length: 40 }, () => whole(roll, 6, 40)))].slice(0, count);
  // Makes sure that one option is right. It cannot repeat another option, since none of them is a
  // multiple of the divisor.
  if (!options.some((one) => one % divisor === 0)) options[0] = divisor * 7;
  const answer = options.flatMap((one, index) => (one % divisor === 0 ? [index] : []));
  return { text: `Which can be shared by ${divisor}?`, options: options.map(String), answer };
};

/** How many answers a layout shows. */
const optionsOf = (layout: string) => (layout.includes('_6') ? 6 : 4);

type Task = { id: string; pack_name: string; layout_type: string };

export function questionsOf(task: Task, count = 10): Question[] {
  const { id, pack_name, layout_type } = task;
  // The seed comes from the id alone, so mistakesOf can ask for a task's questions again and
  // compare answers with them. All questions share this one roll: an extra draw in one shifts
  // those after it.
  const roll = dice([...id].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 100_000);
  return Array.from({ length: count }, (_, n) => {
    const name = `${id}-${n + 1}`;
    if (layout_type.includes('multi')) return { id: name, ...several(roll, optionsOf(layout_type)) };
    const { text, right, wrong } = (KINDS[pack_name] ?? carry)(roll);
    const gap = /[?…]$/.test(text) ? '▢' : '= ▢';
    if (layout_type === 'clozetext') return { id: name, text: `${text} ${gap}`, answer: String(right) };
    // Wrong values may repeat: half of 24 lists 22 twice. Repeats go first, so that the cut still
    // finds enough different ones.
    const others = [...new Set(wrong)].filter((one) => one !== right).slice(0, optionsOf(layout_type) - 1);
    // at may equal the number of wrong options, which puts the right one last. It is also the
    // answer, as a position.
    const at = whole(roll, 0, others.length);
    const options = [...others.slice(0, at), right, ...others.slice(at)].map(String);
    return { id: name, text, options, answer: at };
  });
}
