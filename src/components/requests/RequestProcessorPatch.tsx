import { useAppDispatch } from '../../store/hooks';
import type { AnswerOf, Patch } from '../../store/requests/writes';
import { type PatchPayload, sendPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Patch> = ReportProps<AnswerOf<Action>> & { payload: PatchPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPatch<Action extends Patch>({ payload, ...rest }: Props<Action>) {
  const dispatch = useAppDispatch();
  return <SentRequest<AnswerOf<Action>> {...rest} send={(heard) => sendPayload(dispatch, payload, heard)} />;
}
