import { useRequest } from '../../../components/requests/useRequest';
import { TextButton } from '../../../components/TextButton';
import { useAppDispatch } from '../../../store/hooks';
import { post } from '../../../store/resources/otp';
import { show } from '../../../store/slices/snack';
import { encrypted } from '../../../utils/encryption';

type Props = {
  label: string;
  disabled?: boolean;
  /** What asks the service for the code. */
  message: object;
  confirmation: string;
  onSent: () => void;
};

/** Asks for another code, and says whether it is on its way. */
export function SendCodeButton({ label, disabled, message, confirmation, onSent }: Props) {
  const dispatch = useAppDispatch();
  const { send } = useRequest<typeof post>(() => {
    dispatch(show({ type: 'success', message: confirmation }));
    onSent();
  });
  return (
    <TextButton label={label} disabled={disabled} onPress={() => send({ action: post, body: encrypted(message) })} />
  );
}
