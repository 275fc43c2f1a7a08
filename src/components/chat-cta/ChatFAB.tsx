/*
 * Shows a floating button that opens the teacher's chat, or the choice between several teachers.
 * The unread count appears three times: as a red dot, as a number on the picture and in the label
 * for screen readers. Without unread messages all three are gone and the picture stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { VALUE_PROP_ICON_TEXT_US_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import type { ChatTeacher } from '../../utils/chat/teachers';
import { getScaledImageByHeight } from '../../utils/sizes';
import { CircleButton } from '../press-depth/CircleButton';
import { RemoteImage } from '../RemoteImage';
import { Text } from '../Text';
import { useOpenChat } from './useOpenChat';

type Props = { teachers: ChatTeacher[]; unreadMsgsCount: number; demoBarHeight?: number };

/** The round button above the lower right corner of tabs and screens. */
export function ChatFAB({ teachers, unreadMsgsCount, demoBarHeight }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const openChat = useOpenChat(teachers);
  // One capped number feeds both the picture and the spoken label, so 120 unread messages are 99
  // in either.
  const count = Math.min(unreadMsgsCount, 99);
  // The radius is half the side, which makes it a circle.
  const dot = { width: 0.6 * GUTTER, height: 0.6 * GUTTER, borderRadius: 0.3 * GUTTER, backgroundColor: CLRS.RED };
  // A bar height of 0 counts as no bar: `||` then falls back to one gutter.
  return (
    <View style={[styles.place, { right: GUTTER, bottom: demoBarHeight || GUTTER }]}>
      <CircleButton
        label="Chat FAB"
        aria-label={count ? `Chat with teacher, ${count} unread` : 'Chat with teacher'}
        diameter={3.5 * GUTTER}
        borderless
        bgColors={[CLRS.YELLOW_5, CLRS.YELLOW_4]}
        onPress={openChat}
      >
        <RemoteImage
          {...VALUE_PROP_ICON_TEXT_US_IMG}
          {...getScaledImageByHeight(VALUE_PROP_ICON_TEXT_US_IMG, 2.5 * GUTTER)}
          alt=""
        />
        {count > 0 && (
          <>
            <View style={[styles.place, dot, { top: 0.55 * GUTTER, right: 0.45 * GUTTER }]} />
            {/* Beside the bubble's tail, where the picture leaves room. */}
            <Text renderAs="eyebrow2" style={[styles.place, { bottom: 0.1 * GUTTER, left: 1.6 * GUTTER }]}>
              {count}
            </Text>
          </>
        )}
      </CircleButton>
    </View>
  );
}

/**
 * Shared by the button, the dot and the number; each adds its own offsets.
 */
const styles = StyleSheet.create({ place: { position: 'absolute' } });
