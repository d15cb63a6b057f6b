import { act, renderHook } from '@testing-library/react-native';
import { Image } from 'react-native';
import { useAspectRatio } from './useAspectRatio.ts';

test('a picture’s shape is never that of the one before', async () => {
  const answers: Record<string, (width: number, height: number) => void> = {};
  jest.spyOn(Image, 'getSize').mockImplementation(((url: string, answer: () => void) => void (answers[url] = answer)) as never);
  const { result, rerender } = await renderHook(({ url }: { url?: string }) => useAspectRatio(url), { initialProps: { url: 'a' } });
  expect(result.current).toBeUndefined();
  await act(async () => answers.a?.(400, 200));
  expect(result.current).toBe(2);
  await rerender({ url: 'b' });
  expect(result.current).toBeUndefined();
  await act(async () => answers.a?.(400, 200));
  expect(result.current).toBeUndefined();
});

type Answer = (width: number, height: number) => void;
test.each([
  ['Android', '0 -10 640 320', (_answer: Answer, fail: () => void) => fail()],
  ['an iPhone', '0,0,6.4,3.2', (answer: Answer) => answer(0, 0)],
])('a drawing, which %s can’t measure, has the shape of its frame', async (_, frame, measure) => {
  jest.spyOn(Image, 'getSize').mockImplementation(((_url: string, ...answers: [Answer, () => void]) => measure(...answers)) as never);
  const drawing = `<?xml version="1.0"?><svg width="24" height="24" viewBox="${frame}"><path d="M0 0h9"/></svg>`;
  const { result } = await renderHook(() => useAspectRatio(`data:image/svg+xml;base64,${btoa(drawing)}`));
  await act(async () => undefined);
  expect(result.current).toBe(2);
});
