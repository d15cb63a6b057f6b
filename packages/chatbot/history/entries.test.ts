import { toHistoryEntries } from './entries.ts';

test('the oldest conversation stands on top, each with its date above its messages in their order', () => {
  const message = (messageId: string | undefined, minute: number) => ({
    messageId,
    createdOn: `2026-03-05T09:0${minute}:00.000Z`,
    component: { uiComponentType: 'Text' as const },
  });
  const entries = toHistoryEntries(
    [
      { conversationStartDate: '2026-03-05T11:00:00+02:00', deviceId: 'Phone', messages: [message('last', 3), message('first', 1)] },
      { conversationStartDate: '2026-03-07T09:00:00.000Z', messages: [] },
      { conversationStartDate: '2026-03-05T08:00:00.000Z', messages: [message(undefined, 1), message(undefined, 1)] },
    ],
    false,
  );
  const rows = entries.map(({ isSection, section }) => (isSection ? section.subtitle || 'date' : 'message'));
  expect(rows.join(' ')).toBe('date message message Phone message message date');
  expect(entries.slice(4, 6).map(({ messageId }) => messageId)).toEqual(['first', 'last']);
  expect(new Set(entries.map(({ messageId }) => messageId)).size).toBe(entries.length);
});
