import { Container } from '../../../../components/Container';
import { Text } from '../../../../components/Text';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { NUM_DOJO_SUMMARY_SCREEN } from '../../../../routes';
import type { PastSession } from '../../../../store/resources/progress';
import { NumDojoBarChart } from '../../../numdojo-summary/chart/NumDojoBarChart';
import { Header } from './Header';

/** A bar leads to the summary of its session. */
export function Graph({ isLocked, sessions }: { isLocked: boolean; sessions?: readonly PastSession[] }) {
  const open = useOpenRoute();
  return (
    <>
      <Container inherit={false} gutterX={1}>
        <Header title="SCORE GRAPH" isLocked={isLocked} />
        <Text renderAs="body3" color="BLACK_75">
          Last 5 attempts
        </Text>
      </Container>
      <NumDojoBarChart
        sessions={sessions}
        gutterX={1}
        empty={isLocked}
        onPress={isLocked ? undefined : (sessionId) => open(NUM_DOJO_SUMMARY_SCREEN, { sessionId })}
      />
    </>
  );
}
