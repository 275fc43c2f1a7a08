import { useState } from 'react';
import { useRRRPost } from '../../store/requests';
import type { AnswerOf, Post, PostPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Post> = ReportProps<AnswerOf<Action>> & { payload: PostPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPost<Action extends Post>({ payload, ...rest }: Props<Action>) {
  const [{ key, action, body, meta, onOutcome }] = useState(payload);
  const { dispatchPost } = useRRRPost(key);
  return (
    <SentRequest<AnswerOf<Action>>
      {...rest}
      onOutcome={onOutcome}
      send={(heard) => dispatchPost(action, body, meta, heard)}
    />
  );
}
