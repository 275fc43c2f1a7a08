/*
 * Shows a route as plain text: its label, the active student's name if there is one, and a line
 * for each param that has a value. The label is looked up among the exported route records by the
 * name the navigator gives.
 */
import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { FlexView } from '../../components/FlexView';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useGetActiveStudent } from '../../hooks/useGetActiveStudent';
import { useHeld } from '../../hooks/useHeld';
import * as ROUTES from '../../routes';

type Props = { route: RouteProp<{ route: object | undefined }>; onClose?: () => void };

/**
 * Objects would otherwise print as [object Object]. So { a: 1 } becomes {"a":1}, 5 becomes 5, and
 * null, whose typeof is also object, becomes null.
 */
const textOf = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** What the route is, for whom, and what it was given. */
export function Placeholder({ route, onClose }: Props) {
  const student = useHeld(useGetActiveStudent());
  const label = Object.values(ROUTES).find(({ ROUTE }) => ROUTE === (route.name as string))?.LABEL;
  // Drops only undefined: null, 0 and an empty string still get their line. A route without params
  // gives an empty list.
  const params = Object.entries(route.params ?? {}).filter(([, value]) => value !== undefined);
  return (
    <FlexView background="WHITE" inherit>
      <ScrollView contentContainerStyle={styles.middle}>
        <Container inherit={false} gutterX={1.5} gapX={3}>
          <Text renderAs="h4" role="heading">
            {label}
          </Text>
          <Separator heightX={0.5} />
          {student && <Text renderAs="body1">{student.name}</Text>}
          {params.map(([name, value]) => (
            <Text key={name} renderAs="body2" color="GREY_4">
              {name}: {textOf(value)}
            </Text>
          ))}
          <Separator heightX={1.5} />
          {onClose && <Button label="Back" renderAs="secondary" onPress={onClose} />}
        </Container>
      </ScrollView>
    </FlexView>
  );
}

const styles = StyleSheet.create({ middle: { flexGrow: 1, justifyContent: 'center' } });
