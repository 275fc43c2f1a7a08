/*
 * Shows the Streak card on a fixed summary, in its dark or light form. Closing the card and the
 * "open" switch work on the same state.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { Streak } from '../../../components/streak/Streak';
import type { StreakSummary } from '../../../store/resources/streakSummary';
import { Controls, Flip, Panel } from '../comps/controls';

/**
 * Months count from 0 here, so this is 18 December 2021. The sample's 28 days run back from it,
 * newest first, down to 2021-11-21.
 */
const NEWEST = new Date(2021, 11, 18);

/** Four weeks without practice. */
const SAMPLE: StreakSummary = {
  current_streak: 0,
  most_recent_streak: 0,
  total_silver_coins: 0,
  current_date: '2021-12-08',
  first_session_date: '2021-08-20',
  date_wise_sessions: Array.from({ length: 28 }, (_, daysBefore) => ({
    date: format(addDays(NEWEST, -daysBefore), 'yyyy-MM-dd'),
    played: false,
  })),
};

export function StreakCardStories() {
  const [dark, setDark] = useState(true);
  // When false, the card is unmounted; after its onClose, the switch is the way to bring it back.
  const [open, setOpen] = useState(true);
  return (
    <>
      <Panel>
        <Controls>
          <Flip caption="dark" value={dark} onChange={setDark} />
          <Flip caption="open" value={open} onChange={setOpen} />
        </Controls>
      </Panel>
      {open && <Streak streakSummary={SAMPLE} darkTheme={dark} onClose={() => setOpen(false)} />}
    </>
  );
}
