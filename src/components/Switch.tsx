/*
 * Wraps the platform's switch in the theme's colours and hands the new boolean straight to
 * `onChange`; the track looks the same on and off, so the thumb's place shows the state.
 */
import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';
import { useTheme } from '../theme/useTheme';

type Props = Omit<SwitchProps, 'value' | 'onChange'> & { value: boolean; onChange: (value: boolean) => void };

export function Switch({ value, onChange, ...rest }: Props) {
  const { SKY_DARK, WHITE } = useTheme().COLORS;
  const colors = {
    trackColor: { true: SKY_DARK, false: SKY_DARK },
    ios_backgroundColor: SKY_DARK,
    thumbColor: WHITE,
    // The browser's switch has a second one for "on".
    activeThumbColor: WHITE,
  };
  // `rest` comes last, so a colour given by the caller wins over the theme's.
  return <PlatformSwitch {...colors} value={value} onValueChange={onChange} {...rest} />;
}
