import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { MONTHLY_REPORTS_SCREEN, ND_PROGRESS_SCREEN, TIMELINE_SCREEN } from '../../routes';
import type { RouteRecord } from '../../routes/define';
import { inFrame } from '../ScreenFrame';

const Tabs = createMaterialTopTabNavigator();
const TABS = [TIMELINE_SCREEN, ND_PROGRESS_SCREEN, MONTHLY_REPORTS_SCREEN];

export const progressTabs = (screenOf: (route: RouteRecord) => ComponentType) => () => (
  <Tabs.Navigator backBehavior="none" screenOptions={{ lazy: true }} screenLayout={inFrame}>
    {TABS.map((route) => (
      <Tabs.Screen
        key={route.ROUTE}
        name={route.ROUTE}
        options={{ title: route.LABEL }}
        getComponent={() => screenOf(route)}
      />
    ))}
  </Tabs.Navigator>
);
