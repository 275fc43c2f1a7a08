import type { ComponentType } from 'react';
import { GraphStories as BarChartStories } from './library/BarChart';
import { ButtonStories } from './library/Buttons';
import { CalendarStories } from './library/Calendar';
import { CircleButtonStories } from './library/CircleButtons';
import { CircularProgressTimerStories } from './library/CircularProgressTimer';
import { DigitalInputStories } from './library/DigitalInputs';
import { HexagonButtonStories } from './library/HexagonButtons';
import { IconButtonStories } from './library/IconButtons';
import { IMAGES } from './library/Images';
import { LineProgressTimerStories } from './library/IntervalLineProgress';
import { GraphStories as LineChartStories } from './library/LineChart';
import { LottieStories } from './library/Lottie';
import { ModalStories } from './library/Modal';
import { NumberCounterStories } from './library/NumberCounter';
import { StarsStories as PowerScaleStories } from './library/PowerScale';
import { ProgressBarStories } from './library/ProgressBar';
import { RectangleButtonStories } from './library/RectangleButtons';
import { ScreenStories } from './library/Screens';
import { StarsStories } from './library/Stars';
import { StreakCardStories } from './library/StreakCard';
import { TabsFilterStory } from './library/TabsFilter';
import { TextStories } from './library/Text';
import { ButtonStories as TextButtonStories } from './library/TextButtons';
import { TextInputStories } from './library/TextInputs';
import { TickerStories } from './library/Ticker';

/** In the order of the page. A long story comes in parts, of which those in view are drawn. */
export const LIBRARY: readonly (readonly [title: string, ...parts: ComponentType[]])[] = [
  ['Ticker', TickerStories],
  ['Images', ...IMAGES],
  ['Text', TextStories],
  ['Text Inputs', TextInputStories],
  ['Number Counter', NumberCounterStories],
  ['Screens', ScreenStories],
  ['Calendar', CalendarStories],
  ['Buttons', ButtonStories],
  ['Icon Buttons', IconButtonStories],
  ['Text Buttons', TextButtonStories],
  ['Rectangle Buttons', RectangleButtonStories],
  ['Hexagon Buttons', HexagonButtonStories],
  ['Circle Buttons', CircleButtonStories],
  ['Digital Inputs', DigitalInputStories],
  ['Modal', ModalStories],
  ['Progress Bar', ProgressBarStories],
  ['Circular Progress Timer', CircularProgressTimerStories],
  ['Interval Line Progress', LineProgressTimerStories],
  ['Streak Card', StreakCardStories],
  ['Stars', StarsStories],
  ['Bar Chart', BarChartStories],
  ['Lottie', LottieStories],
  ['Tabs Filter', TabsFilterStory],
  ['Line Chart', LineChartStories],
  ['Power Scale', PowerScaleStories],
];
