import { act, fireEvent, screen } from '@testing-library/react-native';
import { lateOutcomes } from '@vantor/core/api';
import { useModalContext } from '@vantor/core/screen-kit';
import { sleep } from '@vantor/core/utilities';
import { BackHandler, Text } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraService } from '#service/NestraService.ts';
import { openVault } from '#testing/openVault.tsx';
import { useCommit } from './useCommit.ts';

beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

type Commitment = Parameters<ReturnType<typeof useCommit>['commit']>[0];
const send = () => NestraService.executeTransferOperation({ authenticationType: 'Sms', token: '1234567' });
const MADE = { data: { success: true } };

/** A page with a button that moves money and tells how far that is. */
const draw = async (ExecuteTransfer: () => object | Promise<object>, changes?: Partial<Commitment>) => {
  const leave = jest.fn();
  const Page = () => {
    const { commit, operationStatus = 'Transfer' } = useCommit();
    const { closeModal } = useModalContext();
    return (
      <>
        <Text onPress={() => void commit({ send, leave, ...changes })}>{operationStatus}</Text>
        <Text onPress={() => closeModal()}>Beside the modal</Text>
      </>
    );
  };
  const page = await openVault({ route: NestraPaths.NESTRA_DASHBOARD, component: Page, answers: { ExecuteTransfer } });
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  return { ...page, leave, press };
};

test('money moves once, however often the customer presses', async () => {
  const { press, leave, asked } = await draw(() => sleep(1500).then(() => MADE));
  for (const status of ['Transfer', 'Loading', 'Done']) await press(status);
  expect(asked('ExecuteTransfer')).toHaveLength(1);
  expect(leave).toHaveBeenCalledTimes(1);
});

test('what may have been done isn’t sent again before the customer has looked it up, and all that was known is read anew', async () => {
  const { press, openAlone, asked, nestra } = await draw(() => ({ data: {} }), { lookUp: undefined });
  const isTold = () => screen.queryByText('nestra.unknownOutcome.title') !== null;
  await press('Transfer');
  expect(isTold()).toBe(true);
  await press('Beside the modal');
  expect(isTold()).toBe(false);
  await press('Transfer');
  expect(isTold()).toBe(true);
  expect(asked('ExecuteTransfer')).toHaveLength(1);
  await press('nestra.unknownOutcome.button');
  expect(openAlone).toHaveBeenCalledTimes(1);
  expect(nestra().accounts[0]).toMatchObject({ vaults: [{ renewal: 'late' }] });
});

test('what is shown stays after a refusal, also where the vault can’t be read', async () => {
  const { press, asked, nestra } = await draw(() => ({ data: { success: false } }));
  await press('Transfer');
  expect([asked('GetVaultList').length, nestra().accounts[0]?.vaults[0]?.renewal]).toEqual([1, 'check']);
});

test('the phone’s back button leads from the notice to the same place as its own', async () => {
  const addEventListener = jest.spyOn(BackHandler, 'addEventListener');
  const { press, openAlone } = await draw(() => ({ data: {} }));
  await press('Transfer');
  await act(() => addEventListener.mock.lastCall?.[1]({ timeStamp: 0 } as never));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(openAlone).toHaveBeenCalledTimes(1);
});

const fail = () => Promise.reject(new TypeError('Down'));
test('nothing that fails beside the change holds the customer', async () => {
  const { press, leave, unmount } = await draw(() => MADE, { settle: fail });
  await press('Transfer');
  expect(leave).toHaveBeenCalledTimes(1);
  await unmount();
  await (await draw(() => MADE, { send: fail })).press('Transfer');
  screen.getByText('nestra.unknownOutcome.title');
});

test('money that has moved is left to the next screen to tell, until its own page has done so', async () => {
  const { press, leave } = await draw(() => MADE, { settle: () => sleep(1500) });
  await press('Transfer');
  expect([leave.mock.calls.length, lateOutcomes.size]).toEqual([0, 1]);
  await press('Done');
  expect([leave.mock.calls.length, lateOutcomes.size]).toEqual([1, 0]);
});
