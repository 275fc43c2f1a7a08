import { useState } from 'react';
import { OTP_LENGTH } from '../../constants/limits';
import type { LoginType } from '../../constants/loginTypes';
import { signInBy } from './signInBy';

type Options = {
  loginType: LoginType;
  /** What asks the service whether the code is right. */
  message: (code: string) => object;
  onVerified: () => void;
  /** A wrong code makes room for the next. */
  clearsWrongCode?: boolean;
};

/** The last digit sends the code; while it is being checked, no other is. */
export function useCodeCheck({ loginType, message, onVerified, clearsWrongCode = false }: Options) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [body, setBody] = useState<object | null>(null);
  return {
    code,
    error,
    payload: body && { key: 'login' as const, action: signInBy(loginType), body },
    enter(digits: string) {
      setError('');
      setCode(digits);
      if (digits.length === OTP_LENGTH && digits !== code) setBody((underWay) => underWay ?? message(digits));
    },
    handleComplete(failure: string | null) {
      setBody(null);
      if (!failure) return onVerified();
      setError(failure);
      if (clearsWrongCode) setCode('');
    },
  };
}

export type CodeCheck = ReturnType<typeof useCodeCheck>;
