/*
 * Puts a heading over the TeacherStrategy carousel and passes isInViewport on to it, which lets
 * the animations play. The carousel stays outside Container because it works out its own side
 * inset from the device width.
 */
import { View } from 'react-native';
import { Container } from '../../../components/Container';
import { Separator } from '../../../components/Separator';
import { useTheme } from '../../../theme/useTheme';
import { TeacherStrategy } from './TeacherStrategy';
import { Heading } from './texts';

export function TeachingMethods({ isInViewport }: { isInViewport: boolean }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View>
      <Container>
        <Heading gutter={GUTTER}>The Tovalen Method solves every student’s problems</Heading>
      </Container>
      <Separator heightX={1.5} />
      <TeacherStrategy isInViewport={isInViewport} />
    </View>
  );
}
