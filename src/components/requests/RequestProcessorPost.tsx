import { useAppDispatch } from '../../store/hooks';
import type { AnswerOf, Post } from '../../store/requests/writes';
import { type PostPayload, sendPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Post> = ReportProps<AnswerOf<Action>> & { payload: PostPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPost<Action extends Post>({ payload, ...rest }: Props<Action>) {
  const dispatch = useAppDispatch();
  return <SentRequest<AnswerOf<Action>> {...rest} send={(heard) => sendPayload(dispatch, payload, heard)} />;
}
