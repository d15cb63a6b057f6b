/** @jest-environment ./jest/lisbon.js */
import { fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeUploads } from '@vantor/core/bridges';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { NestraPaths } from '#routes/NestraPaths.ts';
import type { VaultCategory } from '#service/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { pass, readVault } from '#testing/openVault.tsx';
import { EditGoalPage } from './EditGoalPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
const files = new Map<string, string>();
let pick: jest.SpiedFunction<typeof NativeBridgeUploads.getImageAsync>;
beforeEach(() => {
  jest.useFakeTimers();
  pick = jest.spyOn(NativeBridgeUploads, 'getImageAsync');
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  const fs = {
    dirs: { CacheDir: '/cache' },
    writeFile: async (path: string, picture: string) => void files.set(path, picture),
    readFile: async (path: string) => files.get(path),
  };
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', fs as never);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const category = (id: string, visible: boolean): VaultCategory => ({ id, name: id, image: '', suggestions: [], visible });
const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };
const SAVED = { data: { success: true } };

const open = (vault: Parameters<typeof readVault>[0], answers?: Answers) =>
  openPage({
    route: NestraPaths.NESTRA_GOALS_EDIT_GOAL,
    component: EditGoalPage,
    actions: [
      NestraActions.getInitOperationSuccess({
        initOperation: { accountsInformation: [{ account }], anyAccountSubscribed: true, blockingReasons: [] },
      }),
      NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories: [category('2', true), category('DECIDE_LATER', false)] }),
      readVault(vault),
      NestraActions.updateVaultIdSelected(5),
    ],
    answers: {
      EditVault: () => SAVED,
      GetVaultList: () => ({ data: [{ id: 5, customName: 'Boat', type: 'GenericVault', ...vault }] }),
      ...answers,
    },
  });
const press = async (id: string) => {
  await fireEvent.press(screen.getAllByTestId(id).at(-1)!);
  await pass(500);
};
const save = () => press('nestra-edit-goal-button');

test('what the customer leaves alone stays as it is, a photo that the device has lost too', async () => {
  const goalInformation = { targetBalance: 1200.5, targetDate: '2020-07-01T00:00:00+01:00' };
  const { asked, goBack } = await open(
    { category: 'DECIDE_LATER', imageId: 'sea', goalInformation },
    { EditVault: () => sleep(1500).then(() => SAVED) },
  );
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), 'Ship');
  await save();
  await save();
  expect(goBack).not.toHaveBeenCalled();
  await pass(1000);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(asked('EditVault').map(({ data }) => data)).toEqual([
    expect.objectContaining({
      accountId: 1,
      vaultId: 5,
      name: 'Ship',
      category: 'DECIDE_LATER',
      targetBalance: 1200.5,
      targetDate: '2020-07-01T00:00:00.000Z',
      useCustomImage: true,
      removeCustomImage: false,
    }),
  ]);
});

test('nothing is saved before something has changed; a cleared amount takes the target away', async () => {
  const { asked } = await open({ category: '2', goalInformation: { targetBalance: 300 } });
  await save();
  expect(asked('EditVault')).toEqual([]);
  await fireEvent.changeText(screen.getByTestId('nestra-edit-goal-amount'), '');
  await save();
  expect(asked('EditVault')[0]?.data).toMatchObject({ targetBalance: 0, removeCustomImage: true });
});

test('a photo that can’t be sent, or isn’t chosen, leaves the one of before', async () => {
  const replies = [() => ({ data: { imageId: 'beach' } }), () => Promise.reject('NoProcessInCache')];
  const { asked, nestra } = await open({ category: '2' }, { ImageUpload: () => replies.shift()!() });
  pick.mockResolvedValueOnce('BEACH').mockResolvedValueOnce('HOUSE').mockRejectedValueOnce(new Error('Closed'));
  await press('nestra-goal-photo-button');
  await press('nestra-goal-photo-button');
  await press('nestra-goal-photo-button');
  expect(pick.mock.calls).toEqual([[false], [true], [true]]);
  expect(asked('ImageUpload').map(({ data }) => data)).toMatchObject([
    { imageContextId: 5, imageContext: 'Vault', binaryBase64: 'BEACH' },
    { binaryBase64: 'HOUSE' },
  ]);
  await save();
  expect(asked('EditVault')[0]?.data).toMatchObject({ useCustomImage: true });
  expect(nestra().customImages?.vaultCustomImagesById).toMatchObject([{ vaultCustomImages: [{ vaultId: 5, imageId: 'beach' }] }]);
});

