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
