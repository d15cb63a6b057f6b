import { inSolenne } from '@component-factory/components/testing';
import { type NavigationProp, type ParamListBase, StackActions, useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Answers } from '@vantor/core/testing';
import { sleep } from '@vantor/core/utilities';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { sendPhoto } from '#goal-picture/sentPhotos.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import type { VaultCategory } from '#service/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { pass, readVault } from '#testing/openVault.tsx';
import { AmountPage } from './amount/AmountPage.tsx';
import { CategoriesPage } from './categories/CategoriesPage.tsx';
import { ConclusionPage } from './conclusion/ConclusionPage.tsx';
import { DecideLaterConclusionPage } from './conclusion/DecideLaterConclusionPage.tsx';
import { isWorthHint } from './date/isWorthHint.ts';
import { NewGoalDate } from './date/NewGoalDate.tsx';
import { NameImagePage } from './name-image/NameImagePage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'en' } }) }));
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 18, 30) });
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const category = (id: string, more?: Partial<VaultCategory>): VaultCategory => ({
  id,
  name: `Category ${id}`,
  image: '',
  suggestions: [],
  visible: true,
  ...more,
});
const categories = [
  category('5', { order: 2 }),
  category('2', { order: 1, suggestions: ['Bicycle'] }),
  category('DECIDE_LATER', { visible: false }),
];
const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', balance: 0, availableBalance: 0, haveNestra: true };
const start = [
  NestraActions.getInitOperationSuccess({
    initOperation: { accountsInformation: [{ account }], anyAccountSubscribed: true, blockingReasons: [] },
  }),
  readVault(),
  NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories }),
  NestraActions.updateVaultIdSelected(0),
  NestraActions.updateCategoryIdSelected('2'),
];
const press = async (id: string) => {
  await fireEvent.press(screen.getByTestId(id));
  await pass(500);
};

test('the categories that can be chosen stand in the service’s order, and the chosen one goes along', async () => {
  const { navigate, nestra } = await openPage({
    route: NestraPaths.NESTRA_NEW_GOAL_CATEGORIES,
    component: CategoriesPage,
    actions: start,
  });
  expect(screen.getAllByText(/^Category/).map(({ props }) => props.children as string)).toEqual(['Category 5', 'Category 2']);
  await press('nestra-categories-image0');
  expect(nestra().categoryIdSelected).toBe('5');
  expect(navigate).toHaveBeenCalledWith(NestraPaths.NESTRA_NEW_GOAL_NAME_IMAGE);
});

test('a name is taken as it is typed, and one of blanks leads nowhere', async () => {
  const { navigate } = await openPage({ route: NestraPaths.NESTRA_NEW_GOAL_NAME_IMAGE, component: NameImagePage, actions: start });
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), '  ');
  await press('nestra-image-name-main-button');
  expect(navigate).not.toHaveBeenCalled();
  await press('nestra-image-name-chip0');
  await fireEvent.changeText(screen.getByTestId('nestra-image-name-input'), 'Bicycle ');
  await press('nestra-image-name-main-button');
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_NEW_GOAL_AMOUNT, { newGoalName: 'Bicycle ' }]]);
});

test('the cross leaves only after a question', async () => {
  const { openAlone } = await openPage({ route: NestraPaths.NESTRA_NEW_GOAL_NAME_IMAGE, component: NameImagePage, actions: start });
  const ask = () => fireEvent.press(screen.getByLabelText('Fechar'));
  await ask();
  await fireEvent.press(screen.getByText('nestra.newGoal.quitModal.secondaryButton'));
  await pass(1000);
  expect(openAlone).not.toHaveBeenCalled();
  await ask();
  await fireEvent.press(screen.getByText('nestra.newGoal.quitModal.mainButton'));
  await pass(1000);
  expect(openAlone).toHaveBeenCalledWith(NestraPaths.NESTRA_DASHBOARD, undefined);
});

test('an amount goes on as a number, and can be left out', async () => {
  const { navigate } = await openPage({
    route: NestraPaths.NESTRA_NEW_GOAL_AMOUNT,
    component: AmountPage,
    actions: start,
    params: { newGoalName: 'Boat' },
  });
  await press('nestra-goal-amount-primary-button');
  await fireEvent.changeText(screen.getByTestId('nestra-goal-amount-input'), '1234567');
  await press('nestra-goal-amount-primary-button');
  await press('nestra-goal-amount-secondary-button');
  expect(navigate.mock.calls.map(([, params]) => params as object)).toEqual([
    { newGoalName: 'Boat', newGoalAmount: 1_234_567 },
    { newGoalName: 'Boat', newGoalAmount: 0 },
  ]);
});

const CREATED = { data: { vaultId: 9 } };
const openDatePage = async (answers: Answers, brand?: typeof inSolenne) => {
  let router: NavigationProp<ParamListBase> | undefined;
  const Page = () => {
    const own = useNavigation<NavigationProp<ParamListBase>>();
    router ??= own;
    return <NewGoalDate />;
  };
  const page = await openPage({
    route: NestraPaths.NESTRA_NEW_GOAL_DATE,
    component: Page,
    params: { newGoalName: 'Boat', newGoalAmount: 600 },
    actions: [...start, NestraActions.setCurrentEditVaultCustomImage({ imageId: 'photo', imagePath: '/photo.png' })],
    answers: {
      GetVaultList: () => ({ data: [{ id: 9, customName: 'Boat', type: 'GenericVault', imageId: 'photo', category: '2' }] }),
      ...answers,
    },
    brand,
  });
  const comeBack = async () => {
    await act(async () => router?.dispatch(StackActions.push(NestraPaths.NESTRA_NEW_GOAL_DATE, { newGoalName: 'Boat' })));
    await act(async () => router?.dispatch(StackActions.pop()));
    await pass(500);
  };
  return { ...page, comeBack };
};

