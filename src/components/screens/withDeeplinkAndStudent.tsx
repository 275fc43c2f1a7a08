import { type NavigationProp, type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { closeRoute } from '../../hooks/openRoute';
import { useGetActiveStudent } from '../../hooks/useGetActiveStudent';
import { useHeld } from '../../hooks/useHeld';
import { routeNamed } from '../../routes/place';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { removeDeeplink } from '../../store/slices/deeplink';
import { setActiveProfile } from '../../store/slices/profile';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';

type Options = {
  /** The screen is of no use to a child without live classes: a link that names one goes back. */
  disableUnenrolledStudents?: boolean;
};

type Given = {
  route: RouteProp<Record<string, { apid?: string } | undefined>>;
  navigation: NavigationProp<ParamListBase>;
};

/** For screens that a link can open: takes the link, makes the child active whom it names, and starts afresh for each. */
export function withDeeplinkAndStudent<Props>(
  Component: ComponentType<Props>,
  { disableUnenrolledStudents = false }: Options = {},
) {
  return function WithDeeplinkAndStudent(props: Given) {
    const { route, navigation } = props;
    const named = route.params?.apid;
    const dispatch = useAppDispatch();
    const focused = useIsFocused();
    const reached = useAppSelector(
      ({ deeplink: { opened, urlPath } }) => opened && !!urlPath && urlPath === routeNamed(route.name)?.PATH,
    );
    const students = useAppSelector(({ auth }) => auth.students);
    const active = useGetActiveStudent();
    const student = useHeld(active);

    useEffect(() => {
      // Before the child changes, or the link would be opened again for the new one.
      if (focused && reached) dispatch(removeDeeplink());
    }, [dispatch, focused, reached]);

    useEffect(() => {
      if (!focused || !named) return;
      const child = findActiveStudent(students, named);
      if (disableUnenrolledStudents && !child?.enrolled_in_intel) return closeRoute(navigation, route.key);
      navigation.setParams({ apid: undefined });
      if (child && !sameId(child.id, active?.id)) dispatch(setActiveProfile(child.id));
    }, [dispatch, focused, named, students, active?.id, navigation, route.key]);

    if (!student || (named && !sameId(named, student.id))) return null;
    return <Component key={student.id} {...({ ...props, student } as Props)} />;
  };
}
