import { type ComponentType, useState } from 'react';
import { uuid1 } from '../../device/random';
import { useAppDispatch } from '../../store/hooks';
import type { ResourceRecord } from '../../store/requests';
import type { AnswerOf, Patch, Post } from '../../store/requests/writes';
import { showFailure } from '../../store/slices/snack';
import type { RequestPayload } from './payload';
import type { RequestLoaderProps } from './RequestProcessor';
import { RequestProcessorPatch } from './RequestProcessorPatch';
import { RequestProcessorPost } from './RequestProcessorPost';
import type { ReportProps } from './SentRequest';

type Options<Note> = {
  /** Says what the red strip tells of a failure, and does what else has to be done. Without a text there is no strip. */
  onFailed?: (message: string, record: ResourceRecord, note: Note) => string | undefined;
  /** Covers the parent with a rocket when the answer takes long. */
  rocket?: RequestLoaderProps;
  /** Both are heard also when the component has gone before the answer. */
  outlives?: boolean;
};

/**
 * Sends one request at a time. `processor` has to be drawn: it does the sending. `onDone` hears the answer, and what `send`
 * was given beside the payload: a field may hold something else by then.
 */
export function useRequest<Action extends Post | Patch, Note = void>(
  onDone: (answer: AnswerOf<Action>, note: Note) => void,
  { onFailed, rocket, outlives }: Options<Note> = {},
) {
  const dispatch = useAppDispatch();
  const [request, setRequest] = useState<{ id: string; payload: RequestPayload<Action>; note: Note }>();
  // Which of the two it is doesn't show in the types of any action.
  const Processor = (request && 'id' in request.payload
    ? RequestProcessorPatch
    : RequestProcessorPost) as unknown as ComponentType<
    ReportProps<AnswerOf<Action>> & { payload: RequestPayload<Action> }
  >;
  return {
    isBusy: !!request,
    /** What the request under way was sent with. */
    note: request?.note,
    send: (payload: RequestPayload<Action>, note: Note) =>
      setRequest((underWay) => underWay ?? { id: uuid1(), payload, note }),
    /** Waits for the answer no more: something else can be sent. */
    forget: () => setRequest(undefined),
    processor: request && (
      <Processor
        key={request.id}
        payload={request.payload}
        {...rocket}
        loader={!!rocket}
        outlives={outlives}
        onComplete={(error, answer, record) => {
          setRequest(undefined);
          if (error === null) return onDone(answer as AnswerOf<Action>, request.note);
          const message = onFailed ? onFailed(error, record as ResourceRecord, request.note) : error;
          if (message) dispatch(showFailure(message, record?.__CODE__));
        }}
      />
    ),
  };
}
