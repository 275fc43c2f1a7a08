import { StyleSheet } from 'react-native';
import { PowerScale } from '../../../components/PowerScale';

const whole = (value = 0) => Math.max(0, Math.round(value) || 0);

const styles = StyleSheet.create({ row: { flexWrap: 'nowrap' } });

/** Whatever the service sends, a scale has whole marks. */
export const Power = ({ power, total }: { power?: number; total?: number }) => (
  <PowerScale power={whole(power)} totalPower={Math.min(20, whole(total))} style={styles.row} />
);
