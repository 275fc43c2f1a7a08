/*
 * Draws a button that is only text, with either an underline or an icon beside it. The size name
 * picks a config that gives the text type and the measures of icon and underline, and the height
 * worked out from these decides how far the touch area reaches beyond the letters. While busy it
 * keeps its look but takes no press.
 */
import { StyleSheet } from 'react-native';
import { useHitSlop } from '../hooks/useHitSlop';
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

/** In points: the letters alone are too low for a thumb. No neighbour stands as close as what this adds. */
const LOWEST = 32;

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

export function TextButton({
  label,
  color = 'BLACK',
  size = 'regular',
  disabled = false,
  busy = false,
  icon,
  underline = true,
  iconPosition = 'left',
  alignSelf = 'flex-start',
  ...rest
}: Props) {
  const { TEXT_BUTTON, CLRS, TXT } = useTheme();
  // A size name that the theme doesn't know falls back to the regular one.
  const config = TEXT_BUTTON.sizes[size] ?? TEXT_BUTTON.sizes.regular;
  const { textVariant, underlineHeight, underlineOffset, iconsize, iconPadding } = config;
  const height = Math.max(TXT[textVariant].lineHeight, icon ? iconsize : 0);
  const hitSlop = useHitSlop({ top: (LOWEST - height) / 2, bottom: (LOWEST - height) / 2 });
  const text = (
    <Text renderAs={textVariant} color={color}>
      {label}
    </Text>
  );
  // What stands after `rest` can't be replaced by the caller, while `hitSlop` and `style` before
  // it can. The underline is placed absolutely, so it hangs below the text without adding to the
  // button's height.
  return (
    <Pressable
      feedback
      aria-busy={busy}
      style={styles.fits}
      hitSlop={hitSlop}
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
