import { act, renderHook } from '@testing-library/react-native';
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

test('a page that its owner chooses while a finger holds it in the middle is known: another one is told', async () => {
  const onChange = jest.fn();
  const { result, rerender } = await renderHook(
    ({ selectedIndex }: { selectedIndex: number }) => useTurning(3, { selectedIndex, onChange }),
    {
      initialProps: { selectedIndex: 0 },
    },
  );
  await act(async () => {
    result.current.hold();
    result.current.follow(1);
  });
  await rerender({ selectedIndex: 1 });
  await act(async () => {
    result.current.release();
    result.current.rest(0);
  });
  expect(onChange.mock.calls).toEqual([[0]]);
});
