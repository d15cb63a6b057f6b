import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Answers, settle } from '@vantor/core/testing';
import { AccessibilityInfo } from 'react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { aTransaction } from '#testing/aTransaction.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { TagsEditPage } from './TagsEditPage.tsx';

const mockShowToast = jest.fn();
jest.mock('#toasts/useRetryToast.ts', () => ({ useRetryToast: () => ({ showToast: mockShowToast }) }));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const known = (...names: string[]) =>
  DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags: names.map((name) => ({ id: `id of ${name}`, name })), contextId: 'context' });
const open = (answers: Answers, ...actions: ReturnType<typeof known>[]) =>
  openPage({
    route: DMMPaths.DMM_EDIT_TAGS,
    component: TagsEditPage,
    actions: [dashboardLoaded({ maximumNumberOfTags: 3 }), ...actions],
    answers,
  });

const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const wait = (time = 50) => act(async () => settle(time));
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const names = () =>
  screen
    .queryAllByRole('button', { name: /^DMM.tags.edit: / })
    .map(({ props }) => String(props.accessibilityLabel).slice('DMM.tags.edit: '.length));
const field = () => screen.getByLabelText('DMM.tags.createNewTagLabel');

beforeEach(() => {
  jest.spyOn(console, 'log').mockReturnValue();
  mockShowToast.mockClear();
});

test.each([
  ['Home', 'Home'],
  ['tea', 'tea'],
  [' Tea', 'Bus'],
  ['Bus ', 'Bus'],
  ['  ', 'Bus'],
  ['Home!', 'Bus'],
])('with "%s" and the keyboard’s key, "Bus" is then called "%s"', async (typed, name) => {
  const { asked } = await open({ UpdateTags: accepted }, known('Tea', 'Bus'));
  await press('DMM.tags.edit: Bus');
  await fireEvent.changeText(field(), typed);
  await fireEvent(field(), 'submitEditing');
  await wait();
  expect(asked('UpdateTags')).toHaveLength(name === 'Bus' ? 0 : 1);
  expect(names()).toEqual([name, 'Tea']);
});

test('leaving the field in another way keeps the name; meanwhile no other tag can be renamed', async () => {
  const { asked, dispatch } = await open({ UpdateTags: accepted }, known('Tea', 'Bus'));
  await press('DMM.tags.edit: Bus');
  await press('DMM.tags.edit: Tea');
  expect(names()).toEqual(['Tea']);
  await fireEvent.changeText(field(), 'Home');
  await fireEvent(field(), 'blur');
  expect(names()).toEqual(['Bus', 'Tea']);
  expect(asked('UpdateTags')).toEqual([]);
  await press('DMM.tags.edit: Bus');
  await dispatch(known('Tea')); // "Bus" was deleted elsewhere
  await press('DMM.tags.edit: Tea');
  expect(names()).toEqual([]);
});

test('several tags can be deleted at once; a refusal concerns its own', async () => {
  const { asked, dispatch } = await open(
    { DeleteTags: ({ data }) => (String(data.tagIds) === 'id of Bus' ? Promise.reject('Down') : accepted()) },
    known('Tea', 'Bus', 'Home'),
  );
  for (const name of ['Bus', 'Tea']) {
    await press(`DMM.tags.delete: ${name}`);
    await press('DMM.tags.modals.deleteTagModal.primaryButton');
  }
  await wait();
  expect(asked('DeleteTags').map(({ data }) => data)).toMatchObject([
    { contextId: 'context', tagIds: ['id of Bus'] },
    { contextId: 'context', tagIds: ['id of Tea'] },
  ]);
  expect(await screen.findByRole('button', { name: 'DMM.tags.delete: Bus' })).toBeEnabled();
  expect(screen.getByRole('button', { name: 'DMM.tags.delete: Tea' })).toBeDisabled();
  await dispatch(known('Home', 'Bus', 'Arts'));
  expect(names()).toEqual(['Bus', 'Home', 'Arts']);
});

