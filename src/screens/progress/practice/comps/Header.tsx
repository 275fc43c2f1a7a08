import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Text } from '../../../../components/Text';
import { SYSTEM_ICON_LOCK_IMG } from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';

/** A section's heading. */
export function Header({ title, isLocked }: { title: string; isLocked: boolean }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: GUTTER / 4 }]}>
      <Text renderAs="eyebrow2" role="heading">
        {title}
      </Text>
      {isLocked && <RemoteImage {...SYSTEM_ICON_LOCK_IMG} width={GUTTER} height={GUTTER} alt="Locked" />}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
