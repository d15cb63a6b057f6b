import { ErrorHub } from '@vantor/core/errors';
import { UserActions } from '@vantor/core/state';
import { type Envelope, settle } from '@vantor/core/testing';
import { groupBy } from 'es-toolkit';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { NestraActions as actions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { startFlow } from '#testing/startFlow.ts';

const account = (id: number, fields: object = {}) => ({ account: { id, name: `Account ${id}`, haveNestra: true, ...fields } });
const initial = { accountsInformation: [account(1), account(2, { currency: 'USD' })], anyAccountSubscribed: true };
const categories = [
  { id: '1', name: 'Travel', image: 'https://travel', visible: true },
  { id: 'MONEY_BOX', name: 'Money box', image: 'https://box' },
];
const vaults = [
  { id: 7, customName: 'Holidays', balance: 200, type: 'GenericVault', category: '1', imageId: 'beach' },
  { id: 8, customName: 'Money box', balance: 50, type: 'MoneyBox', category: 'MONEY_BOX' },
];
const answers = {
  Init: () => ({ data: initial }),
  GetCategories: () => ({ data: { categories } }),
  GetDashboard: () => ({ data: { vaults, balance: 250 } }),
  ImageDownload: () => ({ data: { binaryBase64: 'AAAA' } }),
};

const files = new Set<string>();
beforeEach(() => {
  files.clear();
  const fs = {
    dirs: { CacheDir: '/cache' },
    writeFile: async (path: string) => void files.add(path),
    exists: async (path: string) => files.has(path),
    unlink: async (path: string) => void files.delete(path),
    ls: async () => Array.from(files, (path) => path.split('/').at(-1)),
  };
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', fs as never);
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  for (const topic of ['fatal', 'error'] as const) ErrorHub.removeTopic(topic);
});

const openDashboard = async (others: object = {}) => {
  const flow = startFlow({ ...answers, ...others });
  flow.dispatch(actions.getInitOperationRequest({}), actions.getCategoriesImagesNamesSuggestionsRequest());
  await settle();
  flow.dispatch(actions.getDashboardRequest({ accountId: 1 }));
  await settle();
  return flow;
};

describe('the start', () => {
  test('the loader stays up until the dashboard has its categories', async () => {
    let answer = () => {};
    const GetCategories = () => new Promise<object>((resolve) => (answer = () => resolve(answers.GetCategories())));
    const { dispatch, loading, nestra } = startFlow({ ...answers, GetCategories });
    dispatch(actions.getInitOperationRequest({}));
    await settle();
    expect([nestra().accounts.length, loading()]).toEqual([2, 1]);
    dispatch(actions.getCategoriesImagesNamesSuggestionsRequest());
    await settle();
    expect(loading()).toBe(1);
    answer();
    await settle();
    expect([Object.keys(nestra().categories?.custom.data ?? {}), loading()]).toEqual([['1'], 0]);
  });

  test.each([
    ['a refusal', () => Promise.reject('Down')],
    ['a refusal that other operations survive', () => Promise.reject('ExecutionError')],
    ['an answer without accounts', () => ({ data: { anyAccountSubscribed: true } })],
    ['an answer with accounts of no use', () => ({ data: { anyAccountSubscribed: true, accountsInformation: [{ account: {} }] } })],
  ])('%s ends the flow', async (_, Init) => {
    const { dispatch, nestra, loading } = startFlow({ Init });
    dispatch(actions.getInitOperationRequest({}));
    await settle();
    expect(ErrorHub.getTopicValue('fatal')).toBeDefined();
    expect(ErrorHub.getTopicValue('error')).toBeUndefined();
    expect([nestra().initialInformation, loading()]).toEqual([undefined, 0]);
  });
});

describe('the dashboard', () => {
  test('vaults show at once, and their own pictures follow', async () => {
    const ImageDownload = () => settle(30).then(answers.ImageDownload);
    const { nestra, asked, dispatch } = await openDashboard({ ImageDownload });
    expect(nestra()).toMatchObject({ accountSelectedId: 1, balance: 250 });
    expect(nestra().accounts[0]?.vaults).toMatchObject([
      { name: 'Holidays', category: 'Travel', image: 'https://travel', currency: 'EUR' },
      { name: 'Money box', categoryId: 'MONEY_BOX', image: 'https://box' },
    ]);
    await settle(40);
    const [path] = files;
    expect(nestra().accounts[0]?.vaults[0]?.image).toBe(path);

    dispatch(actions.getDashboardRequest({ accountId: 1 }));
    await settle();
    expect(nestra().accounts[0]?.vaults[0]?.image).toBe(path);
    expect(asked('ImageDownload')).toHaveLength(1);

    files.clear();
    dispatch(actions.getDashboardRequest({ accountId: 1 }));
    await settle();
    expect(nestra().accounts[0]?.vaults[0]?.image).toBe('https://travel');
    await settle(40);
    expect([...files]).toEqual([nestra().accounts[0]?.vaults[0]?.image]);
  });

  test('odd details hide neither a vault, its events nor the dashboard', async () => {
    const Init = () => ({ data: { ...initial, customerInformation: { shortName: 5 }, journeyConfiguration: 'all' } });
    const odd = { id: 7, balance: 200, order: 'first', goalInformation: { targetBalance: 300, missingDays: 'few' } };
    const GetDashboard = () => ({ data: { vaults: [odd], unseenCompletedGoalsVaultIds: [null, 7], displayWalkthrough: 'yes' } });
    const event = { id: 1, date: '2026-12-24', transactionHistory: { id: 1, amount: 5, currency: 978 } };
    const pagination = { pageNumber: 1, hasNextPage: false, totalItems: 1 };
    const GetVaultEvents = () => ({ data: [{ date: '2026-12-24', eventsDetails: [event] }], pagination });
    const { nestra, dispatch } = await openDashboard({ Init, GetDashboard, GetVaultEvents });
    dispatch(actions.getVaultEventsRequest({ accountId: 1, vaultId: 7 }));
    await settle();
    expect(nestra().accounts[0]?.vaults).toMatchObject([
      { balance: 200, goalInformation: { targetBalance: 300 }, events: { eventGroup: { data: { '2026-12-24': [{ id: '1' }] } } } },
    ]);
    expect(nestra().unseenCompletedGoalsVaultIds).toEqual([7]);
  });

  test('a photo leaves the device with the goal that had it, and an unsaved one as the module opens anew', async () => {
    const { dispatch } = await openDashboard();
    const [beach = ''] = files;
    const [forest, unsaved] = [beach.replace('.png', '1.png'), beach.replace('.png', '2.png')];
    files.add(forest).add(unsaved);
    dispatch(actions.updateVaultCustomImage({ vaultId: 7, imageId: 'forest', imagePath: forest }));
    await settle();
    expect([...files]).toEqual([forest, unsaved]);
    dispatch(UserActions.updateUserInfo({ alias: 'ana' }));
    await settle();
    expect([...files]).toEqual([forest]);
    files.add(unsaved);
    dispatch(
      UserActions.updateUserInfo({ alias: 'ana', name: 'Ana' }),
      actions.getDashboardSuccess({ accountId: 1, dashboard: { vaults: [] } as never, vaultsWithImages: [] }),
    );
    await settle();
    expect([...files]).toEqual([unsaved]);
  });

  test('a picture that another device has given a vault follows as it is read again', async () => {
    const { nestra, dispatch } = await openDashboard();
    const [former] = files;
    dispatch(actions.updateVaultDetails({ accountId: 1, vault: { ...vault(7), imageId: 'forest' } }));
    expect(nestra().accounts[0]?.vaults[0]?.image).toBe(former);
    await settle();
    expect([...files]).toEqual([nestra().accounts[0]?.vaults[0]?.image]);
    expect([...files]).not.toEqual([former]);
  });

  test('the first picture that another device has given a vault follows, too', async () => {
    const { nestra, dispatch } = await openDashboard();
    dispatch(actions.updateVaultDetails({ accountId: 1, vault: { ...vault(8), imageId: 'forest' } }));
    await settle();
    expect([...files]).toContain(nestra().accounts[0]?.vaults[1]?.image);
  });

  test('a picture on its way isn’t asked for again as its vault is read', async () => {
    const { asked, dispatch } = await openDashboard({ ImageDownload: () => settle(30).then(answers.ImageDownload) });
    dispatch(actions.updateVaultDetails({ accountId: 1, vault: { ...vault(7), imageId: 'beach' } }));
    await settle();
    expect(asked('ImageDownload')).toHaveLength(1);
  });

  test('a picture that comes late leaves the one that the customer has chosen since', async () => {
    const ImageDownload = () => settle(30).then(answers.ImageDownload);
    const { nestra, dispatch } = await openDashboard({ ImageDownload });
    dispatch(
      actions.updateVaultCustomImage({ vaultId: 7, imageId: 'forest', imagePath: '/forest.png' }),
      actions.updateVaultDetails({ accountId: 1, vault: { ...vault(7), imageId: 'forest' } }),
    );
    await settle(40);
    expect(nestra().accounts[0]?.vaults[0]?.image).toBe('/forest.png');
  });

  test('that can’t be read ends the flow only while there is none to show', async () => {
    let isDown = true;
    const GetDashboard = () => (isDown ? Promise.reject('Down') : answers.GetDashboard());
    const { nestra, dispatch } = await openDashboard({ GetDashboard });
    expect(ErrorHub.getTopicValue('fatal')).toBeDefined();
    ErrorHub.removeTopic('fatal');

    isDown = false;
    dispatch(actions.getDashboardRequest({ accountId: 1 }));
    await settle();
    isDown = true;
    dispatch(actions.getDashboardRequest({ accountId: 2 }));
    await settle();
    expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
    expect(nestra()).toMatchObject({ accountSelectedId: 1, awaitedAccountId: 2, balance: 250 });
    isDown = false;
    await settle(3050);
    expect(nestra()).toMatchObject({ accountSelectedId: 2, balance: 250 });
  });

  test.each([
    ['chosen another account', 1, actions.updateAccountIdSelected(2), 2],
    ['opened a vault of the account before', 2, actions.updateVaultIdSelected(7), 1],
    ['begun a new vault there', 2, actions.updateVaultIdSelected(0), 1],
    ['started again', 2, actions.getInitOperationRequest({}), 1],
    ['opened a vault of the same account', 1, actions.updateVaultIdSelected(7), 1],
  ])('a late answer selects no account when the customer has %s', async (_, accountId, move, expected) => {
    const { nestra, dispatch } = await openDashboard();
    dispatch(actions.getDashboardRequest({ accountId }), move);
    await settle();
    expect(nestra().accountSelectedId).toBe(expected);
  });

  test.each([
    ['a change of the vault', () => actions.getVaultRequest({ accountId: 1, vaultId: 7 })],
    ['the end of a vault', () => actions.noteVaultClosed({ accountId: 1, vaultId: 8 })],
    ['a change that may have been made', () => actions.noteOutcomeUnknown({ accountId: 1 })],
    ['a new order', () => actions.updateVaultsOrder({ accountId: 1, vaults: [{ order: 0, vaultId: 7 }] })],
  ])('what was read before %s is read again', async (_, change) => {
    let balance = 250;
    const GetDashboard = async () => {
      const data = { vaults: [{ id: 7, balance }], balance };
      await settle(10);
      return { data };
    };
    const { nestra, dispatch } = await openDashboard({ GetDashboard });
    dispatch(actions.getDashboardRequest({ accountId: 1 }));
    await settle(5);
    balance = 300;
    dispatch(change());
    await settle(40);
    expect([nestra().accounts[0]?.vaults[0]?.balance, nestra().balance]).toEqual([300, 300]);
  });

  test.each([
    ['are read again', true, 100, undefined],
    ['are left to the next page once their own has been left', false, 1000, true],
  ])('accounts’ balances that were read before money has moved %s', async (_, staysInFront, expected, areOld) => {
    let balance = 1000;
    const Init = async () => {
      const data = { ...initial, accountsInformation: [{ account: { id: 1, balance } }] };
      await settle(10);
      return { data };
    };
    const { nestra, dispatch } = await openDashboard({ Init });
    let isInFront = true;
    dispatch(actions.getBalancesRequest(() => isInFront));
    await settle(5);
    isInFront = staysInFront;
    balance = 100;
    dispatch(actions.getVaultRequest({ accountId: 1, vaultId: 7 }));
    await settle(40);
    expect([nestra().accounts[0]?.balance, nestra().areBalancesOld]).toEqual([expected, areOld]);
  });
});

const vault = (id: number) => ({
  id,
  customName: '',
  balance: 0,
  type: 'GenericVault' as const,
  category: '1',
  isGoal: false,
  recurringScheduleTransfers: [],
});

describe('the events of a vault', () => {
  /** Events 1 to `count`, of which the last is the newest. Each day has ten. */
  const history = (count: number) => ({
    GetVaultEvents: ({ pagination: { pageNumber, pageSize } = { pageNumber: 0, pageSize: 0 } }: Envelope) => {
      const newestFirst = Array.from({ length: count }, (_, index) => count - index);
      const page = newestFirst.slice((pageNumber - 1) * pageSize, pageNumber * pageSize);
      const days = groupBy(page, (id) => `2026-01-${10 + Math.floor(id / 10)}`);
      const data = Object.entries(days).map(([date, ids]) => ({ date, eventsDetails: ids.map((id) => ({ id, date })) }));
      return { data, pagination: { pageNumber, hasNextPage: pageNumber * pageSize < count, totalItems: count } };
    },
  });
  const request = { accountId: 1, vaultId: 7 };

  test('are read page by page, and what is new when the customer comes back', async () => {
    let service = history(40);
    const { dispatch, asked, store } = await openDashboard({ GetVaultEvents: (envelope: Envelope) => service.GetVaultEvents(envelope) });
    dispatch(actions.updateVaultIdSelected(7));
    const events = () => selectSelectedVault(store.getState())?.events;
    const ids = () => Object.values(events()?.eventGroup.data ?? {}).flatMap((day) => day.map(({ id }) => Number(id)));
    const pages = () => asked('GetVaultEvents').map(({ pagination }) => pagination?.pageNumber);

    dispatch(actions.getVaultEventsRequest(request));
    await settle();
    expect(ids()).toHaveLength(15);

    service = history(72);
    dispatch(actions.getVaultEventsOnRefreshRequest(request));
    await settle();
    expect(pages()).toEqual([1, 1, 2, 3]);
    expect(ids().toSorted((one, other) => one - other)).toEqual(Array.from({ length: 47 }, (_, index) => 26 + index));

    for (let times = 0; times < 4; times += 1) {
      dispatch(actions.getVaultEventsRequest(request));
      await settle();
    }
    expect(new Set(ids())).toEqual(new Set(Array.from({ length: 72 }, (_, index) => 1 + index)));
    expect(ids()).toHaveLength(72);
    expect(pages()).toEqual([1, 1, 2, 3, 4, 5]);
  });

  test('that can’t be read end no flow: the vault says so until they are', async () => {
    let isDown = true;
    const GetVaultEvents = (envelope: Envelope) => (isDown ? Promise.reject('Down') : history(3).GetVaultEvents(envelope));
    const { dispatch, nestra } = await openDashboard({ GetVaultEvents });
    const readAgain = async () => {
      dispatch(actions.getVaultEventsRequest(request));
      await settle();
      return nestra().accounts[0]?.vaults[0]?.events.failed;
    };
    expect(await readAgain()).toBe('older');
    expect(ErrorHub.getTopicValue('fatal')).toBeUndefined();
    isDown = false;
    expect(await readAgain()).toBeUndefined();
  });

  test('that have all lost their dates count as not read', async () => {
    const data = [{ date: 'yesterday', eventsDetails: [{ id: 1, date: 'yesterday' }] }];
    let service: { GetVaultEvents: (envelope: Envelope) => object } = history(40);
    const { dispatch, nestra, asked } = await openDashboard({ GetVaultEvents: (envelope: Envelope) => service.GetVaultEvents(envelope) });
    const events = () => nestra().accounts[0]?.vaults[0]?.events;
    dispatch(actions.getVaultEventsRequest(request));
    await settle();
    service = { GetVaultEvents: () => ({ data, pagination: { pageNumber: 1, hasNextPage: true, totalItems: 40 } }) };
    dispatch(actions.getVaultEventsOnRefreshRequest(request));
    await settle();
    expect([events()?.failed, asked('GetVaultEvents').length]).toEqual(['newer', 2]);
    dispatch(actions.getVaultEventsRequest(request));
    await settle();
    expect(events()).toMatchObject({ failed: 'older', paginationInf: { pageNumber: 1, hasNextPage: true } });
  });

  test('belong to the vault that they were asked for', async () => {
    const { dispatch, nestra } = await openDashboard(history(3));
    dispatch(actions.updateVaultIdSelected(7), actions.getVaultEventsRequest(request), actions.updateVaultIdSelected(8));
    await settle();
    expect(nestra().accounts[0]?.vaults.map(({ events }) => events.paginationInf.totalItems)).toEqual([3, 0]);
  });
});
