import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GlobalLoader } from './GlobalLoader.tsx';
import { Loader } from './Loader.tsx';
import { LoadingService } from './LoadingService.ts';
import { type PageRequest, useInfiniteLoading, usePagination } from './usePagination.ts';

test('a loader shows its content again after the last hide, and plain loaders show the global element', async () => {
  await render(
    <>
      <GlobalLoader loaderId="other">
        <Text>spinner</Text>
      </GlobalLoader>
      <Loader loaderId="list">
        <Text>content</Text>
      </Loader>
    </>,
  );
  const isContentShown = async (step: () => void) => {
    await act(async () => step());
    return screen.queryByText('content') !== null;
  };
  expect(await isContentShown(() => LoadingService.show('list'))).toBe(false);
  expect(await isContentShown(() => LoadingService.show())).toBe(false);
  expect(await isContentShown(() => LoadingService.hide('list'))).toBe(false);
  expect(await isContentShown(() => LoadingService.hide())).toBe(true);
  expect(await isContentShown(() => LoadingService.show('other'))).toBe(true);
  expect(screen.getAllByText('spinner')).toHaveLength(1);
  await act(async () => LoadingService.hide('other'));
});

const letters = ['a', 'b', 'c', 'd', 'e'];
const createFetch = () =>
  jest.fn(async ({ pagination: { pageNumber, pageSize } }: PageRequest<string, string>) => ({
    data: letters.slice((pageNumber - 1) * pageSize, pageNumber * pageSize),
    pagination: { totalItems: letters.length },
  }));

test('pages are asked for once, one ahead, and another filter starts at the first', async () => {
  const fetchPage = createFetch();
  const { result, rerender } = await renderHook(({ filter }: { filter: string }) => usePagination(fetchPage, { pageSize: 2, filter }), {
    initialProps: { filter: 'x' },
  });
  await waitFor(() => expect(result.current.items).toEqual(['a', 'b']));
  await act(async () => result.current.goTo(2));
  await waitFor(() => expect(result.current.items).toEqual(['c', 'd']));
  await rerender({ filter: 'y' });
  await waitFor(() => expect(result.current).toMatchObject({ page: 1, items: ['a', 'b'], hasNext: true }));
  await rerender({ filter: 'x' });
  await waitFor(() => expect(result.current).toMatchObject({ page: 1, isLoading: false }));
  expect(fetchPage.mock.calls.map(([{ filter, pagination }]) => `${filter}${pagination.pageNumber}`)).toEqual([
    'x1',
    'x2',
    'x3',
    'y1',
    'y2',
    'x1',
    'x2',
  ]);
});

test('a growing list goes on after a failed page', async () => {
  const fetchPage = createFetch();
  const offline = jest.fn().mockRejectedValueOnce(new Error('offline'));
  const { result } = await renderHook(() =>
    useInfiniteLoading((request: PageRequest<string, string>) => (request.pagination.pageNumber === 2 && offline()) || fetchPage(request), {
      pageSize: 3,
    }),
  );
  await waitFor(() => expect(result.current.items).toEqual(['a', 'b', 'c']));
  await act(async () => result.current.loadMore());
  await waitFor(() => expect(result.current.error).toBeDefined());
  await act(async () => result.current.refetch());
  await waitFor(() => expect(result.current).toMatchObject({ items: letters, hasNext: false }));
  await act(async () => result.current.refetch());
  await waitFor(() => expect(result.current).toMatchObject({ items: letters, isLoading: false }));
});

test('a page of the filter before that comes late leaves no trace', async () => {
  let arrive = () => {};
  const late = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  const fetchPage = async ({ pagination: { pageNumber, pageSize }, filter = '' }: PageRequest<string, string>) => {
    if (filter === 'x' && pageNumber === 2) await late;
    const data = letters.slice((pageNumber - 1) * pageSize, pageNumber * pageSize).map((letter) => filter + letter);
    return { data, pagination: { totalItems: letters.length } };
  };
  const { result, rerender } = await renderHook(
    ({ filter }: { filter: string }) => useInfiniteLoading(fetchPage, { pageSize: 2, filter }),
    {
      initialProps: { filter: 'x' },
    },
  );
  await waitFor(() => expect(result.current.items).toEqual(['xa', 'xb']));
  await act(async () => result.current.loadMore());
  await rerender({ filter: 'y' });
  await waitFor(() => expect(result.current.items).toEqual(['ya', 'yb']));
  await act(async () => arrive());
  await act(async () => result.current.loadMore());
  await waitFor(() => expect(result.current.items).toEqual(['ya', 'yb', 'yc', 'yd']));
});
