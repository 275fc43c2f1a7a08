import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../components/RemoteImage';
import { Text } from '../../components/Text';
import type { PictureRecord } from '../../img/picture';
import { useTheme } from '../../theme/useTheme';

/** A line of a list, behind a small picture. */
export function Point({ icon, children }: { icon: PictureRecord; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
      <RemoteImage {...icon} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="" />
      <Text renderAs="body2" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

/** In place of what can't be drawn without a meeting. */
export const NoMeeting = () => (
  <Text renderAs="body1" align="center">
    No parent-teacher meeting is planned.
  </Text>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { flex: 1 } });
