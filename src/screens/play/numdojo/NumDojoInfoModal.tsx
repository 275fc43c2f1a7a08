/*
 * Lists three fixed points, each a picture beside a title and a text, on a black card in a modal
 * frame. The sizes follow the theme's GUTTER, and the texts go through the line helper before they
 * are drawn.
 */
import { StyleSheet, View } from 'react-native';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import { withModal } from '../../../components/modal/withModal';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { ASTRONAUT_FISHING_IMG, ASTRONAUT_ICON_IMG, ASTRONAUT_SITTING_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { useOwnLines } from './useOwnLines';

/**
 * Drawn in this order. The title also serves as the React key, so two points must not share one.
 */
const POINTS = [
  {
    image: ASTRONAUT_ICON_IMG,
    title: 'Completion',
    text: 'Clear all the workouts to\ncomplete a day’s num dojo.',
  },
  {
    image: ASTRONAUT_FISHING_IMG,
    title: 'How to earn',
    text: 'Earn TovCoins based on your\nperformance in each workout.',
  },
  {
    image: ASTRONAUT_SITTING_IMG,
    title: 'Earn limit',
    text: 'Target is to earn 100 coins/day.\nYou can always earn more!',
  },
];

/** The rules of the daily practice. */
function NumDojoInfo() {
  const { LAYOUT, CLRS } = useTheme();
  // With a GUTTER of 16, a picture is 48 wide, stands 16 away from its texts, and has 24 of room
  // above its row.
  const { GUTTER } = LAYOUT;
  const inLines = useOwnLines();
  return (
    <ModalContainer bgColor="BLACK" gutterX={1.5} gapX={1.5} style={{ borderWidth: 1, borderColor: CLRS.GREY_3 }}>
      <Text renderAs="h4" color="WHITE" role="heading">
        Daily Num Dojo
      </Text>
      {POINTS.map(({ image, title, text }) => (
        <View key={title} style={[styles.row, { gap: GUTTER, marginTop: 1.5 * GUTTER }]}>
          <RemoteImage {...image} {...getScaledImageByWidth(image, 3 * GUTTER)} alt="" />
          <View style={styles.rest}>
            <Text renderAs="body1Medium" color="WHITE">
              {title}
            </Text>
            <Text renderAs="body2" color="WHITE" opacity={0.7}>
              {inLines(text)}
            </Text>
          </View>
        </View>
      ))}
      <Separator heightX={0.5} />
    </ModalContainer>
  );
}

/**
 * The texts take the width that the picture leaves. Without the flex, a long line could push past
 * the card's edge instead of wrapping.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, rest: { flex: 1 } });

export const NumDojoInfoModal = withModal(NumDojoInfo, { closeButton: true });
