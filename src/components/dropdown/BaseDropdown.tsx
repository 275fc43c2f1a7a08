/*
 * Puts a pressable header over a body that folds away. `useSection` measures both and guards the
 * press; `Body` is placed absolutely, so the outer height alone decides how much room the section
 * takes.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../older/Touchable';
import { Body } from './Body';
import { useSection } from './useSection';

type Props = {
  children: [header: ReactNode, body: ReactNode];
  open?: boolean;
  onPress: () => void;
  analyticsLabel?: string;
};

/** A bare section; whoever draws it keeps whether it is open. */
export function BaseDropdown({ children, open = false, onPress, analyticsLabel }: Props) {
  const [header, body] = children;
  const { headerHeight, bodyHeight, press, measureHeader, measureBody } = useSection(onPress);
  // A header of 48 and a body of 120 give 48 closed and 168 open. Until the header is measured no
  // height is applied, so it can take its natural size.
  const height = headerHeight + (open ? bodyHeight : 0);
  return (
    <View style={headerHeight > 0 && { height }}>
      <Touchable aria-expanded={open} analyticsLabel={analyticsLabel} onPress={press}>
        <View onLayout={measureHeader}>{header}</View>
      </Touchable>
      <Body open={open} top={headerHeight} onLayout={measureBody}>
        {body}
      </Body>
    </View>
  );
}
