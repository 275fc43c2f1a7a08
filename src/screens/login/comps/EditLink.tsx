/*
 * Shows an address or number with a pencil beside it, the whole of it one pressable link. A press
 * closes the current route and changes nothing itself, so it relies on the screen beneath being
 * the one where the text was entered.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Row } from '../../../components/Row';
import { Text } from '../../../components/Text';
import { useCloseRoute } from '../../../hooks/openRoute';
import { useHitSlop } from '../../../hooks/useHitSlop';
import { SYSTEM_ICON_EDIT_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';

type Props = { text: string; label: string };

/** Where a code went; a press leads back to where that can be changed. */
export function EditLink({ text, label }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const close = useCloseRoute();
  // Half a gutter on every side makes the single line of text easier to hit without taking room in
  // the layout.
  const hitSlop = useHitSlop({ all: GUTTER / 2 });
  return (
    <Pressable
      feedback
      label={label}
      aria-label={`${text}, change`}
      hitSlop={hitSlop}
      alignSelf="flex-start"
      style={styles.link}
      onPress={close}
    >
      <Row alignItems="center" offset={0}>
        <Text renderAs="body1Medium" style={[styles.text, { marginRight: GUTTER / 4 }]}>
          {text}
        </Text>
        <RemoteImage {...SYSTEM_ICON_EDIT_IMG} width={GUTTER} height={GUTTER} />
      </Row>
    </Pressable>
  );
}

/**
 * A long address shrinks within the link, so the icon after it isn't pushed out.
 */
const styles = StyleSheet.create({ link: { maxWidth: '100%' }, text: { flexShrink: 1, minWidth: 0 } });
