import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { type Answers, settle } from '@vantor/core/testing';
import { range } from 'es-toolkit';
import { AccessibilityInfo } from 'react-native';
import { carryOutRequest } from '#commands/carryOut.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { DmmParamList } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { changeTransactionTags } from '#transactions/tags/changeTransactionTags.ts';
import { TagsAddPage } from './TagsAddPage.tsx';

jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, { nTransactions }: { nTransactions?: number } = {}) => key + (nTransactions ?? ''),
    i18n: { language: 'pt' },
  }),
}));

const { fetchUserTransactionByIdSuccess, selectPrimaryTransactions, updateSelectionMode } = DMMActions.transactions;
const known = (...names: string[]) =>
  DMMActions.tags.getTagsSuccess({
    hasUsedTags: true,
    tags: names.map((name) => ({ id: name.toLowerCase(), name })),
    contextId: 'context',
  });

const tagged = (id: string, ...tagIds: string[]) => aTransaction(id, { cycleId: 'now', tagIds });
const open = (transactions: ReturnType<typeof tagged>[], answers: Answers, params?: DmmParamList[typeof DMMPaths.DMM_ADD_TAGS]) =>
  openPage({
    route: DMMPaths.DMM_ADD_TAGS,
    component: TagsAddPage,
    params,
    actions: [known('Tea', 'Bus', 'Home'), ...transactions.map((transaction) => fetchUserTransactionByIdSuccess({ transaction }))],
    answers,
  });

const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const refused = () => ({ data: {}, metadata: { success: false } });
const wait = (time = 50) => act(async () => settle(time));
const chips = () => screen.queryAllByRole('checkbox').map(({ props }) => String(props.accessibilityLabel));
const chosen = () => screen.queryAllByRole('checkbox', { checked: true }).map(({ props }) => String(props.accessibilityLabel));
const choose = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const confirmButton = () => screen.getByRole('button', { name: 'DMM.tags.confirm' });
const confirm = async () => {
  await fireEvent.press(confirmButton());
  await wait();
};

beforeEach(() => jest.spyOn(console, 'log').mockReturnValue());

test.each([
  [false, ['Bus', 'Home'], ['tea', 'unread', 'bus']],
  [true, ['Tea'], ['unread']],
])('a transaction keeps its other tags, also those that have yet to be read (removing: %s)', async (remove, offered, currentTagIds) => {
  const transaction = tagged('t', 'tea', 'unread');
  const { asked, dmm, replace } = await open(
    [transaction],
    { SetTagsTransactions: accepted },
    {
      transactions: [transaction],
      remove,
      goBackToTransactionDetail: true,
    },
  );
  expect(chips()).toEqual(offered);
  await choose(offered[0]!);
  await confirm();
  expect(asked('SetTagsTransactions').map(({ data }) => data)).toMatchObject([
    {
      contextId: 'context',
      previousTagIds: ['tea', 'unread'],
      currentTagIds,
      transactionsWithAccounts: [{ transactionId: 't', accountId: 'account', cycleId: 'now' }],
    },
  ]);
  expect(dmm().transactions.transactionsById.t?.tagIds).toEqual(currentTagIds);
  expect(replace.mock.calls).toEqual([[DMMPaths.DMM_TRANSACTION_DETAIL, { transactionId: 't' }]]);
});

test.each([
  ['taken', accepted()],
  ['lost', undefined as never],
])('a tag that is still being taken off doesn’t come back with those that are added: its answer is %s', async (_, answer) => {
  const transaction = tagged('t', 'tea', 'unread');
  let end = () => {};
  const late = () => new Promise<object>((resolve) => (end = () => resolve(answer)));
  const { store, dispatch, asked } = await open(
    [transaction],
    { SetTagsTransactions: jest.fn(accepted).mockImplementationOnce(late as never) },
    { transactions: [transaction] },
  );
  const removal = { concerns: ['t'], isMade: () => false, ...changeTransactionTags(store, transaction, () => ['unread']) };
  await dispatch(carryOutRequest({ command: removal, onOutcome: () => {} }));
  await choose('Bus');
  await confirm();
  end();
  await waitFor(() => expect(asked('SetTagsTransactions').map(({ data }) => data.currentTagIds)).toEqual([['unread'], ['unread', 'bus']]));
});

