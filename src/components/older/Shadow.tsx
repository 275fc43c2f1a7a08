import { View, type ViewProps, type ViewStyle } from 'react-native';
import { CARD } from '../../theme/olderTables';
import { toRGBA } from '../../theme/toRGBA';

/** Both phones and the browser draw this one; a bare `elevation` shows on Android only. */
export const shadowOf = (elevation: number): ViewStyle => ({
  boxShadow: [
    {
      offsetX: 0,
      offsetY: elevation / 2,
      blurRadius: elevation * 1.5,
      color: toRGBA(CARD.shadowColor, 0.35) ?? CARD.shadowColor,
    },
  ],
});

export function Shadow({ elevation, style, ...rest }: ViewProps & { elevation?: number }) {
  return <View {...rest} style={[elevation ? shadowOf(elevation) : null, style]} />;
}
