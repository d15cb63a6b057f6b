import { mergeHandlers, mergeRefs } from './merge.ts';

test('one reference feeds objects and functions, and lets go of them', () => {
  const object = { current: null as string | null };
  const [plain, release] = [jest.fn(), jest.fn()];
  const detach = mergeRefs<string>([object, undefined, (value) => void plain(value), () => release])('element');
  expect([object.current, plain.mock.calls]).toEqual(['element', [['element']]]);
  if (typeof detach === 'function') detach();
  expect([object.current, plain.mock.lastCall, release.mock.calls.length]).toEqual([null, [null], 1]);
});

test('handlers run beside those of the same name', () => {
  const [own, added, alone] = [jest.fn(), jest.fn(), jest.fn()];
  const merged = mergeHandlers({ onPress: added, onTouchEnd: alone }, { onPress: own, testID: 'x', onTouchEnd: undefined as unknown });
  merged.onPress(7);
  expect([own.mock.calls, added.mock.calls]).toEqual([[[7]], [[7]]]);
  expect(merged).toMatchObject({ testID: 'x', onTouchEnd: alone });
});
