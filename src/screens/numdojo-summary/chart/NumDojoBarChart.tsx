/*
 * Turns sessions into bars and hands them to the general BarChart, with defaults for score range,
 * theme and gutter.
 */
import { BarChart } from '../../../components/charts/bar/BarChart';
import type { ChartTheme } from '../../../components/charts/bar/getBarsData';
import type { Id } from '../../../constants/records';
import { useNow } from '../../../hooks/useNow';
import type { PastSession } from '../../../store/resources/progress';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';
import { getEmptyData, getSessionBars } from './sessionBars';

type Props = {
  sessions?: readonly PastSession[];
  selectedBarId?: Id;
  gutterX?: number;
  maxScore?: number;
  theme?: ChartTheme;
  slider?: boolean;
  sliderColor?: ColorName;
  /** Nothing to show yet: grey slivers. */
  empty?: boolean;
  onPress?: (sessionId: string) => void;
};

/** The scores of the last five sessions. */
export function NumDojoBarChart({ sessions = [], selectedBarId, maxScore = 100, theme = 'light', ...props }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // The day labels depend on the current time: a session labelled "Today" has to read "Y'day" once
  // midnight has passed.
  const now = useNow(60_000);
  // No sessions count as empty even if the caller doesn't say so.
  const empty = props.empty || sessions.length === 0;
  // The props are spread first, so the values worked out here win over them. The selected id
  // becomes text because the bars carry text ids: 3 has to match "3".
  return (
    <BarChart
      {...props}
      data={empty ? getEmptyData() : getSessionBars(sessions, 1.5 * GUTTER, now)}
      valueBoundaries={[0, maxScore]}
      gutterX={props.gutterX ?? (theme === 'light' ? 1 : 2.5)}
      selectedBarId={selectedBarId === undefined ? undefined : String(selectedBarId)}
      theme={theme}
      empty={empty}
    />
  );
}
