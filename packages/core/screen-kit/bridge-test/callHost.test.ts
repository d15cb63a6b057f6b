/*
 * Checks the text that callHost makes of plain, absent, failed and secret answers. Each row gives
 * a method, perhaps with isSecret, and the whole outcome expected of it.
 */
import { callHost } from './callHost.ts';

const call = { name: 'getSessionInfo', description: '' };

test.each([
  [{ method: async () => ({ id: 1 }) }, { hasFailed: false, text: '{\n  "id": 1\n}' }],
  [{ method: () => true }, { hasFailed: false, text: 'true' }],
  [{ method: () => undefined }, { hasFailed: false, text: '' }],
  [{ method: () => Promise.reject(new Error('Refused')) }, { hasFailed: true, text: 'Refused' }],
  [
    { method: () => 'a-token', isSecret: true },
    { hasFailed: false, text: 'Answered' },
  ],
  [
    { method: () => ({ sessionId: 'a-token' }), isSecret: true },
    { hasFailed: false, text: 'Answered with sessionId' },
  ],
  [
    { method: () => '{"biometricGuid":"a-token"}', isSecret: true },
    { hasFailed: false, text: 'Answered with biometricGuid' },
  ],
])('%j', async (given, outcome) => {
  // The row is spread last, so its method and flag complete the shared name and description.
  expect(await callHost({ ...call, ...given })).toEqual(outcome);
});
