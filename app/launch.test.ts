import { readLaunch } from './launch.ts';

test('what makes no sense in a launch counts as left out', () => {
  const userInfo = { alias: 815, sessionId: null, numCis: 4711, profileExcludedOperations: null, branch: { id: 1 } };
  expect(
    readLaunch({ flow: 'R153', userInfo, isPrivate: 'yes', AuthType: 'iris', additionalProps: { dmm: 't1', nestra: { vaultId: 3 } } }),
  ).toEqual({
    flow: 'R153',
    userInfo: { alias: '815', numCis: '4711', branch: { id: 1 } },
    additionalProps: { nestra: { vaultId: 3 } },
  });
  expect(
    readLaunch({ userInfo: { profileExcludedOperations: [3074, '3071', null] }, additionalProps: { dmm: { accountId: 100451 } } }),
  ).toEqual({ userInfo: { profileExcludedOperations: ['3074', '3071'] }, additionalProps: { dmm: { accountId: '100451' } } });
  expect(readLaunch({ flow: null, userInfo: null, additionalProps: null })).toEqual({});
});
