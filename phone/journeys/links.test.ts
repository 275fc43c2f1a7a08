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
