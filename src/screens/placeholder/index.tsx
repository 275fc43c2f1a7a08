/*
 * Picks a placeholder component by the kind of a route, so that each opens as a screen, tab, sheet
 * or card. Small adapters turn each frame's own way of closing into the onClose that Placeholder
 * expects, and tabs get none, hence no Back button.
 */
import type { RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { useCloseRoute } from '../../hooks/openRoute';
import type { Kind, RouteRecord } from '../../routes/define';
import { Placeholder } from './Placeholder';

const InSheet = ({ route, closeBottomSheet }: BottomSheetProps) => (
  <Placeholder route={route} onClose={() => closeBottomSheet()} />
);
const InCard = ({ route, closeModal }: ModalProps) => <Placeholder route={route} onClose={() => closeModal()} />;

function AsScreen({ route }: { route: RouteProp<{ route: object | undefined }> }) {
  return <Placeholder route={route} onClose={useCloseRoute()} />;
}

/** Stand in for what isn't built yet, each in the frame that it will have. */
// biome-ignore lint/suspicious/noExplicitAny: in the place of any screen.
const FRAMES: Record<Kind, ComponentType<any>> = {
  screen: AsScreen,
  'home tab': Placeholder,
  'progress tab': Placeholder,
  sheet: withBottomSheet(InSheet),
  card: withModal(InCard, { closeButton: true }),
};

/**
 * Hands out components built once when the module loads. Wrapping on each call would give React a
 * new component type every time, and it would mount the route anew.
 */
export const placeholderFor = ({ kind }: RouteRecord) => FRAMES[kind];
