import { View } from 'react-native';
import { Arc } from '../../../components/Arc';
import { useTheme } from '../../../theme/useTheme';

/** The white page rises into a band. A point of it is cut off: on half pixels the band's colour would show below. */
export function BandEnd({ heightX }: { heightX: number }) {
  const { LAYOUT, CLRS } = useTheme();
  return (
    <View style={{ marginBottom: -1 }}>
      <Arc width={LAYOUT.DEVICE_WIDTH} height={heightX * LAYOUT.GUTTER} fill={CLRS.WHITE} />
    </View>
  );
}
