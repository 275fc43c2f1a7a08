/*
 * Asks for a store rating in a bottom sheet. Agreeing records the response, opens the store page
 * and closes the sheet; putting it off swaps the request for a thank-you in the same space. One
 * flag drives that swap, and nothing here turns it back, so the thanks stay until the sheet is
 * gone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Text } from '../../components/older/Text';
import { RemoteImage } from '../../components/RemoteImage';
import { RemoteLottie } from '../../components/RemoteLottie';
import { Separator } from '../../components/Separator';
import { TextButton } from '../../components/TextButton';
import { STORE_URL } from '../../constants/config';
import { useInsets } from '../../device/insets';
import { platform } from '../../device/platform';
import { Spoken } from '../../device/Spoken';
import { RAISED_HANDS_IMG } from '../../img';
import { LOVE_STAR_LOTTIE } from '../../lottie';
import type { RATE_APP_BSHEET } from '../../routes';
import { useAppStore } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { openURL } from '../../utils/urls';
import { saveResponse } from './askForRating';

/**
 * Drawn on the sheet and also given to the screen reader, so both say the same.
 */
const THANKS = 'Thanks for your feedback!';

function RateApp({ route, student, closeBottomSheet }: BottomSheetProps<typeof RATE_APP_BSHEET>) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = LAYOUT;
  const { bottom } = useInsets();
  const store = useAppStore();
  // Set by the button for later, which neither records a response here nor closes the sheet.
  const [thanked, setThanked] = useState(false);

  const rateNow = () => {
    const { promptLocation } = route.params;
    // The response is recorded before the store opens, since that may take the user out of the
    // app. It is marked as not given by an in-app rating.
    saveResponse(store, { studentId: student.id, promptLocation, inAppRating: false, CTA: 'Now' });
    // With no store address nothing is opened, yet the response is kept and the sheet closes all
    // the same.
    if (STORE_URL) openURL(STORE_URL);
    closeBottomSheet();
  };
  // The negative margin and the equal padding cancel out for the content: with an inset of 34 the
  // gradient reaches 34 further down while the buttons stay where they were. The request is hidden
  // but stays mounted, as its height is what holds the sheet open around the absolutely placed
  // thanks.
  return (
    <LinearGradient
      colors={[COLORS.WHITE, COLORS.BUTTERY_WHITE, COLORS.SUN_XXLIGHT]}
      // Goes on behind the home bar.
      style={{ marginBottom: -bottom, paddingBottom: bottom }}
    >
      <View
        aria-hidden={thanked}
        style={[styles.centred, thanked && styles.invisible, { paddingHorizontal: 1.5 * GUTTER }]}
      >
        <Separator height={BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
        <RemoteLottie {...LOVE_STAR_LOTTIE} width={5 * GUTTER} autoPlay />
        <Separator heightX={1} />
        <Text size="large" weight="bold" align="center" role="heading">
          You made our day!
        </Text>
        <Separator heightX={0.5} />
        <Text align="center">
          {'It would mean the world to us if you could\nrate us '}
          <Text weight="medium">{`5 star on the ${platform.os() === 'ios' ? 'App' : 'Play'} Store.`}</Text>
        </Text>
        <Separator heightX={1.5} />
        <Button label="Okay, sure" renderAs="secondary" size="small" alignSelf="center" onPress={rateNow} />
        <Separator heightX={1} />
        <TextButton
          label="I’ll do it later"
          size="small"
          underline={false}
          alignSelf="center"
          onPress={() => setThanked(true)}
        />
        <Separator heightX={1.5} />
      </View>
      <Spoken says={thanked ? THANKS : undefined} style={[StyleSheet.absoluteFill, styles.centred, styles.thanks]}>
        {thanked && (
          <>
            <RemoteImage {...RAISED_HANDS_IMG} {...getScaledImageByWidth(RAISED_HANDS_IMG, 4.5 * GUTTER)} alt="" />
            <Separator heightX={1} />
            <Text size="large" weight="bold" align="center">
              {THANKS}
            </Text>
          </>
        )}
      </Spoken>
    </LinearGradient>
  );
}

/**
 * Both layers give up touches when they should not take them: the thanks lie over the buttons even
 * while empty and would otherwise block them, and the hidden request must not react to taps
 * through the thanks.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  thanks: { justifyContent: 'center', pointerEvents: 'none' },
  invisible: { opacity: 0, pointerEvents: 'none' },
});

/**
 * Tapping beside the sheet is not to close it, so the overlay cannot dismiss the request by
 * accident.
 */
export const RateAppBottomSheet = withBottomSheet(RateApp, { closeOnOverlayPress: false });