test.each([
  ['nowhere to be had', '', { ImageDownload: () => Promise.reject('Down') }, []],
  ['on the device', 'OWN', { ImageDownload: () => Promise.reject('Down') }, ['OWN']],
  ['lost on the device', '', { ImageDownload: () => ({ data: { binaryBase64: 'OWN' } }) }, ['OWN']],
])('a photo that was chosen and not saved never takes the place of the goal’s own, which is %s', async (_, file, answers, sent) => {
  files.set('/own.png', file);
  let count = 0;
  const ImageUpload = () => ({ data: { imageId: `sent${(count += 1)}` } });
  const first = await open({ category: '2', imageId: 'own' }, { ImageUpload });
  pick.mockResolvedValueOnce('OTHER');
  await press('nestra-goal-photo-button');
  await first.unmount();

  const { asked, dispatch, nestra } = await open({ category: '2', imageId: 'own' }, { ImageUpload, ...answers });
  await dispatch(NestraActions.updateVaultCustomImage({ vaultId: 5, imageId: 'own', imagePath: '/own.png' }));
  await save();
  expect(asked('ImageUpload').map(({ data }) => data)).toMatchObject(sent.map((binaryBase64) => ({ binaryBase64 })));
  expect(asked('EditVault').map(({ data }) => data)).toMatchObject(sent.map(() => ({ useCustomImage: true })));
  expect(JSON.stringify(screen.toJSON())).toContain('/own.png');
  const imageId = sent.length > 0 ? 'sent2' : 'own';
  expect(nestra().customImages?.vaultCustomImagesById).toMatchObject([{ vaultCustomImages: [{ imageId, imagePath: '/own.png' }] }]);
});

test('a photo that another device has chosen isn’t replaced by the one that this device keeps', async () => {
  files.set('/old.png', 'OLD');
  const { asked, dispatch, nestra } = await open({ category: '2', imageId: 'new' });
  const old = { vaultId: 5, imageId: 'old', imagePath: '/old.png' };
  await dispatch(NestraActions.updateVaultCustomImage(old));
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), 'Ship');
  await save();
  expect([asked('EditVault')[0]?.data, asked('ImageUpload')]).toMatchObject([{ useCustomImage: true }, []]);
  expect(nestra().customImages?.vaultCustomImagesById).toMatchObject([{ vaultCustomImages: [old] }]);
});

test('whoever looks up whether a change was made is led to the goal', async () => {
  const { openAboveDashboard } = await open({ category: '2' }, { EditVault: () => ({ data: {} }) });
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), 'Ship');
  await save();
  await fireEvent.press(screen.getByText('nestra.unknownOutcome.button'));
  await pass(500);
  expect(openAboveDashboard).toHaveBeenCalledWith(NestraPaths.NESTRA_MANAGE_GOAL, undefined);
});

test('the form opens once the goal is read, which another device may have changed', async () => {
  const replies = [() => Promise.reject('Down'), () => ({ data: [{ id: 5, customName: 'Ship', type: 'GenericVault', category: '2' }] })];
  await open({ category: '2' }, { GetVaultList: () => replies.shift()!() });
  await pass(500);
  expect(screen.queryByTestId('nestra-image-name-input')).toBeNull();
  await fireEvent.press(screen.getByText('nestra.tryAgain'));
  await pass(100);
  expect(screen.getByDisplayValue('Ship')).toBeOnTheScreen();
});

test.each([
  ['nestra-image-name-input', 'Ship', { name: 'Ship', targetBalance: 15_000 }],
  ['nestra-edit-goal-amount', '0,5', { name: 'Villa', targetBalance: 0.5 }],
])('what another device changes while the form is open stays, but for what is typed into %s', async (field, text, sent) => {
  const stored = { category: 'DECIDE_LATER', customName: 'Boat', goalInformation: { targetBalance: 12_000 } };
  const { asked, dispatch } = await open(stored, { GetVaultList: () => ({ data: [{ id: 5, type: 'GenericVault', ...stored }] }) });
  await fireEvent.changeText(screen.getByTestId(field), text);
  pick.mockRejectedValueOnce(new Error('Closed')); // looked at photos, and chose none
  await press('nestra-goal-photo-button');
  const targetDate = '2030-03-01T00:00:00.000Z';
  Object.assign(stored, { category: '2', customName: 'Villa', goalInformation: { targetBalance: 15_000, targetDate } });
  await dispatch(NestraActions.renewRequest());
  await pass(1000);
  await save();
  expect(asked('EditVault')[0]?.data).toMatchObject({ category: '2', targetDate, ...sent });
});

test('a goal that was closed on another device leads to the dashboard', async () => {
  const replies = [{ data: [{ id: 5, type: 'GenericVault' }] }, { data: [] }];
  const { openAlone } = await open(
    { category: '2' },
    { EditVault: () => Promise.reject('UnknownVault'), GetVaultList: () => replies.shift()! },
  );
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), 'Ship');
  await save();
  expect(openAlone).toHaveBeenCalledWith(NestraPaths.NESTRA_DASHBOARD, undefined);
});