test('a goal is created once, with its photo and its day; whoever comes back is led to it', async () => {
  const { asked, navigate, nestra, openAboveDashboard, comeBack } = await openDatePage({
    CreateVault: () => sleep(2000).then(() => CREATED),
  });
  await press('nestra-goal-date-chip0');
  for (const way of ['primary', 'secondary', 'primary']) await press(`nestra-goal-date-${way}-button`);
  await fireEvent.press(screen.getByTestId('nestra-goal-date-chip1', { includeHiddenElements: true }));
  expect(screen.getByLabelText(/30 April 2026|April 30, 2026/, { includeHiddenElements: true })).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Fechar'));
  expect(screen.queryByText('nestra.newGoal.quitModal.title')).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
  await pass(2000);

  expect(asked('CreateVault').map(({ data }) => data)).toEqual([
    expect.objectContaining({
      accountId: 1,
      name: 'Boat',
      category: '2',
      targetBalance: 600,
      targetDate: '2026-04-30T00:00:00.000Z',
      useCustomImage: true,
      removeCustomImage: false,
    }),
  ]);
  const newGoalDate = '2026-04-30T00:00:00.000Z';
  const goal = { newGoalName: 'Boat', newGoalAmount: 600, newGoalDate };
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_NEW_GOAL_CONCLUSION, goal]]);
  expect(nestra()).toMatchObject({ selectedVaultId: 9, accounts: [{ vaults: [{ id: 5 }, { id: 9, image: '/photo.png' }] }] });

  await comeBack();
  expect(openAboveDashboard).toHaveBeenCalledWith(NestraPaths.NESTRA_MANAGE_GOAL, undefined);
  expect(asked('CreateVault')).toHaveLength(1);
});

test('a goal gets the photo that was chosen for it, also when another one was tried since', async () => {
  jest.replaceProperty(ReactNativeBlobUtil, 'fs', { readFile: async () => 'PHOTO' } as never);
  const ids = ['tried', 'photo'];
  const { asked } = await openDatePage({ CreateVault: () => CREATED, ImageUpload: () => ({ data: { imageId: ids.shift() } }) });
  await sendPhoto(1, 0, 'TRIED');
  await press('nestra-goal-date-secondary-button');
  expect(asked('ImageUpload').map(({ data }) => data)).toMatchObject([{}, { imageContextId: 0, binaryBase64: 'PHOTO' }]);
  expect(asked('CreateVault').map(({ data }) => data)).toMatchObject([{ useCustomImage: true }]);
});

test('a refused goal can be sent again, and nothing else has changed', async () => {
  const replies = [{ data: { success: false } }, CREATED];
  const { asked, navigate, nestra } = await openDatePage({ CreateVault: () => replies.shift()! });
  await press('nestra-goal-date-secondary-button');
  expect(navigate).not.toHaveBeenCalled();
  expect(nestra().selectedVaultId).toBe(0);
  await press('nestra-goal-date-secondary-button');
  expect(asked('CreateVault')).toHaveLength(2);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test.each([
  [
    'with suggestions',
    () => ({ data: { needValuePerWeek: 12, needValuePerMonth: 50 } }),
    { needValue: { needValuePerWeek: 12, needValuePerMonth: 50 }, monthPeriod: 12 },
  ],
  ['without them when they don’t come', () => sleep(60_000), {}],
])('the second brand goes on with rules, %s', async (_, CalculateSuggestions, params) => {
  const { navigate } = await openDatePage({ CreateVault: () => CREATED, CalculateSuggestions }, inSolenne);
  await press('nestra-goal-date-secondary-button');
  await pass(5000);
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_RULES_ADD_RULES, params]]);
});

test.each([
  ['2026-02-14', 6, false],
  ['2026-02-15', 6, true],
  ['2026-02-15', 5, false],
])('by %s, a goal of %d € gets a hint: %s', (day, newGoalAmount, isWorth) => {
  expect(isWorthHint({ newGoalDate: new Date(day), newGoalAmount })).toBe(isWorth);
});

test.each([
  [
    'money that came once',
    { amount: 5 },
    'nestra.newGoal.conclusion.navigationCardRules.title',
    { toastMessage: 'nestra.operations.confirmation.add.toast' },
  ],
  ['a plan', { amount: 5, frequency: 'MONTH', date: '2026-03-05T00:00:00Z' }, 'nestra.rules.resume.conclusionMonth', undefined],
] as const)('after %s, the way leads to the goal', async (_, params, text, vaultParams) => {
  const { openAboveDashboard } = await openPage({
    route: NestraPaths.NESTRA_DECIDE_LATER_CONCLUSION,
    component: DecideLaterConclusionPage,
    params: { name: 'Boat', ...params },
    actions: [...start, NestraActions.updateVaultIdSelected(5)],
  });
  screen.getByText(text);
  await press('nestra-decidelater-continue-button');
  expect(openAboveDashboard).toHaveBeenCalledWith(NestraPaths.NESTRA_MANAGE_GOAL, vaultParams);
});

test('a goal that couldn’t be read yet is looked for on the dashboard', async () => {
  const { openAboveDashboard, openAlone } = await openPage({
    route: NestraPaths.NESTRA_NEW_GOAL_CONCLUSION,
    component: ConclusionPage,
    params: { newGoalName: 'Boat', newGoalAmount: 0, newGoalDate: null },
    actions: [...start, NestraActions.updateVaultIdSelected(9)],
  });
  await press('nestra-goal-conclusion-button');
  expect(openAlone).toHaveBeenCalledWith(NestraPaths.NESTRA_DASHBOARD, undefined);
  expect(openAboveDashboard).not.toHaveBeenCalled();
});
