import { Button } from '../../../../components/Button';
import { Container } from '../../../../components/Container';
import { FlexView } from '../../../../components/FlexView';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { CARD_TYPES } from '../../../../constants/cards';
import type { Id } from '../../../../constants/records';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { useResourceList } from '../../../../hooks/useResource';
import { SYSTEM_ICON_LOCK_IMG } from '../../../../img';
import { NUM_DOJO_SCREEN } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';

/** The header keeps the feed fresh: as soon as the day's session is ready, it can be played. */
export function StartWorkout({ studentId }: { studentId: Id }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const { data: feed } = useResourceList('feeds', { studentId }, { reads: 'never' });
  const isReady = feed?.some(({ card_type }) => card_type === CARD_TYPES.PS_SESSION) ?? false;
  return (
    <Container inherit={false} gutterX={1} alignItems="center">
      <FlexView
        background="YELLOW_1"
        width={5 * GUTTER}
        height={5 * GUTTER}
        borderRadius={2.5 * GUTTER}
        alignItems="center"
        justifyContent="center"
      >
        <RemoteImage {...SYSTEM_ICON_LOCK_IMG} width={2.5 * GUTTER} height={2.5 * GUTTER} alt="" />
      </FlexView>
      <Separator heightX={1} />
      <Text renderAs="body2" align="center">
        {'Finish atleast one Num Dojo session\n to unlock your progress report'}
      </Text>
      <Separator heightX={1} />
      <Button label="Play now" width={12.5 * GUTTER} disabled={!isReady} onPress={() => open(NUM_DOJO_SCREEN)} />
    </Container>
  );
}
