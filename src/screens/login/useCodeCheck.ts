import { useState } from 'react';
import { EVENTS } from '../../analytics';
import { useRequest } from '../../components/requests/useRequest';
import { OTP_LENGTH } from '../../constants/limits';
import type { LoginType } from '../../constants/loginTypes';
import type { post } from '../../store/resources/login';
import type { VerifiedAddress } from '../../store/slices/authFlags';
import { encrypted } from '../../utils/encryption';
import { signInBy } from './signInBy';

type Options = {
  loginType: LoginType;
  /** Where the code went. */
  address: VerifiedAddress;
  /** What asks the service whether the code is right. */
  message: (code: string) => object;
  /** How analytics hears of the right one. */
  attributes: { channel: string; prompt?: string };
  /** A wrong code makes room for the next. */
  clearsWrongCode?: boolean;
};

/** The last digit sends the code; while it is being checked, no other is. */
export function useCodeCheck({ loginType, address, message, attributes, clearsWrongCode = false }: Options) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const { isBusy, send } = useRequest<typeof post>(() => {}, {
    onFailed(failure) {
      setError(failure);
      if (clearsWrongCode) setCode('');
    },
  });
  const check = (digits: string) => {
    setError('');
    send({
      action: signInBy(loginType, address),
      body: encrypted(message(digits)),
      tells: { event: EVENTS.OTP_VERIFIED, attributes },
    });
  };
  return {
    code,
    error,
    isBusy,
    enter(digits: string) {
      setError('');
      setCode(digits);
      if (digits.length === OTP_LENGTH && digits !== code) check(digits);
    },
    /** For digits that are still there after a failure. */
    checkAgain: () => check(code),
  };
}

export type CodeCheck = ReturnType<typeof useCodeCheck>;
