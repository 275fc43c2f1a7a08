import { useState } from 'react';
import { useRRRPost } from '../../store/requests';
import type { AnswerOf, Post } from '../../store/requests/writes';
import { ownerOf } from '../../store/resources';
import { bodyOf, type PostPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Post> = ReportProps<AnswerOf<Action>> & { payload: PostPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPost<Action extends Post>({ payload, ...rest }: Props<Action>) {
  const [{ action, body, meta, onOutcome }] = useState(payload);
  const { dispatchPost } = useRRRPost(ownerOf(action));
  return (
    <SentRequest<AnswerOf<Action>>
      {...rest}
      onOutcome={onOutcome}
      send={async (heard) => dispatchPost(action, await bodyOf(body), meta, heard)}
    />
  );
}
