import { useState } from 'react';
import { EncryptedPost } from '../../../components/requests/EncryptedPost';
import { TextButton } from '../../../components/TextButton';
import { useAppDispatch } from '../../../store/hooks';
import { post } from '../../../store/resources/otp';
import { show } from '../../../store/slices/snack';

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
  const [body, setBody] = useState<object | null>(null);
  const handleComplete = (error: string | null) => {
    setBody(null);
    dispatch(error ? show({ type: 'error', message: error }) : show({ type: 'success', message: confirmation }));
    if (!error) onSent();
  };
  return (
    <>
      <TextButton label={label} disabled={disabled} onPress={() => setBody((underWay) => underWay ?? message)} />
      {body && <EncryptedPost payload={{ key: 'otp', action: post, body }} onComplete={handleComplete} />}
    </>
  );
}
