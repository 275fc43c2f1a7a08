/*
 * Draws a logo with its message and makes it pressable when PROOF_POINTS_MAP has an entry for its
 * id. A press then opens the bottom sheet with that id. The message goes through MarkupText or
 * plain Text, depending on isMarkup.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { MarkupText } from '../../../components/older/widgets/MarkupText';
import { RemoteImage } from '../../../components/RemoteImage';
import { useOpenRoute } from '../../../hooks/openRoute';
import { PROOF_POINTS_BOTTOM_SHEET } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';
import type { CreditRow } from '../credits';
import { PROOF_POINTS_MAP } from '../proofPoints';

/**
 * Height of the box around the logo, in gutters: the default 3.25 gives 52 when GUTTER is 16.
 * Logos of unequal height are centred in equal boxes, so the messages of neighbours start level.
 */
type Props = CreditRow & { imageWrapperHeightX?: number };

/** A logo and what it stands for; some tell more when they are pressed. */
export function Credit({ id, image, imageHeightX, message, isMarkup = false, imageWrapperHeightX = 3.25 }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // Role, press feedback and the press itself all hang on this one check, so a credit without
  // details neither presents itself as a button nor opens an empty sheet.
  const tellsMore = PROOF_POINTS_MAP[id] !== undefined;
  const look = { size: 'small', align: 'center', lineHeight: GUTTER } as const;
  return (
    <Touchable
      label={`${id} logo`}
      role={tellsMore ? 'button' : 'none'}
      feedback={tellsMore}
      onPress={() => tellsMore && open(PROOF_POINTS_BOTTOM_SHEET, { proofPointsId: id })}
    >
      <View style={[styles.logo, { height: imageWrapperHeightX * GUTTER, marginBottom: 0.75 * GUTTER }]}>
        <RemoteImage {...image} {...getScaledImageByHeight(image, imageHeightX * GUTTER)} alt="" />
      </View>
      {isMarkup ? (
        <MarkupText {...look} html={message} weight="medium" />
      ) : (
        <Text {...look} renderAs="light">
          {message}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({ logo: { alignItems: 'center', justifyContent: 'center' } });
