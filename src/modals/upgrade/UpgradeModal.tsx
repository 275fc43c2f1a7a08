/*
 * Tells that a newer version is out and sends the user to the store page. The banner, the heading
 * over it and the text fill a FancyModalCard, whose button opens STORE_URL. The sizes come from
 * the fixed LAYOUT and are worked out once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { withModal } from '../../components/modal/withModal';
import { FlexView as OlderFlexView } from '../../components/older/FlexView';
import { Separator } from '../../components/older/Separator';
import { Text } from '../../components/older/Text';
import { RemoteImage } from '../../components/RemoteImage';
import { STORE_URL } from '../../constants/config';
import { UPDATE_BANNER_IMG, UPDATE_BANNER_ROCKET_IMG } from '../../img';
import { LAYOUT } from '../../theme/layout';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { openURL } from '../../utils/urls';
import { FancyModalCard } from './FancyModalCard';

const { GUTTER, GAP, CONTAINER_WIDTH, DEVICE_WIDTH } = LAYOUT;
/**
 * Scaled to the container less a gutter on both sides. It is spread after the image's own props,
 * so this size wins over theirs.
 */
const BANNER = getScaledImageByWidth(UPDATE_BANNER_IMG, CONTAINER_WIDTH - 2 * GUTTER);
/**
 * 320 itself counts as narrow. There the text is pulled up over the lowest quarter of the banner
 * to save height: a banner 160 high gives a margin of -40.
 */
const isNarrow = DEVICE_WIDTH <= 320;

/**
 * The clipping is what rounds the banner; without it the picture's square corners would stick out.
 */
const TOP_CORNERS = { borderTopLeftRadius: GUTTER, borderTopRightRadius: GUTTER, overflow: 'hidden' } as const;
const SHADOW = { color: 'rgba(0, 0, 0, 0.5)', offsetX: 0, offsetY: 2, radius: 4 };

/** The app can't go on without a newer version: nothing here closes the card. */
function Upgrade() {
  const { COLORS } = useTheme();
  return (
    <FancyModalCard buttonWidth={14 * GUTTER} label="Download Now" onPress={() => openURL(STORE_URL)}>
      <FlexView height={BANNER.height} alignItems="center" justifyContent="center" style={TOP_CORNERS}>
        <RemoteImage {...UPDATE_BANNER_IMG} {...BANNER} alt="" />
        <FlexView flexDirection="row" alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
          <RemoteImage {...UPDATE_BANNER_ROCKET_IMG} alt="" />
          <Text role="heading" size="large" renderAs="white" weight="bold" shadow={SHADOW}>
            New Update
          </Text>
        </FlexView>
      </FlexView>
      <OlderFlexView gutter background={COLORS.WHITE} marginTop={isNarrow ? -BANNER.height / 4 : 0}>
        <Separator transparent height={1.5 * GAP} />
        <Text size="large" weight="bold" align="center" color={COLORS.DODGER_BLUE_XXLIGHT}>
          Congratulations!
        </Text>
        <Separator transparent height={GAP / 2} />
        <Text size="medium" align="center">
          A brand new version of the app is now available for download
        </Text>
        <Separator transparent height={2 * GAP} />
      </OlderFlexView>
    </FancyModalCard>
  );
}

/**
 * The hardware back key must be off too, or it would be a way round the download.
 */
export const UpgradeModal = withModal(Upgrade, { hardwareBackDisabled: true });
