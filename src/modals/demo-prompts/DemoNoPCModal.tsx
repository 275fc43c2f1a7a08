/*
 * Tells the user that classes need a laptop or desktop and offers the games instead. The one
 * button closes the modal and passes the opening of the play screen as the callback of that
 * closing.
 */
import { Button } from '../../components/Button';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useOpenRoute } from '../../hooks/openRoute';
import { PLAY_SCREEN } from '../../routes';

function NoPC({ closeModal }: ModalProps) {
  const open = useOpenRoute();
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" role="heading" style={{ textAlign: 'center' }}>
        Laptop/Desktop is required!
      </Text>
      <Separator heightX={1} />
      <Text renderAs="body1">
        {'Sorry but our classes can only be availed through a laptop/desktop.\n\nPlease click on '}
        <Text renderAs="body1Medium">{'continue '}</Text>
        to enjoy 500+ free Math Games on our app.
      </Text>
      <Separator heightX={1.5} />
      <Button label="Continue" size="small" alignSelf="center" onPress={() => closeModal(() => open(PLAY_SCREEN))} />
    </ModalContainer>
  );
}

/**
 * The inner function takes nothing from the route; closeModal is the one prop it reads, and it
 * expects the wrapper to supply it.
 */
export const DemoNoPCModal = withModal(NoPC);
