import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { RouteRecord } from '../routes/define';
import { navArgsTo } from '../routes/place';
import type { Given, ParamsOf } from '../routes/props';

type Open = <Route extends RouteRecord>(route: Route, ...[params]: Given<ParamsOf<Route>>) => void;

/** Does something once the screen has left its stack for good, over whatever is shown then. */
export function useAfterLeave(act: (open: Open) => void, delay = 0) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const later = useEffectEvent(() => {
    // The screen's own navigation ends with it; that of the stack around it goes on.
    const around = navigation.getParent();
    setTimeout(() => act((route, ...[params]) => around?.navigate(...navArgsTo(route, params))), delay);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => later()), [navigation]);
}
