import { StyleSheet } from 'react-native';
import type { PictureRecord } from '../img/picture';
import type { ColorName } from '../theme/clrs';
import type { TextButtonSizeName } from '../theme/textButtonConfig';
import { useTheme } from '../theme/useTheme';
import { Col } from './Col';
import { Pressable, type PressTargetProps } from './Pressable';
import { RemoteImage } from './RemoteImage';
import { Row } from './Row';
import { Separator } from './Separator';
import { Text } from './Text';

type Props = Omit<PressTargetProps, 'children' | 'disabled'> & {
  color?: ColorName;
  size?: TextButtonSizeName;
  disabled?: boolean;
  busy?: boolean;
  /** Takes the underline's place. */
  icon?: PictureRecord;
  underline?: boolean;
  iconPosition?: 'left' | 'right';
};

export function TextButton(props: Props) {
  const { TEXT_BUTTON, CLRS } = useTheme();
  const { label, color = 'BLACK', size = 'regular', disabled = false, busy = false, icon, ...others } = props;
  const { underline = true, iconPosition = 'left', alignSelf = 'flex-start', ...rest } = others;
  const config = TEXT_BUTTON.sizes[size] ?? TEXT_BUTTON.sizes.regular;
  const { textVariant, underlineHeight, underlineOffset, iconsize, iconPadding } = config;
  const text = (
    <Text renderAs={textVariant} color={color}>
      {label}
    </Text>
  );
  return (
    <Pressable
      feedback
      aria-busy={busy}
      style={styles.fits}
      {...rest}
      label={label}
      disabled={disabled || busy}
      alignSelf={alignSelf}
    >
      {icon ? (
        <Row offset={iconPadding / 2} reverse={iconPosition === 'right'} alignItems="center">
          <Col gutter={iconPadding / 2}>
            <RemoteImage {...icon} width={iconsize} height={iconsize} tintColor={CLRS[color]} />
          </Col>
          <Col gutter={iconPadding / 2} auto>
            {text}
          </Col>
        </Row>
      ) : (
        text
      )}
      {underline && !icon && (
        <Separator height={underlineHeight} color={color} style={[styles.underline, { bottom: -underlineOffset }]} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fits: { maxWidth: '100%' },
  underline: { position: 'absolute', left: 0, right: 0 },
});
