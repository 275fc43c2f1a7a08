import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Button } from '../../components/Button';
import { Row } from '../../components/Row';

export function TabBar({ state, navigation }: BottomTabBarProps) {
  return (
    <Row>
      {state.routes.map((route) => (
        <Button key={route.key} size="small" label={route.name} onPress={() => navigation.navigate(route.name)} />
      ))}
    </Row>
  );
}
