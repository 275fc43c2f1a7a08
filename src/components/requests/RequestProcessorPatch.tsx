import { useState } from 'react';
import { useRRRPatch } from '../../store/requests';
import type { AnswerOf, Patch, PatchPayload } from './payload';
import { type ReportProps, SentRequest } from './SentRequest';

type Props<Action extends Patch> = ReportProps<AnswerOf<Action>> & { payload: PatchPayload<Action> };

/** Sends the payload it is first drawn with. To send again, remove it and draw a new one. */
export function RequestProcessorPatch<Action extends Patch>({ payload, ...rest }: Props<Action>) {
  const [{ key, action, id, body, meta, onOutcome }] = useState(payload);
  const { dispatchPatch } = useRRRPatch(key);
  return (
    <SentRequest<AnswerOf<Action>>
      {...rest}
      onOutcome={onOutcome}
      send={(heard) => dispatchPatch(action, id, body, meta, heard)}
    />
  );
}
