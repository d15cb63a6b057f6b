import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { CategoryDetailPage } from './CategoryDetailPage.tsx';

jest.mock('react-i18next', () => {
  const months = Array.from({ length: 12 }, (_, index) => `month ${index}`);
  const t = (key: string) => (/month(Long|Short)$/.test(key) ? months : key.split('.').at(-1));
  return { useTranslation: () => ({ t, i18n: { language: 'en' } }) };
});

const { accounts, base } = DMMActions;
const FOOD = '9';
const HOME = '4';
const SALARY = '21';
const own = (id: string, categoryGroup: CategoryGroup) => ({ id, name: id, categoryGroup, iconId: '', iconBase64: '' });
const categoryDefinitions = {
  categoryDefinitions: [
    { id: FOOD, name: 'Food', categoryDesign: CategoryDesign.Alimentation },
    { id: HOME, name: 'Café', categoryDesign: CategoryDesign.Home },
    { id: SALARY, name: 'Salary', categoryDesign: CategoryDesign.Home },
  ],
  personalizedCategories: [own('surf', CategoryGroup.Expenses), own('lessons', CategoryGroup.Income)],
};
const page = { aggregatesOutputDtos: [{ cycleId: 'now' }, { cycleId: 'before' }], isLastPage: true, lastCycleReturned: 'before' };
const answers = {
  GetAggregatesByCategoryPaginated: () => ({ data: page }),
  GetMultipleCyclesAggregateByCategory: () => Promise.reject('Down'),
  SearchTransactions: () => ({ data: { payload: { transactions: [], pagination: {} } } }),
};
const open = (fields: Parameters<typeof dashboardLoaded>[0] = {}) =>
  openPage({
    route: DMMPaths.DMM_CATEGORY_DETAIL,
    component: CategoryDetailPage,
    params: { categoryId: FOOD },
    actions: [
      dashboardLoaded({ categoryDefinitions, ...fields }),
      accounts.changeAccountsFilteredSelected(['a']),
      base.updateSelectedCycleId({ cycleId: 'before' }),
      base.updateCategoryDetailVisualizationMode(VisualizationMode.MONTHS12),
    ],
    answers,
  });
const item = (name: string) => screen.getAllByRole('button', { name })[0]!;
const press = (name: string) => fireEvent.press(item(name));

const reportScreen = jest.spyOn(DmmFirebaseScreenEventsCreators, 'categoryDetail');
const reportCategory = jest.spyOn(DmmFirebaseActionEventsCreators.categoryDetail, 'filterCategory');
beforeEach(() => {
  jest.clearAllMocks();
  for (const level of ['log', 'warn', 'error'] as const) jest.spyOn(console, level).mockReturnValue();
});

test('each category is asked for once, whatever is shown in between', async () => {
  const { asked, dmm } = await open();
  const askedFor = (operation: string) => asked(operation).map(({ data }) => data.categoryId);
  await waitFor(() => expect(askedFor('GetMultipleCyclesAggregateByCategory')).toEqual([FOOD]));
  expect(dmm().base.graphTimeOptionSelected.categoryDetail).toBe(VisualizationMode.DAILY);

  await press('Café');
  await waitFor(() => expect(askedFor('GetAggregatesByCategoryPaginated')).toEqual([FOOD, HOME]));
  expect(item('Café')).toBeSelected();
  await press('Food');
  await press('Food');
  await waitFor(() => expect(asked('SearchTransactions').at(-1)?.data).toMatchObject({ categoryIds: [FOOD], cycleIds: ['before'] }));
  for (const operation of ['GetAggregatesByCategoryPaginated', 'GetMultipleCyclesAggregateByCategory']) {
    expect(askedFor(operation)).toEqual([FOOD, HOME]);
  }
  expect(asked('GetAggregatesByCategoryPaginated')[0]?.data).toMatchObject({ filterAccountIds: ['a'], numberOfCyclesRequested: 3 });
  expect(reportScreen.mock.calls).toEqual([['Food'], ['Café'], ['Food']]);
  expect(reportCategory.mock.calls).toEqual([['Food'], ['Café'], ['Food']]);
});

test('the drawer finds a category without its accents, and shows it', async () => {
  await open();
  await fireEvent.press(screen.getAllByRole('header', { name: 'Food' }).at(-1)!);
  await screen.findByRole('checkbox', { name: 'Food', checked: true });
  await fireEvent.changeText(screen.getByLabelText('searchByCategory'), 'CAFE ');
  await waitFor(() => expect(screen.getAllByRole('checkbox')).toHaveLength(1));
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Café' }));
  expect(item('Café')).toBeSelected();
  await waitFor(() => expect(screen.queryByRole('checkbox')).toBeNull());
});

test('the dashboard has its cycle again once the page is left', async () => {
  const { dispatch, dmm, unmount } = await open();
  expect(dmm().base.detailsGraphSelectedCycleId).toBe('before');
  await dispatch(base.updateSelectedCycleId({ cycleId: 'now' }), base.updateDetailsGraphSelectedCycleId('now'));
  await unmount();
  expect(dmm().base).toMatchObject({ selectedCycleId: 'before', detailsGraphSelectedCycleId: '' });
});

test('without own categories, those for expenses are missing', async () => {
  await open({ isOffPersonalizedCategories: true });
  expect(screen.queryByRole('button', { name: 'surf' })).toBeNull();
  item('lessons');
});

test('a new category can’t be chosen before the service knows it', async () => {
  const { dispatch } = await open();
  await dispatch(DMMActions.categories.createPendingCustomCategory(own('command', CategoryGroup.Expenses)));
  expect(screen.queryByRole('button', { name: 'command' })).toBeNull();
  await dispatch(DMMActions.categories.fetchPersonalizedCategoryByNameSuccess({ id: 'cats', name: 'command' }));
  await press('command');
  expect(item('command')).toBeSelected();
});
