import { act, renderHook } from '@testing-library/react-native';
import { type KeyboardEventData, KeyboardEvents } from 'react-native-keyboard-controller';
import type { ConversationMessage } from '#messages/index.ts';
import { useDialogScroll } from './useDialogScroll.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const message = (messageId: string, isUserMessage = false, uiComponentType: 'Text' | 'Security' = 'Text'): ConversationMessage => ({
  messageId,
  isUserMessage,
  createdOn: '2020-01-01T00:00:00Z', // the service's clock is another one
  isNewMessage: true,
  alreadyPlayed: true,
  component: { uiComponentType },
});

const standingAt = (y: number, height: number) => ({ measureInWindow: (tell: (...frame: number[]) => void) => tell(0, y, 300, height) });

/** A list of which the last 600 points are in view, with a question that waits for its answer. */
const ask = async () => {
  const turns = [message('hello'), message('question', true)];
  let shown: readonly ConversationMessage[] = turns;
  const { result, rerender } = await renderHook(
    (props: Parameters<typeof useDialogScroll>) => {
      [shown] = props;
      return useDialogScroll(...props);
    },
    { initialProps: [turns, true] },
  );
  const list = {
    scrollToEnd: jest.fn(),
    scrollToOffset: jest.fn(),
    getLayout: (index: number) => (index < shown.length ? { y: index * 100 } : undefined),
  };
  result.current.scrolling.ref.current = list as never;
  const pass = () => act(() => jest.advanceTimersByTimeAsync(400));
  const scrollTo = (y: number) => act(async () => result.current.scrolling.onScroll({ nativeEvent: { contentOffset: { y } } } as never));
  const grow = async (height: number) => {
    await act(async () => result.current.scrolling.onContentSizeChange(0, height));
    await act(async () => result.current.scrolling.onLayout({ nativeEvent: { layout: { height: 600 } } } as never));
    await pass();
  };
  await grow(1000);
  await scrollTo(400);
  list.scrollToOffset.mockClear();
  list.scrollToEnd.mockClear();
  const answer = async (height = 2000) => {
    await rerender([[...turns, message('answer')], false]);
    await grow(height);
  };
  return { result, rerender, list, scrollTo, grow, answer, turns };
};

test('an answer comes with its question at the top; to a customer who has dragged the list, the way there is shown', async () => {
  const followed = await ask();
  const { onTouchMove }: { onTouchMove?: () => void } = followed.result.current.scrolling;
  await act(async () => onTouchMove?.()); // the finger rests there
  await followed.answer();
  expect(followed.list.scrollToOffset).toHaveBeenCalledWith({ offset: 100, animated: true });

  const dragged = await ask();
  await act(async () => dragged.result.current.scrolling.onScrollBeginDrag());
  await dragged.answer();
  expect([dragged.list.scrollToOffset.mock.calls, dragged.list.scrollToEnd.mock.calls]).toEqual([[], []]);
  expect(dragged.result.current.isAway).toBe(true);
});

test('an answer that fits only without its question shows whole', async () => {
  const { list, answer } = await ask();
  await answer(750);
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 150, animated: true });
});

test('a scroll event from before the answer, which a phone tells late, leads nowhere else', async () => {
  const { result, rerender, list, turns } = await ask();
  await rerender([[...turns, message('answer')], false]);
  const nativeEvent = { contentOffset: { y: 150 }, contentSize: { height: 750 }, layoutMeasurement: { height: 600 } };
  await act(async () => {
    result.current.scrolling.onContentSizeChange(0, 2000);
    result.current.scrolling.onScroll({ nativeEvent } as never);
  });
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 100, animated: true });
});

test('an answer that was read stays where it is when something opens in it', async () => {
  const { result, list, scrollTo, grow, answer } = await ask();
  await answer();
  await scrollTo(1400);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  list.scrollToOffset.mockClear();
  await grow(2300);
  expect(list.scrollToOffset).not.toHaveBeenCalled();
  expect(result.current.isAway).toBe(true);
});

test('a greeting stays in sight when the keyboard comes', async () => {
  const { result, rerender } = await renderHook((props: Parameters<typeof useDialogScroll>) => useDialogScroll(...props), {
    initialProps: [[], true],
  });
  await rerender([[message('hello')], false]);
  const list = { scrollToOffset: jest.fn() };
  const { scrolling } = result.current;
  scrolling.ref.current = list as never;
  for (const height of [600, 100]) {
    await act(async () => scrolling.onLayout({ nativeEvent: { layout: { height } } } as never));
    await act(async () => scrolling.onContentSizeChange(0, Math.max(height, 300))); // a short list fills its place
    await act(() => jest.advanceTimersByTimeAsync(400));
  }
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 200, animated: true });
});

test.each([
  ['is seen, though no new question made it', 400, [[{ offset: 460, animated: true }]]],
  ['leaves alone who has gone up to read', 100, []],
])('that the assistant thinks %s', async (_, place, scrolls) => {
  const { rerender, result, list, scrollTo, grow, turns } = await ask();
  await rerender([turns, false]);
  await act(async () => result.current.scrolling.onScrollBeginDrag());
  await scrollTo(place);
  await rerender([turns, true]);
  await grow(1060);
  expect(list.scrollToOffset.mock.calls).toEqual(scrolls);
});

