/*
 * Shows small drawn components such as avatars, arcs, tags and a switch. Props fix all of them
 * except the switch, whose state is kept in Switched. Arc and the avatar's border take colour
 * values from CLRS, while ShimmerTag takes the name of a colour.
 */
import { useState } from 'react';
import { useTheme } from '../../../theme/useTheme';
import { Arc } from '../../Arc';
import { FlexView } from '../../FlexView';
import { MarkupText } from '../../MarkupText';
import { PowerScale } from '../../PowerScale';
import { SafeAreaMask } from '../../SafeAreaMask';
import { ShimmerTag } from '../../ShimmerTag';
import { StudentAvatar } from '../../StudentAvatar';
import { Switch } from '../../Switch';
import type { Story } from '../story';

const NO_PICTURE = { profile_pic_url: '', avatar: { url: '' } };

function Arcs() {
  // The first and last arc share colour and size, so invert is their only difference; the scrap
  // stands out in the second colour.
  const { PURPLE_2, YELLOW_2 } = useTheme().CLRS;
  return (
    <FlexView flexDirection="row" style={{ gap: 24 }}>
      <Arc width={90} height={40} fill={PURPLE_2} />
      <Arc width={90} height={40} fill={YELLOW_2} scrap />
      <Arc width={90} height={40} fill={PURPLE_2} invert />
    </FlexView>
  );
}

function Switched() {
  // The switch shows what this state says, so a press has an effect only because turn stores the
  // value it is given.
  const [on, turn] = useState(true);
  return <Switch aria-label="Reminder" value={on} onChange={turn} />;
}

export const stories: Story[] = [
  {
    name: 'StudentAvatar',
    Example: () => (
      <FlexView flexDirection="row" style={{ gap: 24 }}>
        <StudentAvatar student={NO_PICTURE} size={40} />
        <StudentAvatar student={NO_PICTURE} size={64} borderColor={useTheme().CLRS.GREY_2} opacity={0.6} />
      </FlexView>
    ),
  },
  { name: 'Arc, its scrap, and upside down', Example: Arcs },
  {
    name: 'ShimmerTag',
    // The delays differ, 500 and 1200, so that the two tags are not in step. The second one leaves
    // out background and tiltedAngle and so shows what ShimmerTag does without them.
    Example: () => (
      <FlexView flexDirection="row" style={{ gap: 24 }}>
        <ShimmerTag
          text="New"
          delay={500}
          background="YELLOW_2"
          tagBorderRadius={4}
          renderAs="eyebrow2"
          tiltedAngle={30}
        />
        <ShimmerTag text="Bonus +20" delay={1200} tagBorderRadius={24} renderAs="body3" />
      </FlexView>
    ),
  },
  { name: 'Switch', Example: Switched },
  { name: 'PowerScale', Example: () => <PowerScale power={2} totalPower={5} separatorX={0.125} /> },
  {
    name: 'MarkupText',
    Example: () => <MarkupText html={'Plain, <b>bold</b> and <a href="https://tovalen.test">linked</a>.'} />,
  },
  { name: 'SafeAreaMask', Example: () => <SafeAreaMask /> },
];
