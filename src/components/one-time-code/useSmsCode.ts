import { useEffect, useEffectEvent } from 'react';
import { playServices } from '../../device/playServices';
import { smsReader } from '../../device/smsReader';
import { findCode, READER_TIMEOUT } from './codes';

/** Android hands over the text message with the code, where Google's services are there to read it. */
export function useSmsCode(enter: (code: string) => void, isExpected = true) {
  const found = useEffectEvent(enter);
  useEffect(() => {
    if (!isExpected) return;
    let gone = false;
    let stop = () => {};
    const hear = (text: string) => {
      if (text === READER_TIMEOUT) return;
      stop();
      const code = findCode(text);
      if (code) found(code);
    };
    playServices.available().then(
      (available) => {
        if (available && !gone) stop = smsReader.subscribe(hear);
      },
      () => {},
    );
    return () => {
      gone = true;
      stop();
    };
  }, [isExpected]);
}
