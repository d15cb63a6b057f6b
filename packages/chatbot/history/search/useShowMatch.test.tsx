import { act, renderHook } from '@testing-library/react-native';
import type { HistoryListEntry } from '../entries.ts';
import { useShowMatch } from './useShowMatch.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const entries: HistoryListEntry[] = [{ messageId: 'old', section: { title: '', subtitle: '' }, isSection: true }];
const match = { messageId: 'old', firstLetterOfWordIndex: 0, wordLength: 1, depth: 0.9 };

const seek = async () => {
  const { result } = await renderHook(() => useShowMatch(entries, 40, match));
  const row = { y: 9000, height: 100, isHeightMeasured: false };
  const scrollToOffset = jest.fn();
  const getAbsoluteLastScrollOffset = () => 0;
  const list = { getLayout: () => row, getWindowSize: () => ({ height: 600 }), getAbsoluteLastScrollOffset, scrollToOffset };
  result.current.ref.current = list as never;
  await act(async () => result.current.onLoad());
  await pass(250);
  const offset = () => (scrollToOffset.mock.lastCall as [{ offset: number }])[0].offset;
  return { row, offset, drag: result.current.onScrollBeginDrag };
};

test('a match is followed until the messages around it are measured, and then left alone', async () => {
  const { row, offset } = await seek();
  expect(offset()).toBe(8910);
  await pass(1000); // a slow phone
  Object.assign(row, { y: 7000, isHeightMeasured: true });
  await pass(5);
  row.y = 7200;
  await pass(1000);
  expect(offset()).toBe(7110);
  row.y = 7500;
  await pass(1000);
  expect(offset()).toBe(7110);
});

test('in a message that is higher than the list, the word itself comes into view', async () => {
  const { row, offset } = await seek();
  Object.assign(row, { height: 2000, isHeightMeasured: true });
  await pass(1000);
  expect(offset()).toBe(9000 + 1800 - 100);
});

test('the customer’s own movement ends it', async () => {
  const { row, offset, drag } = await seek();
  drag();
  row.y = 7000;
  await pass(1000);
  expect(offset()).toBe(8910);
});
