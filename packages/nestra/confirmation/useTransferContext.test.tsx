import { act, renderHook } from '@testing-library/react-native';
import { StandInNavigation } from '@vantor/core/navigation';
import { Provider } from 'react-redux';
import type { ReactNode } from 'react';
import { NestraService } from '#service/NestraService.ts';
import { startFlow } from '#testing/startFlow.ts';
import { useTransferContext } from './useTransferContext.ts';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

/** Two pages, and the operations that the service is asked for, in their order. */
const begin = async () => {
  const told: string[] = [];
  const answers: Record<string, () => void> = {};
  const note = (name: string, data: object) => {
    told.push(name);
    return new Promise<object>((resolve) => {
      answers[name] = () => resolve({ data });
    });
  };
  const { store } = startFlow({
    InitTransferContext: ({ data }) => note(`open ${String((data as { vaultId: number }).vaultId)}`, { accounts: [], vaults: [] }),
    ExecuteTransferSimulation: ({ data }) =>
      note(`simulate ${String((data as { amount: number }).amount)}`, { information: { amount: 1 } }),
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <StandInNavigation route={{ key: 'page', name: 'page' }}>{children}</StandInNavigation>
    </Provider>
  );
  const openPage = async (vaultId: number) => {
    const { result, unmount } = await renderHook(() => useTransferContext({ accountId: 1, vaultId, operation: 'Deposit' }), { wrapper });
    const question = (amount: number) => () => NestraService.executeTransferSimulationOperation({ amount });
    return {
      open: () => result.current.open(),
      simulate: (amount: number) => result.current.ask(question(amount)),
      renew: (amount: number) => result.current.renew(question(amount)),
      unmount,
    };
  };
  const answer = async (name: string) => {
    answers[name]?.();
    await settle();
  };
  return { told, answer, openPage };
};

test('what a page has asked ends before another one opens its context, and no longer concerns anybody', async () => {
  const { told, answer, openPage } = await begin();
  const first = await openPage(1);
  const simulation = first.simulate(500);
  await settle();
  await answer('open 1');
  await first.unmount();

  const second = await openPage(2);
  void second.open();
  void second.simulate(10);
  await settle();
  expect(told).toEqual(['open 1', 'simulate 500']);
  await answer('simulate 500');
  await expect(simulation).resolves.toBeUndefined();
  await answer('open 2');
  expect(told).toEqual(['open 1', 'simulate 500', 'open 2', 'simulate 10']);
});

test('what hangs holds the next page up for a moment only', async () => {
  const { told, openPage } = await begin();
  const first = await openPage(1);
  void first.open();
  await settle();
  await first.unmount();
  void (await openPage(2)).open();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(told).toEqual(['open 1', 'open 2']);
});

test('what may have come after a simulation has it made again, before its money moves', async () => {
  const { told, answer, openPage } = await begin();
  const first = await openPage(1);
  void first.simulate(500);
  await settle();
  await answer('open 1');
  await first.unmount();
  const second = await openPage(1);
  void second.simulate(10);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  for (const name of ['open 1', 'simulate 10', 'simulate 500']) await answer(name);

  const confirmation = await openPage(1);
  const begun = told.length;
  const isReady = confirmation.renew(10);
  await settle();
  for (const name of ['open 1', 'simulate 10']) await answer(name);
  await expect(isReady).resolves.toBe(true);
  await expect(confirmation.renew(10)).resolves.toBe(true);
  expect(told.slice(begun)).toEqual(['open 1', 'simulate 10']);
});

test('a page whose context another one has replaced opens it again', async () => {
  const { told, answer, openPage } = await begin();
  const [first, second] = [await openPage(1), await openPage(2)];
  void first.open();
  void second.open();
  void first.simulate(10);
  await settle();
  for (const name of ['open 1', 'open 2', 'open 1', 'simulate 10']) await answer(name);
  expect(told).toEqual(['open 1', 'open 2', 'open 1', 'simulate 10']);
});
