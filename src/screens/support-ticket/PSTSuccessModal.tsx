/*
 * Confirms a sent ticket and names the email, taken from the route's params, to which the answer
 * will go. The button and the back key share one handler, so they cannot drift apart. It closes
 * the modal first and opens the account screen from the close callback, not beside it.
 */
import { useEffect } from 'react';
import { FlatButton } from '../../components/FlatButton';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { Separator } from '../../components/Separator';
import { backKey } from '../../device/backKey';
import { useOpenRoute } from '../../hooks/openRoute';
import { useSameHandler } from '../../hooks/useSameHandler';
import { ACCOUNT_SCREEN, type PST_SUCCESS_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/** Both ways out lead away from the form, which is done with. */
function Success({ route, closeModal }: ModalProps<typeof PST_SUCCESS_MODAL>) {
  const { REAL_BLACK } = useTheme().CLRS;
  const open = useOpenRoute();
  const leave = useSameHandler(() => closeModal(() => open(ACCOUNT_SCREEN)));
  // The effect hands back what subscribe returns, which React runs as the cleanup when the modal
  // unmounts or leave changes. Drop that return value and a closed modal could still answer the
  // back key.
  useEffect(
    () =>
      backKey.subscribe(() => {
        leave();
        return true;
      }),
    [leave],
  );
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text size="large" weight="bold" color={REAL_BLACK} role="heading">
        Ticket Submitted! 👍
      </Text>
      <Separator heightX={1} />
      <Text size="medium">
        We’ll get back to you shortly at{' '}
        <Text size="medium" weight="medium">
          {route.params.email}
        </Text>
      </Text>
      <Separator heightX={1.5} />
      <FlatButton label="Sure!" size="medium" style={{ alignSelf: 'flex-end' }} onPress={leave} />
    </ModalContainer>
  );
}

/**
 * This option belongs with the subscription in Success, which already answers the back key. Change
 * the two together.
 */
export const PSTSuccessModal = withModal(Success, { ignoreBackHandlerListener: true });
