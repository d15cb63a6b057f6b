import { CBService } from './CBService.ts';

jest.mock('../../core/config/Environment.ts', () => ({ Environment: { RN_DEBUG: true, USE_API_MOCKS: true } }));

test('without the services every call has an answer', async () => {
  const calls = Object.entries(CBService).filter(([name, member]) => typeof member === 'function' && name !== 'getConversationID');
  expect(calls).toHaveLength(16);
  await Promise.all(calls.map(([, call]) => Reflect.apply(call as () => Promise<unknown>, undefined, [{ action: { type: 'Text' } }])));
  const { messages } = await CBService.processMessage({ action: { type: 'Text', payload: 'Hi' } });
  expect(messages).toMatchObject([{ component: { text: { text: 'Hi' } } }]);
});
