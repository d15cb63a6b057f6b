import { act, renderHook } from '@testing-library/react-native';
import { Platform } from '#platform/Platform.ts';
import { DocumentUtil } from './DocumentUtil.ts';
import { bodyScroll } from './bodyScroll.ts';
import { type TargetKey, useKeyPress } from './useKeyPress.ts';

const page = Object.assign(new EventTarget(), { body: { style: { overflow: 'auto', paddingRight: '' } }, scrollingElement: {} });
page.scrollingElement = page.body;
const press = (key: string) =>
  page.dispatchEvent(Object.assign(new Event('keydown', { cancelable: true }), { key, shiftKey: true, altKey: false }));

beforeEach(() => {
  jest.spyOn(DocumentUtil, 'getDocument').mockReturnValue(page as unknown as Document);
  jest.spyOn(DocumentUtil, 'getBody').mockReturnValue(page.body);
});
afterEach(() => jest.restoreAllMocks());
const onPage = () => jest.spyOn(Platform, 'is').mockImplementation((name) => name === 'web');

test.each<[TargetKey | TargetKey[], string[]]>([
  ['escape', ['Escape']],
  ['a', ['a']],
  [
    ['escape', 'arrowUp', 'a'],
    ['escape', 'a'],
  ],
])('keys heard for %j', async (targetKey, heard) => {
  onPage();
  const callback = jest.fn();
  const { rerender } = await renderHook(
    ({ condition }: { condition: boolean }) => useKeyPress({ targetKey, condition, preventDefault: true, callback }),
    { initialProps: { condition: true } },
  );
  expect([press('Escape'), press('Enter'), press('a')].filter((isLeft) => !isLeft)).toHaveLength(heard.length);
  expect(callback.mock.calls).toEqual(heard.map((key) => [key, expect.objectContaining({ shift: true, alt: false })]));
  await rerender({ condition: false });
  press('Escape');
  expect(callback).toHaveBeenCalledTimes(heard.length);
});

test('a phone hears no keys and has no page to hold', async () => {
  const callback = jest.fn();
  await renderHook(() => useKeyPress({ targetKey: 'escape', condition: true, callback }));
  await act(() => press('Escape'));
  bodyScroll.disable();
  expect(callback).not.toHaveBeenCalled();
  expect(page.body.style.overflow).toBe('auto');
});

test('a held page scrolls again after one release', () => {
  onPage();
  const scroll = () => page.dispatchEvent(new Event('wheel', { cancelable: true }));
  bodyScroll.disable();
  bodyScroll.disable();
  expect([page.body.style.overflow, scroll()]).toEqual(['hidden', false]);
  bodyScroll.enable();
  expect([page.body.style.overflow, scroll()]).toEqual(['', true]);
});
