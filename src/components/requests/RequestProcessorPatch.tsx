import { useState } from 'react';
import { useRRRPatch } from '../../store/requests';
import type { AnswerOf, Patch } from '../../store/requests/writes';
import { ownerOf } from '../../store/resources';
import { bodyOf, type PatchPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Patch> = ReportProps<AnswerOf<Action>> & { payload: PatchPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPatch<Action extends Patch>({ payload, ...rest }: Props<Action>) {
  const [{ action, id, body, meta, onOutcome }] = useState(payload);
  const { dispatchPatch } = useRRRPatch(ownerOf(action));
  return (
    <SentRequest<AnswerOf<Action>>
      {...rest}
      onOutcome={onOutcome}
      send={async (heard) => dispatchPatch(action, id, await bodyOf(body), meta, heard)}
    />
  );
}
