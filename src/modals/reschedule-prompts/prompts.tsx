/*
 * Holds two modals that end the rescheduling flow: a question before leaving it and a notice that
 * the request was sent. Both lead to the account screen by handing the opening to closeModal as a
 * callback, so that the modal can be closed first. Neither of them sends or saves anything.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { useOpenRoute } from '../../hooks/openRoute';
import { VALUE_PROP_ICON_SUCCESS_IMG } from '../../img';
import { ACCOUNT_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/**
 * "Stay back" calls closeModal without a callback, so the screen below is left as it was.
 */
function Exit({ closeModal }: ModalProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" role="heading">
        {'Are you sure you want to\nexit?'}
      </Text>
      <Separator heightX={1.5} />
      <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
        <TextButton label="Stay back" alignSelf="center" onPress={() => closeModal()} />
        <Button
          label="Yes,exit"
          size="xsmall"
          width={6.5 * GUTTER}
          onPress={() => closeModal(() => open(ACCOUNT_SCREEN))}
        />
      </View>
    </ModalContainer>
  );
}

/**
 * Its single button goes to the account screen and not back to the form, so the request isn't
 * offered for sending again.
 */
function RequestSent({ closeModal }: ModalProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // The picture is square: 56 by 56 with a gutter of 16.
  const size = 3.5 * GUTTER;
  return (
    <ModalContainer alignItems="center">
      <Separator heightX={2} />
      <RemoteImage {...VALUE_PROP_ICON_SUCCESS_IMG} width={size} height={size} alt="" />
      <Separator heightX={1} />
      <Text renderAs="h4" role="heading">
        Request Sent!
      </Text>
      <Separator heightX={0.75} />
      <Text renderAs="body2" align="center">
        {'Teacher will connect with you before\nrescheduling the class.'}
      </Text>
      <Separator heightX={1.5} />
      <TextButton label="Ok, got it!" alignSelf="center" onPress={() => closeModal(() => open(ACCOUNT_SCREEN))} />
      <Separator heightX={1.5} />
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' } });

/**
 * withModal supplies the closeModal that both views rely on, so use these exports and not the bare
 * functions.
 */
export const RescheduleExitModal = withModal(Exit);
export const RescheduleRequestSentModal = withModal(RequestSent);
