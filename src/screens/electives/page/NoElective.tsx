/*
 * Stands in for the elective's page when the processed list has no record for the route's id. It
 * brings its own app bar, as the list screen isn't drawn then, and its button closes the route
 * through useCloseRoute.
 */
import { View } from 'react-native';
import { AppBar } from '../../../components/AppBar';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/Text';
import { useCloseRoute } from '../../../hooks/openRoute';
import { useTheme } from '../../../theme/useTheme';

/** Any link can name an elective that there isn't. */
export function NoElective() {
  const { GUTTER } = useTheme().LAYOUT;
  const close = useCloseRoute();
  return (
    <>
      <AppBar title="Elective" />
      <View style={{ flex: 1, justifyContent: 'center', padding: 2 * GUTTER, gap: 1.5 * GUTTER }}>
        <Text renderAs="h5" align="center">
          This elective is not available any more.
        </Text>
        <Button label="Go back" renderAs="secondary" width={12 * GUTTER} onPress={close} />
      </View>
    </>
  );
}
