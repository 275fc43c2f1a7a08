/*
 * Draws a rounded button with a label and, if given, a picture or an animation. The theme supplies
 * the measures by size and the colours by variant, while disabled, busy and pressed are folded
 * into one state that picks the colours of text, ground and border together. Pressable takes the
 * touches and ButtonWrapper inside it draws the box. While busy, the content turns transparent but
 * stays laid out, so the label keeps its room beside the spinner.
 */
import { StyleSheet } from 'react-native';
import type { PictureRecord } from '../img/picture';
import type { AnimationRecord } from '../lottie';
import type { ButtonSizeName, ButtonVariantName } from '../theme/buttonConfig';
import { useTheme } from '../theme/useTheme';
import { ButtonWrapper } from './ButtonWrapper';
import { toLength } from './boxStyle';
import { getButtonState, getOpacity, usePressed } from './buttonState';
import { Col } from './Col';
import { Pressable, type PressTargetProps } from './Pressable';
import { RemoteImage } from './RemoteImage';
import { RemoteLottie } from './RemoteLottie';
import { Row } from './Row';
import { Spinner } from './Spinner';
import { Text } from './Text';

type Props = Omit<PressTargetProps, 'children' | 'disabled' | 'feedback'> & {
  renderAs?: ButtonVariantName;
  size?: ButtonSizeName;
  disabled?: boolean;
  /**
   * Blocks presses just as disabled does, but shows the spinner.
   */
  busy?: boolean;
  /** In points, or as a text such as "100%". */
  width?: number | string;
  /**
   * Does not exclude lottieIcon: with both given, both are drawn.
   */
  icon?: PictureRecord;
  lottieIcon?: AnimationRecord;
  paddingHorizontalOverride?: number;
  iconPaddingOverride?: number;
  /**
   * Only 'right' turns the row around; left out, the picture stands on the left.
   */
  iconPosition?: 'left' | 'right';
  /** Whether the picture takes the label's colour. */
  iconTinting?: boolean;
};

export function Button({
  label,
  renderAs = 'primary',
  size = 'regular',
  disabled = false,
  busy = false,
  width,
  icon,
  lottieIcon,
  paddingHorizontalOverride,
  iconPaddingOverride,
  iconPosition,
  iconTinting = true,
  alignSelf,
  style,
  ...rest
}: Props) {
  const { BUTTON, CLRS } = useTheme();

  // The default covers a missing size only; the fallback also catches a name that the theme
  // doesn't know at run time.
  const { height, paddingHorizontal, textVariant, iconsize, iconPadding } = BUTTON.sizes[size] ?? BUTTON.sizes.regular;
  const colors = BUTTON.variants[renderAs] ?? BUTTON.variants.primary;
  // Everything but pressed goes onto Pressable ahead of the caller's props, so a prop of the same
  // name from the caller replaces it.
  const { pressed, ...touch } = usePressed(disabled || busy);
  const state = getButtonState(disabled, busy, pressed);
  // Pictures and the spinner need the colour value, whereas Text takes the name.
  const color = CLRS[colors.colorName[state]];
  // Halved because the columns on both sides of the gap carry it: 8 becomes 4 at the picture and 4
  // at the label. An override of 0 counts, too.
  const space = (iconPaddingOverride ?? iconPadding) / 2;
  return (
    <Pressable
      aria-busy={busy}
      {...touch}
      {...rest}
      label={label}
      disabled={disabled || busy}
      alignSelf={alignSelf ?? (width === undefined ? undefined : 'center')}
      style={[width !== undefined && { width: toLength(width) }, style]}
    >
      <ButtonWrapper
        height={height}
        borderRadius={height / 2}
        paddingHorizontal={paddingHorizontalOverride ?? paddingHorizontal}
        background={colors.backgroundColorName[state]}
        borderColor={CLRS[colors.borderColorName[state]]}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
      >
        <Row
          offset={space}
          reverse={iconPosition === 'right'}
          alignItems="center"
          opacity={busy ? 0 : getOpacity(disabled, busy)}
          style={styles.content}
        >
          {icon && (
            <Col gutter={space}>
              <RemoteImage {...icon} width={iconsize} height={iconsize} tintColor={iconTinting ? color : undefined} />
            </Col>
          )}
          {lottieIcon && (
            <Col gutter={space}>
              <RemoteLottie {...lottieIcon} width={iconsize} height={iconsize} autoPlay />
            </Col>
          )}
          <Col gutter={space} auto>
            <Text renderAs={textVariant} color={colors.colorName[state]} numberOfLines={1} ellipsizeMode="clip">
              {label}
            </Text>
          </Col>
        </Row>
        {busy && <Spinner color={color} />}
      </ButtonWrapper>
    </Pressable>
  );
}

/**
 * React Native's views don't shrink by themselves: without this a long label would push past the
 * padding instead of being clipped.
 */
const styles = StyleSheet.create({ content: { flexShrink: 1 } });
