import type { UnknownAction } from 'redux';
import type { Id } from '../../../constants/records';
import type { PickedFile } from '../../../utils/chat/homeworkForm';
import { withFailedPhoto, withMessage, withReadMark, withSentPhoto } from '../../../utils/chat/messageList';
import type { ChatMessage } from '../../../utils/chat/messages';
import type { TimeToken } from '../../../utils/chat/timeTokens';
import type * as creators from './actions';
import { ACTIONS } from './actions';

/** A question about homework, on its way to the service and then to the teacher's chat. */
export type WaitingHomework = {
  hwId: string;
  content: string;
  /** Whose homework it is, and its photos as the phone keeps them. Earlier releases noted a question without them. */
  studentId?: Id;
  photos?: readonly PickedFile[];
  /** When it was asked, by the phone's clock. */
  timetoken?: TimeToken;
  /** The id that the service knows it by, where that isn't `hwId`. */
  heldAs?: string;
  /** It was sent, so the service may have it, whatever became of the answer. */
  mayBeHeld?: boolean;
  /** The service has said no: it waits for a press. */
  isRefused?: boolean;
  /** Where the service keeps the photos; only once it does. */
  files?: { uri: string }[];
  /** The newest message of the chat at that moment. */
  after?: TimeToken;
  isTried?: boolean;
  isPublished?: boolean;
  isCounted?: boolean;
  /** What the chat's count of questions will be with this one. */
  count?: number;
};

/** A text on its way to the teacher, as it was when it was sent. */
export type WaitingText = {
  id: string;
  text: string;
  /** The newest message of the chat at that moment. */
  after?: TimeToken;
};

export type Chat = {
  /** Oldest first. */
  messages: readonly ChatMessage[];
  /**
   * From the oldest message up to this one nothing is missing. Live messages don't move it: what came before them while
   * the app was closed may still have to be fetched.
   */
  completeTo?: string;
  homework?: readonly WaitingHomework[];
  text?: WaitingText;
  /** What stands in the field besides, or since: once a text has waited there, until the field is empty. */
  rest?: string;
};

type State = { [channel: string]: Chat | undefined };

type ChatAction = ReturnType<
  | typeof creators.messageHistoryFetched
  | typeof creators.messageRecieved
  | typeof creators.addReadMessageAction
  | typeof creators.photoSent
  | typeof creators.photoFailed
  | typeof creators.homeworkWaits
  | typeof creators.homeworkArrived
  | typeof creators.textWaits
>;

export function chatsReducer(state: State = {}, action: UnknownAction): State {
  const { type, payload } = action as ChatAction;
  const changed = (change: (messages: readonly ChatMessage[]) => readonly ChatMessage[]): State => {
    const chat = state[payload.channelId];
    const held = chat?.messages ?? [];
    const messages = change(held);
    return chat && messages === held ? state : { ...state, [payload.channelId]: { ...chat, messages } };
  };
  const waiting = (hwId: string, now: WaitingHomework[]): State => {
    const chat = state[payload.channelId];
    const others = (chat?.homework ?? []).filter((one) => one.hwId !== hwId);
    return { ...state, [payload.channelId]: { messages: [], ...chat, homework: [...others, ...now] } };
  };
  switch (type) {
    case ACTIONS.MESSAGE_HISTORY_FETCHED: {
      const { channelId, messages, completeTo = state[channelId]?.completeTo } = payload;
      return { ...state, [channelId]: { ...state[channelId], messages, ...(completeTo && { completeTo }) } };
    }
    case ACTIONS.MESSAGE_RECIEVED:
      return changed((messages) =>
        payload.message.uuid === undefined
          ? [...messages, payload.message]
          : withMessage(messages, payload.message, true),
      );
    case ACTIONS.ADD_READ_MESSAGE_ACTION:
      return changed((messages) => withReadMark(messages, payload.msgTT, payload.action));
    case ACTIONS.PHOTO_SENT:
      return changed((messages) => withSentPhoto(messages, payload.msgTT, payload.fileId));
    case ACTIONS.PHOTO_FAILED:
      return changed((messages) => withFailedPhoto(messages, payload.msgTT, payload.isRefused, payload.uploaded));
    case ACTIONS.HOMEWORK_WAITS:
      return waiting(payload.homework.hwId, [payload.homework]);
    case ACTIONS.HOMEWORK_ARRIVED:
      return waiting(payload.hwId, []);
    case ACTIONS.TEXT_WAITS:
      return {
        ...state,
        [payload.channelId]: { messages: [], ...state[payload.channelId], text: payload.text, rest: payload.rest },
      };
    default:
      return state;
  }
}
