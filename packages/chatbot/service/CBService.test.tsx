/*
 * Checks what the client puts into a request and how a failure comes out of it. `post` is
 * replaced, so the body can be read from its first call, and the state holds 'stored' for both ids
 * to show where they come from.
 */
import { CommunicationEngine } from '@vantor/core/api';
import { ErrorHub } from '@vantor/core/errors';
import { UserReducer } from '@vantor/core/state';
import { chatbotInitialState } from '#state/chatbotSlice.ts';
import { CBService } from './CBService.ts';

const post = jest.spyOn(CommunicationEngine, 'post');
const appState = {
  user: UserReducer(undefined, { type: 'start' }),
  chatbot: { ...chatbotInitialState, conversationId: 'stored', transactional: { operationId: 'stored' } },
};

beforeEach(() => {
  post.mockReset().mockResolvedValue({});
  CBService.setStore({ getState: () => ({ appState }) });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});

const action = { type: 'MissingCard' } as const;
const elsewhere = { action: { type: 'Text', payload: 'Hi' }, conversationId: 'other' } as const;
const stored = { conversationId: 'stored', operationId: 'stored' };

// `elsewhere` names another conversation, but for a message the open one overrides it. An action
// keeps the ids it is given, even an empty operation id, since only null and undefined are filled
// in.
test.each([
  ['a message goes to the open conversation', () => CBService.processMessage(elsewhere), stored],
  ['an action too', () => CBService.processAction({ action }), stored],
  ['a note for the history too', async () => CBService.noteInHistory('To Ana'), stored],
  [
    'unless it names one',
    () => CBService.processAction({ action, conversationId: 'other', operationId: '' }),
    { conversationId: 'other', operationId: '' },
  ],
])('%s', async (_, send, ids) => {
  await send();
  expect(post.mock.calls[0]?.[0].data).toMatchObject(ids);
});

// The caller's own metadata is replaced, not merged, so '123' is gone. Comparing the text makes
// any additional key fail the test.
test('of the customer nothing goes along but the session', async () => {
  const terms = { termsAndConditionsId: '1', metadata: { numCis: '123' } };
  await CBService.enrollUser(terms);
  expect(JSON.stringify(post.mock.calls[0]?.[0].data)).toBe('{"termsAndConditionsId":"1","metadata":{}}');
});

// The flag decides only whether the failure is posted to `ErrorHub`; the caller gets the rejection
// in either case.
test.each([
  ['processMessage', false],
  ['getUserData', false],
  ['getMessageAudio', false],
  ['processAction', true],
  ['startConversation', true],
  ['getBroadcastMessages', true],
] as const)('a failure of %s ends the flow: %s', async (name, isFatal) => {
  const postError = jest.spyOn(ErrorHub, 'postError').mockReset();
  post.mockRejectedValue(new Error('offline'));
  await expect(CBService[name]({} as never)).rejects.toMatchObject({ message: 'offline' });
  expect(postError).toHaveBeenCalledTimes(isFatal ? 1 : 0);
});