test('the fullest of several transactions sets the limit; a refusal leaves them selected', async () => {
  const full = range(9).map((index) => `tag ${index}`);
  const answer = jest.fn(accepted).mockImplementationOnce(refused as never);
  const { asked, dispatch, dmm, goBack } = await open([tagged('a', 'home'), tagged('b', ...full), tagged('c', ...full)], {
    AddTagsToTransactions: answer,
  });
  await dispatch(
    selectPrimaryTransactions({ transactionIds: ['a', 'b', 'c'], isSelected: true }),
    updateSelectionMode(SelectionBarMode.ACTIVE_SELECT_ALL),
  );
  const told = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  await choose('Bus');
  await choose('Tea');
  await choose('Home');
  expect(chosen()).toEqual(['Bus']);
  const warning = 'DMM.tags.maxTagsWarningMultipleSelectionPlural2';
  expect(screen.getByText(warning)).toBeOnTheScreen();
  expect(told.mock.calls.map(([text]) => text)).toEqual([warning, warning]);

  await confirm();
  expect(goBack).not.toHaveBeenCalled();
  expect(dmm().transactions).toMatchObject({
    selectionMode: SelectionBarMode.ACTIVE_SELECT_ALL,
    selectedTransactions: { primarySelection: ['a', 'b', 'c'] },
  });
  await confirm();
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(dmm().transactions).toMatchObject({ selectionMode: SelectionBarMode.INACTIVE, selectedTransactions: { primarySelection: [] } });
  expect(asked('AddTagsToTransactions')).toHaveLength(2);
  expect(asked('AddTagsToTransactions')[1]?.data).toMatchObject({
    toAddTagIds: ['bus'],
    transactions: [{ transactionId: 'a', currentTagIds: ['home'] }, { transactionId: 'b' }, { transactionId: 'c' }],
  });
  expect(dmm().toasts.globalToastInfo).toMatchObject([{ totalUnits: 3 }]);
});

test('tags that come meanwhile stand last, and the one that was created here is chosen; a deleted one is no longer', async () => {
  const transaction = tagged('t');
  const { dispatch } = await open([transaction], { CreateTags: accepted }, { transactions: [transaction] });
  await choose('Bus');
  await choose('Tea');
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.create' }));
  await fireEvent.changeText(screen.getByLabelText('DMM.tags.createNewTagLabel'), 'Arts ');
  await fireEvent.press(screen.getAllByRole('button', { name: 'DMM.tags.create' }).at(-1)!);
  await wait();
  await dispatch(known('Arts', 'Gym', 'Home', 'Tea'));
  expect(chips()).toEqual(['Home', 'Tea', 'Arts', 'Gym']);
  expect(chosen()).toEqual(['Tea', 'Arts']);
});

test('a customer’s very first tag is theirs to choose', async () => {
  const transaction = tagged('t');
  const { dispatch } = await open([transaction], {}, { transactions: [transaction] });
  await dispatch(known());
  await dispatch(known('Tea'));
  expect(chips()).toEqual(['Tea']);
  expect(chosen()).toEqual([]);
});

test('a tag that is deleted meanwhile makes room for another', async () => {
  const transaction = tagged('t', 'tea');
  const { dispatch } = await open([transaction], {}, { transactions: [transaction] });
  expect(screen.getByText('1/10')).toBeOnTheScreen();
  await dispatch(DMMActions.transactions.removeTagLocal('tea'));
  expect(screen.getByText('0/10')).toBeOnTheScreen();
});

test('a tag that is being saved counts once', async () => {
  const initialContext = { accountId: 'account', transactionId: 't', isToAddTags: true };
  const { dispatch } = await open([tagged('t', 'tea')], { SetTagsTransactions: accepted }, { initialContext });
  await dispatch(DMMActions.base.setInitialContext(initialContext));
  await choose('Bus');
  await confirm();
  expect(screen.getByText('2/10', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('for the host, the page waits for the transaction, and stays until its tags are changed', async () => {
  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockReturnValue();
  const answer = jest.fn(accepted).mockImplementationOnce(refused as never);
  const initialContext = { accountId: 'account', transactionId: 't', isToAddTags: true };
  const { dispatch, goBack } = await open(
    [],
    {
      SetTagsTransactions: answer,
      GetCommandStageStatus: () => ({ data: { payload: { correlationIds: [{ correlationId: 'command', status: 'Done' }] } } }),
    },
    { initialContext },
  );
  expect(chips()).toEqual([]);
  await dispatch(DMMActions.base.setInitialContext(initialContext), fetchUserTransactionByIdSuccess({ transaction: tagged('t', 'tea') }));
  await choose('Bus');
  await confirm();
  expect(screen.queryByText('DMM.overlayBlocker.title')).toBeNull();
  expect(dismiss).not.toHaveBeenCalled();
  await confirm();
  expect(dismiss.mock.calls).toMatchObject([[{ dmm: { transactionId: 't', updatedTags: [{ id: 'tea' }, { id: 'bus' }] } }]]);
  expect(goBack).not.toHaveBeenCalled();
});
