/*
 * Shows the mobile, radio, checkbox and date inputs so that they can be tried out. Each wrapper
 * here keeps the value in its own state and hands the setter to the input as its change handler,
 * so two examples in one story do not affect each other.
 */
import { type ComponentProps, useState } from 'react';
import { CheckboxInput } from '../../inputs/CheckboxInput';
import { MobileInput } from '../../inputs/MobileInput';
import { RadioInput } from '../../inputs/RadioInput';
import { DateTimeInput } from '../../older/widgets';
import type { Story } from '../story';

function Mobile(props: ComponentProps<typeof MobileInput>) {
  const [mobile, setMobile] = useState(props.mobile);
  // These props follow the spread and so win over what a story passes. The mobile prop only
  // supplies the first value of the state; after that the state counts.
  return <MobileInput {...props} country="49" autoFocus={false} mobile={mobile} onMobileChange={setMobile} />;
}

const ANSWERS = [
  { id: 'yes', label: 'Yes' },
  { id: 'no', label: 'No' },
];

function Answer() {
  // Starts undefined, so no option is chosen at first.
  const [answer, setAnswer] = useState<string>();
  return <RadioInput options={ANSWERS} numColumns={2} value={answer} onChange={setAnswer} />;
}

const COURSES = [
  { id: 'math', label: 'Math', boxColor: 'BLUE_4' },
  { id: 'coding', label: 'Coding', boxColor: 'YELLOW_4' },
  { id: 'chess', label: 'Chess' },
] as const;

function Courses({ uniform }: { uniform: boolean }) {
  const [courses, setCourses] = useState<string[]>(['math', 'coding']);
  return <CheckboxInput options={COURSES} uniform={uniform} numColumns={2} value={courses} onChange={setCourses} />;
}

/**
 * The onChange prop is left out of the type because the wrapper supplies its own.
 */
function Moment({ value, ...rest }: Omit<ComponentProps<typeof DateTimeInput>, 'onChange'>) {
  const [moment, setMoment] = useState(value);
  return <DateTimeInput {...rest} value={moment} onChange={setMoment} />;
}

export const stories: Story[] = [
  {
    name: 'MobileInput, empty, refused, disabled',
    Example: () => (
      <>
        <Mobile />
        <Mobile mobile="1512" renderAs="error" message="Too short" />
        <Mobile mobile="15123456789" disabled />
      </>
    ),
  },
  { name: 'RadioInput in two columns', Example: Answer },
  {
    name: 'CheckboxInput in columns, and side by side',
    Example: () => (
      <>
        <Courses uniform />
        <Courses uniform={false} />
      </>
    ),
  },
  {
    name: 'DateTimeInput',
    // Months count from 0 in Date, so this is 12 January 2027, 19:05 local time. The second
    // example starts without a value.
    Example: () => (
      <>
        <Moment label="Remind me at" mode="time" value={new Date(2027, 0, 12, 19, 5)} />
        <Moment mode="date" />
      </>
    ),
  },
];
