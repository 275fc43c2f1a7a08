import { test } from '../test.ts';

const profile = (child: string) => `pendra:///student-profile?studentId=${child}`;

test('a link opens the closed app at its screen, and leads the running one on', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101', buildType: 'PRODUCTION', link: profile('st-102') });
  await phone.see('Ben Rao');
  phone.openLink(profile('st-101'));
  await phone.see('Asha Rao');
  await phone.back();
  await phone.see('Learn');
});

test('a link to the practice of a child who has nothing else there leads from one child to the other', async ({
  open,
}) => {
  const progress = (child: string) => `pendra:///nd-progress?apid=${child}`;
  const phone = await open({ as: 'par-1', child: 'st-101', buildType: 'PRODUCTION', link: progress('st-102') });
  await phone.see('Finish atleast one Num Dojo session');
  phone.openLink(progress('st-101'));
  await phone.see('90/100');
});

test('a link for one child closes what was open for the other, opens once, and leaves the next choice alone', async ({
  open,
}) => {
  const phone = await open({ as: 'par-4', child: '40001', buildType: 'PRODUCTION' });
  await phone.press('Learn');
  await phone.bring('Fractions');
  await phone.press('Fractions');
  await phone.press('Parts of a whole');
  await phone.see('Parts of a whole: try it');
  phone.openLink('pendra:///set-reminder?apid=40002');
  await phone.see('Set Reminder');
  // An iPhone's date wheel would take the swipe.
  await phone.press('Back');
  // The link named 40002, so Back uncovers the feed of that child and not the block that was open
  // for 40001.
  await phone.see('Times tables');
  await phone.press('Max, change child');
  await phone.press('Ida');
  await phone.see('Fractions');
  // Going back to the first child must not bring the reminder up again.
  await phone.gone('Set Reminder');
});
