/*
 * Shows a won stone in a modal: an animated star behind, the stone on top, a message, the power
 * and type, and the buttons for sharing. The message is drawn at random once and travels with the
 * badge to SHARE_FILE_BOTTOM_SHEET, so the shared picture says what was read here. The WhatsApp
 * button appears after the device has confirmed that the app is there. Both buttons open the same
 * sheet and differ in the medium they pass.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackDebug } from '../../../../analytics';
import { IconButton } from '../../../../components/IconButton';
import { LottieView } from '../../../../components/LottieView';
import { ModalContainer } from '../../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../../components/modal/view';
import { withModal } from '../../../../components/modal/withModal';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { stoneKindOf } from '../../../../constants/stones';
import { share } from '../../../../device/share';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { SYSTEM_ICON_SHARE_2_IMG, SYSTEM_ICON_WHATSAPP_2_IMG } from '../../../../img';
import stoneStar from '../../../../lottie/packaged/stoneStar.lottie.json';
import { type NUM_DOJO_TASK_REWARDS_MODAL, SHARE_FILE_BOTTOM_SHEET } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';
import { useOwnLines } from '../useOwnLines';
import { PowerRating } from './PowerRating';

/**
 * The line breaks belong to the strings. On this screen they pass through inLines, while the share
 * sheet gets the message with its break as it stands.
 */
const MESSAGES = [
  'NASA is looking for Dragon, our\nbudding genius!',
  'Dragon can we have your\nautograph? You’re simply amazing!',
  'Brace yourselves! Dragon is\nunstoppable.',
  'Dragon makes every problem\nlook pretty simple!',
  'Dragon is becoming a better\nproblem-solver every day!',
];
/**
 * Math.random stays below 1, so the index runs from 0 to 4 for five messages: 0.99 gives 4.95 and
 * then 4. The cast tells the compiler that the place is filled.
 */
const drawMessage = () => MESSAGES[Math.floor(Math.random() * MESSAGES.length)] as string;

/**
 * Answers false until the check is through, and stays false when it fails, so the button can
 * appear late but doesn't appear and vanish again.
 */
function useHasWhatsApp() {
  const [isThere, setThere] = useState(false);
  useEffect(() => {
    // Belongs to this one run of the effect; the cleanup sets it, and an answer that comes
    // afterwards changes no state.
    let isLeft = false;
    // A rejection is tracked and goes no further. The fallback to the error itself covers a
    // rejection that carries no message.
    share.hasWhatsApp().then(
      (answer) => !isLeft && setThere(answer),
      (error) => trackDebug('RNShare isPackageInstalled exception', { errorMessage: String(error?.message ?? error) }),
    );
    return () => {
      isLeft = true;
    };
  }, []);
  return isThere;
}

/** A stone that a task has brought, to be marvelled at and shown around. */
function NumdojoTaskRewards({ route }: ModalProps<typeof NUM_DOJO_TASK_REWARDS_MODAL>) {
  const { badge } = route.params;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The function itself is passed, not its result, so React calls it for the first render and
  // keeps the message. Drawing in the render body would change the text whenever hasWhatsApp
  // changes.
  const [message] = useState(drawMessage);
  const inLines = useOwnLines();
  const hasWhatsApp = useHasWhatsApp();
  const open = useOpenRoute();
  // The plain button leaves medium undefined. Its onPress wraps the call so that no press event
  // can end up as the medium. 'WhatsApp' has to match the string that shareStone compares with.
  const handleShare = (medium?: string) => open(SHARE_FILE_BOTTOM_SHEET, { badge, message, medium });
  // A category without a known kind has no power or type to show; that whole row is left out and
  // the message and sharing remain.
  const kind = stoneKindOf(badge.category_name);
  // The order of the three layers matters: the star comes before the container and lies behind it,
  // the stone comes after and lies over it. The stone is 6.5 GUTTER high and starts 4.5 above, so
  // 2 GUTTER reach into the container, where the first separator makes room. The star's duration
  // is its end frame divided by its frame rate: 90 frames at 30 a second would last 3 seconds.
  return (
    <View>
      <View style={[styles.over, { top: -5.75 * GUTTER }]}>
        <LottieView
          source={stoneStar}
          duration={stoneStar.op / stoneStar.fr}
          autoPlay
          style={{ width: 10 * GUTTER, height: 10 * GUTTER }}
        />
      </View>
      <ModalContainer
        bgColor="BLACK"
        gutterX={1.5}
        gapX={1}
        alignItems="center"
        style={{ borderWidth: 1, borderColor: CLRS.GREY_3 }}
      >
        <Separator heightX={2.75} />
        <Text renderAs="body2" color="WHITE_70" align="center">
          New Viveduva Found!
        </Text>
        <Separator heightX={0.5} />
        <Text renderAs="h6" color="PURPLE_4" align="center" role="heading">
          {inLines(message)}
        </Text>
        <Separator heightX={2.5} />
        {kind && (
          <>
            <View style={[styles.row, styles.wide]}>
              <Column name="POWER">
                <PowerRating maxRating={kind.totalPower} rating={kind.power} />
              </Column>
              <Separator width={1} heightX={2} color="GREY_4" />
              <Column name="TYPE">
                <Text renderAs="body2" color="WHITE">
                  {kind.displayName}
                </Text>
              </Column>
            </View>
            <Separator heightX={2} />
          </>
        )}
        <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
          <IconButton
            renderAs="blue"
            icon={SYSTEM_ICON_SHARE_2_IMG}
            label="Share Button"
            aria-label="Share"
            onPress={() => handleShare()}
          />
          {hasWhatsApp && (
            <IconButton
              renderAs="green"
              icon={SYSTEM_ICON_WHATSAPP_2_IMG}
              label="WhatsApp button"
              aria-label="Share on WhatsApp"
              onPress={() => handleShare('WhatsApp')}
            />
          )}
        </View>
        <Separator heightX={0.75} />
        <Text renderAs="body3" color="WHITE_70" align="center">
          Share this happiness
        </Text>
      </ModalContainer>
      {!!badge.badge_image_url && (
        <View style={[styles.over, { top: -4.5 * GUTTER }]}>
          <RemoteImage
            url={badge.badge_image_url}
            width={6.5 * GUTTER}
            height={6.5 * GUTTER}
            resizeMode="contain"
            alt=""
          />
        </View>
      )}
    </View>
  );
}

/**
 * Both columns take the same width, and the fixed height of the content centres the marks of POWER
 * on the same line as the text of TYPE.
 */
function Column({ name, children }: { name: string; children: ReactNode }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={styles.column}>
      <Text renderAs="eyebrow2" color="WHITE_70">
        {name}
      </Text>
      <View style={[styles.row, { height: 1.25 * GUTTER }]}>{children}</View>
    </View>
  );
}

/**
 * The star and the stone span the full width over the modal, so they let touches through to what
 * lies beneath them.
 */
const styles = StyleSheet.create({
  over: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center' },
  wide: { alignSelf: 'stretch' },
  column: { flex: 1, alignItems: 'center' },
});

export const NumdojoTaskRewardsModal = withModal(NumdojoTaskRewards, { closeButton: true });
