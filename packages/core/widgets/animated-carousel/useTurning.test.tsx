import { renderHook } from '@testing-library/react-native';
import { useTurning } from './useTurning.ts';

test('when the page that is shown goes, the carousel rests on the last one, and says so', async () => {
  const onChange = jest.fn();
  const { result, rerender } = await renderHook(({ count }: { count: number }) => useTurning(count, { initialItem: 4, onChange }), {
    initialProps: { count: 5 },
  });
  const indices = [];
  for (const count of [2, 0, 5]) {
    await rerender({ count });
    indices.push(result.current.index);
  }
  expect([indices, onChange.mock.calls]).toEqual([[1, 1, 1], [[1]]]);
});
