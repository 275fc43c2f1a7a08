import type { RouteProp } from '@react-navigation/native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { useCloseRoute } from '../../hooks/openRoute';
import { Placeholder } from './Placeholder';

type Route = { route: RouteProp<{ route: object | undefined }> };

const InSheet = ({ route, closeBottomSheet }: BottomSheetProps) => (
  <Placeholder route={route} onClose={() => closeBottomSheet()} />
);
const InCard = ({ route, closeModal }: ModalProps) => <Placeholder route={route} onClose={() => closeModal()} />;

function AsScreen({ route }: Route) {
  return <Placeholder route={route} onClose={useCloseRoute()} />;
}

/** Stand in for what isn't built yet, each in the frame that it will have. */
export const PLACEHOLDERS = {
  screen: AsScreen,
  tab: Placeholder,
  sheet: withBottomSheet(InSheet),
  card: withModal(InCard, { closeButton: true }),
};
