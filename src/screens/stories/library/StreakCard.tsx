import { Streak } from '../../../components/streak/Streak';
import type { StreakSummary } from '../../../store/resources/streakSummary';

const SAMPLE: StreakSummary = {
  longest_streak: 5,
  current_streak: 0,
  most_recent_streak: 3,
  total_silver_coins: 1500,
  current_date: '2021-12-08',
  first_session_date: '2021-08-20',
  date_wise_sessions: [
    { date: '2021-12-09', played: false },
    { date: '2021-12-08', played: false, total_tasks: 5, completed_tasks: 2, rewards: { coins: 12 } },
    { date: '2021-12-07', played: false },
    ...['2021-12-06', '2021-12-05', '2021-12-04'].map((date) => ({ date, played: true, rewards: { coins: 35 } })),
    { date: '2021-12-03', played: false },
  ],
};

export const StreakCardStories = () => (
  <>
    <Streak streakSummary={SAMPLE} onClose={() => {}} />
    <Streak streakSummary={SAMPLE} darkTheme={false} onClose={() => {}} />
  </>
);