test('the next tag takes the focus of a deleted one, unless something else was pressed since', async () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  const focused = () => (focus.mock.lastCall?.[0] as unknown as { props?: { accessibilityLabel: string } })?.props?.accessibilityLabel;
  const { dispatch } = await open({}, known('Tea', 'Bus', 'Home'));
  const editAndLeave = async (name: string, isConnected: boolean) => {
    await fireEvent.press(screen.getByRole('button', { name: `DMM.tags.edit: ${name}` }), { currentTarget: { isConnected } });
    await fireEvent(field(), 'blur');
  };
  await editAndLeave('Tea', true);
  await dispatch(known('Tea', 'Home'));
  expect(focused()).toBeUndefined();
  await editAndLeave('Home', false);
  await dispatch(known('Tea'));
  expect(focused()).toBe('DMM.tags.delete: Tea');
});

test('a refused deletion can be tried again, once', async () => {
  const { asked } = await open({ DeleteTags: () => Promise.reject('Down') }, known('Tea'));
  await press('DMM.tags.delete: Tea');
  await press('DMM.tags.modals.deleteTagModal.primaryButton');
  await waitFor(() => expect(mockShowToast).toHaveBeenCalledTimes(1));
  await act(async () => mockShowToast.mock.calls[0]?.[0].onRetry());
  await waitFor(() => expect(mockShowToast.mock.calls.map(([{ showButton }]) => showButton as boolean)).toEqual([true, false]));
  expect(asked('DeleteTags')).toHaveLength(2);
});

test('a deleted tag leaves the transactions that had it', async () => {
  const transaction = aTransaction('t', { tagIds: ['id of Tea', 'id of Bus'] });
  const ended = { correlationIds: [{ correlationId: 'command', status: 'Done' }] };
  const { dispatch, dmm } = await open(
    { DeleteTags: accepted, GetCommandStageStatus: () => ({ data: { payload: ended } }) },
    known('Tea', 'Bus'),
  );
  await dispatch(DMMActions.transactions.fetchUserTransactionByIdSuccess({ transaction }));
  await press('DMM.tags.delete: Tea');
  await press('DMM.tags.modals.deleteTagModal.primaryButton');
  await waitFor(() => expect(dmm().transactions.transactionsById.t?.tagIds).toEqual(['id of Bus']));
});

const create = async (name: string) => {
  await press('DMM.tags.create');
  await fireEvent.changeText(field(), name);
  await fireEvent.press(screen.getAllByRole('button', { name: 'DMM.tags.create' }).at(-1)!);
  await wait();
};

test.each([
  ['Done', ['Tea', 'Bus']],
  ['Error', ['Tea']],
])('a new tag has its place until its command has ended: %s', async (end, left) => {
  let status = 'Ongoing';
  const { asked } = await open(
    {
      CreateTags: accepted,
      GetCommandStageStatus: () => ({
        data: {
          payload: { correlationIds: [{ correlationId: 'command', status }], pollingIntervalMilliseconds: 1000 },
          sideEffectOperations: status === 'Done' ? [{ operation: 'GetTags', parameters: [] }] : [],
        },
      }),
      GetTags: () => ({ data: { hasUsedTags: true, tags: left.map((name) => ({ id: `id of ${name}`, name })) } }),
    },
    known('Tea'),
  );
  await create('Bus ');
  expect(asked('CreateTags')[0]?.data).toMatchObject({ contextId: 'context', tagNames: ['Bus'] });
  expect(screen.getByTestId('loading-tag')).toBeOnTheScreen();
  status = end;
  await wait(1200);
  expect(screen.queryByTestId('loading-tag')).toBeNull();
  expect(names()).toEqual(left);
});

test('with as many tags as there can be, none is created', async () => {
  const { asked } = await open({ CreateTags: accepted }, known('Tea', 'Bus', 'Home'));
  await create('Arts');
  await wait(500);
  expect(asked('CreateTags')).toEqual([]);
  expect(screen.getByText('DMM.tags.modals.maxTags.title')).toBeOnTheScreen();
});

test('tags that could not be read are asked for again', async () => {
  const { dispatch } = await open({ GetTags: () => ({ data: { hasUsedTags: true, tags: [{ id: '1', name: 'Tea' }] } }) });
  expect(screen.getByText('DMM.tags.editTagsEmptyStateText1')).toBeOnTheScreen();
  await dispatch(DMMActions.tags.getTagsFailure());
  await press('DMM.tags.toasts.retryButton');
  await wait();
  expect(names()).toEqual(['Tea']);
});
