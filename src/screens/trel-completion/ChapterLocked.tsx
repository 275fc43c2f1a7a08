/*
 * Tells why a chapter's sheet stays closed and offers the way home. The reason comes from the
 * route and gets its line break from getLockedReason. As no title and no widthOf are given, the
 * header is the bare picture and the card sets no width of its own.
 */
import { View } from 'react-native';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { useOpenRoute } from '../../hooks/openRoute';
import { WORKSHEET_ERROR_IMG } from '../../img';
import { type CHAPTER_LOCKED_MODAL, LEARN_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { CompletionCard, Footer, Header } from './comps';
import { getLockedReason } from './messages';

/** The service refuses a sheet. */
function Locked({ route, closeModal }: ModalProps<typeof CHAPTER_LOCKED_MODAL>) {
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  // Used inside the callback given to closeModal, so that going home is left to the closing to
  // start.
  const open = useOpenRoute();
  return (
    <CompletionCard
      header={<Header img={WORKSHEET_ERROR_IMG} />}
      footer={<Footer label="Home" onPress={() => closeModal(() => open(LEARN_SCREEN))} />}
    >
      <View style={{ paddingVertical: GAP, paddingHorizontal: GUTTER }}>
        <Text weight="bold" align="center" color={COLORS.TUNA}>
          {getLockedReason(route.params.reason)}
        </Text>
      </View>
    </CompletionCard>
  );
}

export const ChapterLocked = withModal(Locked);
