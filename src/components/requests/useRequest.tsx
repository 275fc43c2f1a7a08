import { useAppDispatch } from '../../store/hooks';
import type { ResourceRecord } from '../../store/requests';
import type { AnswerOf, Patch, Post } from '../../store/requests/writes';
import { showFailure } from '../../store/slices/snack';
import { type RequestPayload, sendPayload } from './payload';
import { messageOf, type SendingOptions, useSending } from './useSending';

type Options<Note> = SendingOptions & {
  /** Says what the red strip tells of a failure, and does what else has to be done. Without a text there is no strip. */
  onFailed?: (message: string, record: ResourceRecord, note: Note) => string | undefined;
};

/**
 * Sends one request at a time. `onDone` hears the answer, and what `send` was given beside the payload: a field may hold
 * something else by then. Who asks for a rocket draws it.
 */
export function useRequest<Action extends Post | Patch, Note = void>(
  onDone: (answer: AnswerOf<Action>, note: Note) => void,
  { onFailed, ...options }: Options<Note> = {},
) {
  const dispatch = useAppDispatch();
  const { send, ...sending } = useSending<AnswerOf<Action>, Note>((record, note) => {
    if (!record.isProcessingFailed) return onDone(record.data as AnswerOf<Action>, note);
    const said = messageOf(record);
    const message = onFailed ? onFailed(said, record, note) : said;
    if (message) dispatch(showFailure(message, record.__CODE__));
  }, options);
  return {
    ...sending,
    send: (payload: RequestPayload<Action>, note: Note) => send((heard) => sendPayload(dispatch, payload, heard), note),
  };
}
