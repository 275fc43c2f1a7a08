import { expect, test } from 'vitest';
import type { ChatMessage } from '../../../utils/chat/messages';
import { withQuestions } from './withQuestions';

const CHANNEL = 't-7_par-1';
const message = (timetoken: string, hwId?: string): ChatMessage => ({
  channel: CHANNEL,
  timetoken,
  uuid: 'par-1',
  message: { content: timetoken, hwId },
});
// The phone's clock is a year behind.
const question = (hwId: string, after?: string) => ({ hwId, content: '', photos: [], after, timetoken: `169${hwId}` });

test('questions stand where they were asked, until the chat has them', () => {
  const messages = [message('1801'), message('1802'), message('1803', '3')];
  // The one that was tried last stands last in the store.
  const questions = [question('2', '1802'), question('1', '1802'), question('3', '1802')];
  const rows = withQuestions(CHANNEL, messages, questions);
  expect(rows.map(({ message: said }) => said.content ?? said.hwId)).toEqual(['1801', '1802', '1', '2', '1803']);
  // Asked before there was any message, it says so by its own time.
  expect(withQuestions(CHANNEL, messages, [question('1')])[0]?.message.hwId).toBe('1');
  // Photos on their way stay where they were put, too, whatever the phone's clock was then.
  const photo = (timetoken: number) => ({ channel: CHANNEL, timetoken, message: { content: 'photo' } });
  const held = [photo(1999), message('1801'), photo(1695)];
  const between = withQuestions(CHANNEL, held, [question('4', '1801'), question('6', '1801')]);
  expect(between.map(({ message: said }) => said.content ?? said.hwId)).toEqual(['photo', '1801', '4', 'photo', '6']);
});
