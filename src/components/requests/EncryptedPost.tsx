/*
 * Encrypts a post's body and only then mounts the request processor, with the encrypted body in
 * place of the readable one. Until then it draws nothing; if encryption fails, it reports an error
 * and no request is mounted.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getEncrpytedPayload } from '../../utils/encryption';
import type { AnswerOf, Post, PostPayload } from './payload';
import { RequestProcessorPost } from './RequestProcessorPost';
import type { OnComplete } from './SentRequest';

type Props<Action extends Post> = {
  /** `body` is what only the service can read. */
  payload: PostPayload<Action>;
  onComplete: OnComplete<AnswerOf<Action>>;
};

/** A request processor that encrypts first. */
export function EncryptedPost<Action extends Post>({ payload: latest, onComplete }: Props<Action>) {
  // The first payload is kept, so a parent that passes a new object on each render does not start
  // the encryption again.
  const [payload] = useState(latest);
  const [body, setBody] = useState<object | null>(null);
  const fail = useEffectEvent(() => onComplete('Something went wrong'));

  useEffect(() => {
    // Set on unmount, so a late result neither sets state nor reports a failure.
    let gone = false;
    getEncrpytedPayload(payload.body).then(
      (encrypted_data) => gone || setBody({ encrypted_data, is_encrypted: true }),
      () => gone || fail(),
    );
    return () => {
      gone = true;
    };
  }, [payload]);

  return body && <RequestProcessorPost loader={false} payload={{ ...payload, body }} onComplete={onComplete} />;
}
