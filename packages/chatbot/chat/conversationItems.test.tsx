import type { ConversationMessage, MessageComponent } from '#messages/index.ts';
import { flattenMessages } from './flattenMessages.ts';
import { createMessagesQueue } from './MessagesDelayProvider.tsx';
import { isSequential } from './sequences.ts';

const says = (text: string, more: Partial<ConversationMessage> = {}): ConversationMessage => ({
  messageId: text,
  createdOn: '2026-03-05T10:30:00',
  isNewMessage: true,
  alreadyPlayed: false,
  component: { uiComponentType: 'Text', text: { text } },
  ...more,
});
const asks = (text: string) => says(text, { isUserMessage: true, localId: text });
const shows = (component: MessageComponent) => says(component.uiComponentType, { component });
const textOf = ({ component, messageId }: ConversationMessage) =>
  component.uiComponentType === 'MinorMessage' ? component.minorMessage[0]?.text : messageId;

test.each([
  [false, ['05 mar 2026, 10:30', 'a', 'b', '06 mar 2026, 00:05', 'c', 'late']],
  [true, ['05 de março de 2026, 10:30', 'a', 'b', '06 de março de 2026, 00:05', 'c', 'late']],
])('each day begins with its date once, with the whole month: %s', (isFullMonth, expected) => {
  const messages = [
    says('a'),
    says('b', { createdOn: '2026-03-05T23:55:00' }),
    says('c', { createdOn: '2026-03-06T00:05:00' }),
    says('late', { createdOn: '2026-03-05T23:59:00' }),
  ];
  const items = flattenMessages(messages, isFullMonth);
  expect(items.map(textOf)).toEqual(expected);
  expect(flattenMessages([...messages], isFullMonth)[0]).toBe(items[0]); // the list keeps what it has drawn
});

const WITH_BUTTONS = shows({ uiComponentType: 'Text', text: { text: '', buttons: [{}] } });
const UNKNOWN = shows({ uiComponentType: 'Unknown' });
test.each<[string, ConversationMessage[], number[]]>([
  [
    'each comes after the one before',
    [says('a'), shows({ uiComponentType: 'QuickReply' }), shows({ uiComponentType: 'Media' })],
    [100, 300, 400],
  ],
  ['what draws nothing takes no time', [WITH_BUTTONS, UNKNOWN], [200, 200]],
  ['old ones have come', [says('old', { isNewMessage: false }), says('a')], [100]],
  ['a question waits for nothing', [says('a'), asks('b')], []],
])('%s', (_, items, delays) => expect(createMessagesQueue(items).map(({ delay }) => delay)).toEqual(delays));

test('bubbles go on where one of the same speaker ended', () => {
  const quickReply = shows({ uiComponentType: 'QuickReply' });
  const items = [says('a'), says('b'), asks('c'), asks('d'), quickReply, says('e'), shows({ uiComponentType: 'Media' })];
  expect(items.map((_, index) => isSequential(items, index))).toEqual([false, true, true, false, false, true, true]);
});
