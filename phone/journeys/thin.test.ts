/*
 * Opens the app on a service that answers the least it may, and looks on five tabs for a text that
 * must still appear.
 */
import { test } from '../test.ts';

test('told no more than it must be, a family finds on each tab what there is', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101', thin: true });
  for (const [tab, text] of [
    ['Learn', '01. Numbers to a million'],
    ['Wins', 'Composites'],
    ['Progress', 'Activate Now'],
    ['Account', 'Chat with teacher'],
    ['Play', 'Practice your tables'],
  ] as const) {
    await phone.press(tab);
    await phone.see(text);
  }
});