test('a question that didn’t go out stays in view when the code field above it is back', async () => {
  const { rerender, result, list, turns } = await ask();
  await rerender([turns, false]);
  await act(async () => result.current.scrolling.onContentSizeChange(0, 1400));
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 800, animated: true });
});

test('the code that a fresh answer asks for comes above the keyboard, with room for the button below, and stays there when the bank says more, not when the customer does', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  const code = message('code', false, 'Security');
  const asked = [...turns, code];
  await rerender([asked, false]);
  await grow(2000);
  list.scrollToOffset.mockClear();
  const { writing } = result.current;
  writing.ref.current = standingAt(100, 300) as never;
  await act(async () => writing.onFocus({ target: standingAt(500, 40) } as never));
  await grow(2000);
  expect(list.scrollToOffset.mock.calls).toEqual([[{ offset: 400 + (540 + 25 - 400) + 128, animated: true }]]);
  await rerender([[...asked, message('call')], false]);
  await act(async () => result.current.scrolling.onContentSizeChange(0, 2100));
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(list.scrollToOffset).toHaveBeenCalledTimes(1);
  expect(result.current.isAway).toBe(false);
  await rerender([[...turns, { ...code, answeredBy: 'next' }, { ...message('next', true), localId: 'next' }], true]);
  await act(async () => result.current.scrolling.onContentSizeChange(0, 1000));
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 400, animated: true });
});

test('an iPhone’s list can be led beyond its end while the keyboard comes, and not as it opens', async () => {
  const addListener = jest.mocked(KeyboardEvents.addListener).mockClear();
  const { result, grow } = await ask();
  const isFree = () => result.current.scrolling.scrollToOverflowEnabled;
  const tell = (event: string, height: number) =>
    act(async () => addListener.mock.calls.forEach(([name, listener]) => name === event && listener({ height } as KeyboardEventData)));
  await tell('keyboardWillShow', 300);
  await act(async () => result.current.scrolling.onLoad());
  expect(isFree()).toBe(false);
  await grow(1000);
  expect(isFree()).toBe(true);
  await tell('keyboardDidHide', 0);
  expect(isFree()).toBe(false);
});

test('a code at the end is led no further than there', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  await rerender([[...turns, message('code', false, 'Security')], false]);
  await grow(1100);
  result.current.writing.ref.current = standingAt(100, 600) as never;
  await act(async () => result.current.writing.onFocus({ target: standingAt(640, 40) } as never));
  await grow(1100);
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 500, animated: true });
});

test('a code that was typed fast stays in sight when the keyboard goes, and so does what it led to', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  const asked = [...turns, message('summary')];
  const coded = [...asked, message('code', false, 'Security')];
  await rerender([coded, false]);
  await grow(2000);
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 100, animated: true });
  await act(async () => result.current.writing.onFocus({ target: null } as never));
  await act(async () => result.current.writing.onBlur());
  list.scrollToOffset.mockClear();
  await grow(2000);
  expect(list.scrollToOffset).not.toHaveBeenCalledWith({ offset: 100, animated: true });

  await rerender([[...coded, message('news?', true), message('news')], false]);
  await grow(2600);
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 400, animated: true });
  await act(async () => result.current.writing.onFocus({ target: null } as never));
  await grow(2600);
  await act(async () => result.current.writing.onBlur());
  list.scrollToOffset.mockClear();
  await rerender([[...coded, message('news?', true), message('news'), message('call')], false]);
  await grow(2700);
  expect(list.scrollToOffset).not.toHaveBeenCalledWith({ offset: 400, animated: true });

  await rerender([asked, true]); // confirmed: the code leaves no question behind
  await rerender([[...asked, message('done')], false]);
  await grow(1700);
  expect(list.scrollToOffset).toHaveBeenLastCalledWith({ offset: 300, animated: true });
});

test('an outcome comes into sight, wherever the customer has dragged its code to', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  await rerender([[...turns, message('code', false, 'Security')], false]);
  await grow(2000);
  await act(async () => result.current.scrolling.onScrollBeginDrag());
  await rerender([turns, true]);
  await rerender([[...turns, message('done')], false]);
  list.scrollToOffset.mockClear();
  await grow(1700);
  expect(list.scrollToOffset).toHaveBeenCalledTimes(1);
});

test('why there is no other code is read where the code was', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  const code = message('code', false, 'Security');
  await rerender([[...turns, code], false]);
  await grow(2000);
  await act(async () => result.current.writing.onFocus({ target: null } as never));
  list.scrollToOffset.mockClear();
  await rerender([[...turns, { ...code, isNewMessage: false }, message('stopped')], false]);
  await grow(1700);
  expect(list.scrollToOffset).not.toHaveBeenCalled();
});

test('who is led to a code stays there when the bank says more', async () => {
  const { result, rerender, list, grow, turns } = await ask();
  const asked = [...turns, message('code', false, 'Security')];
  await rerender([asked, false]);
  await grow(2000);
  await act(async () => result.current.scrollToEnd());
  list.scrollToOffset.mockClear();
  await rerender([[...asked, message('call')], false]);
  await grow(2100);
  expect(list.scrollToOffset).not.toHaveBeenCalled();
});

test('who is led to a question that waits for its answer sees that, too', async () => {
  const { result, list, answer } = await ask();
  await act(async () => result.current.scrolling.onScrollBeginDrag());
  await act(async () => result.current.scrollToEnd());
  await answer();
  expect(list.scrollToOffset).toHaveBeenCalledWith({ offset: 100, animated: true });
});
