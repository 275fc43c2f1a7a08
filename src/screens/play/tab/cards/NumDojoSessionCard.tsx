/*
 * Presents the session that is still to be played, tells how much of it is left and opens the
 * game, or the phone verification before it. Everything in sight follows from how many tasks have
 * a submission time.
 */
import { View } from 'react-native';
import { Button } from '../../../../components/Button';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { NUM_DOJO_SCREEN, PHONE_VERIFICATION_SCREEN } from '../../../../routes';
import type { PracticeSession } from '../../../../store/resources/feeds';
import { useTheme } from '../../../../theme/useTheme';
import { getCardHeight } from '../playCards';
import { Rocket } from './Background';

type Props = { data: PracticeSession; isOneOrMoreNDCompleted: boolean; isPhoneVerified: boolean };

export function NumDojoSessionCard({ data: { tasks }, isOneOrMoreNDCompleted, isPhoneVerified }: Props) {
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  const height = getCardHeight(DEVICE_WIDTH);
  const open = useOpenRoute();
  // With 2 of 5 tasks submitted, 3 are pending and the card reads "3/5 workouts pending".
  const pending = tasks.filter(({ submitted_on_ts: time }) => !time).length;
  // An empty list counts as not started, since 0 is not below 0.
  const isStarted = pending < tasks.length;
  const play = () => {
    // The phone is asked for only when a session was completed before, this one is untouched and
    // the phone is unverified. A game once begun can be resumed without it.
    if (!isOneOrMoreNDCompleted || isStarted || isPhoneVerified) open(NUM_DOJO_SCREEN);
    else open(PHONE_VERIFICATION_SCREEN, { source: 'Num Dojo' });
  };
  return (
    <>
      <Rocket />
      <View style={{ paddingHorizontal: 1.5 * GUTTER }}>
        <Separator height={0.168 * height} />
        <Text renderAs="h2" color="WHITE" role="heading">
          {'Today’s\nNum Dojo'}
        </Text>
        <Separator heightX={0.25} />
        <Text renderAs="body1" color="WHITE">
          {isStarted ? `${pending}/${tasks.length} workouts pending` : `10 mins | ${tasks.length} workouts`}
        </Text>
        <Separator height={0.2128 * height + GUTTER} />
        <Button
          label={isStarted ? 'Resume game' : 'Play now'}
          width={11.75 * GUTTER}
          alignSelf="center"
          onPress={play}
        />
      </View>
    </>
  );
}
