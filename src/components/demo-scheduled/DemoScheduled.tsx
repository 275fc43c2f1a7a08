import { format } from 'date-fns/format';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useNow } from '../../hooks/useNow';
import { useResource } from '../../hooks/useResource';
import { useTheme } from '../../theme/useTheme';
import { getActiveProduct } from '../../utils/demoProducts';
import { Container } from '../Container';
import { WITH_PRODUCTS } from '../demo-status-bar/DemoStatusBar';
import { Card } from '../older/Card';
import { Text } from '../older/Text';

/** The free class that is booked. */
export function DemoScheduled() {
  const { GUTTER } = useTheme().LAYOUT;
  const { id } = useActiveStudent();
  const { data: student } = useResource('students', id, { query: WITH_PRODUCTS, reads: 'never' });
  const booked = getActiveProduct(student?.products, useNow(30_000));
  if (!booked) return null;
  return (
    <Container gutterX={1} gapX={1}>
      <Card gutter={1.5 * GUTTER} gap={1.5 * GUTTER} borderRadius={GUTTER} alignItems="center">
        <Text size="large" weight="bold" role="heading">
          Math class booked!
        </Text>
        <Text renderAs="light">{format(booked.slot, 'EEEE, d MMMM, h:mm aaa')}</Text>
      </Card>
    </Container>
  );
}
