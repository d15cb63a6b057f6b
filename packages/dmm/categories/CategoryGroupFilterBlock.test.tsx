import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { CategoryGroupFilterBlock } from './CategoryGroupFilterBlock.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));
jest.mock('#components/round-icon/RoundIconWithLoading.tsx', () => ({ RoundIconWithLoading: jest.fn(() => null) }));

const own = (id: string, categoryGroup: CategoryGroup) => ({ id, name: id, iconId: id, iconBase64: id, categoryGroup });
const surf = own('surf', CategoryGroup.Expenses);
const lessons = own('lessons', CategoryGroup.Income);
const loans = { id: '1', name: 'Loans', categoryDesign: CategoryDesign.Home };

const draw = async (maxPersonalizedCategories?: number) => {
  const categoryDefinitions = { categoryDefinitions: [loans], personalizedCategories: [surf, lessons], maxPersonalizedCategories };
  const state = stateAfter([
    dashboardLoaded({ categoryDefinitions } as never),
    DMMActions.categories.createPendingCustomCategory(own('new', CategoryGroup.Expenses)),
  ]);
  const navigate = jest.fn();
  const Page = () => {
    const [selected, select] = useState(['surf', 'lessons', '9', '21']);
    return (
      <CategoryGroupFilterBlock
        title="Expenses"
        categoryIds={['1', 'surf', 'new', 'gone']}
        selectedCategoriesIds={selected}
        customCategoriesData={getCustomCategories(state).data}
        categoryGroup={CategoryGroup.Expenses}
        onCategoryPress={(id) => select([id])}
        showCreateCategoryIcon
        enableLongPress
      />
    );
  };
  await render(<Page />, { wrapper: inFlow({ state, navigation: { navigate } }) });
  return navigate;
};
const cell = (name: string) => screen.getByRole('checkbox', { name });
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a tick redraws two cells alone; a category that is being created takes none', async () => {
  await draw();
  jest.mocked(RoundIconWithLoading).mockClear();
  await fireEvent.press(cell('Loans'));
  expect([cell('Loans'), cell('surf')].map((box) => box.props.accessibilityState.checked)).toEqual([true, false]);
  expect(jest.mocked(RoundIconWithLoading).mock.calls.map(([{ categoryId }]) => categoryId)).toEqual(['1', 'surf']);
  await fireEvent.press(cell('new'));
  expect(cell('Loans')).toBeChecked();
});

test('folded, it counts what is selected of its own group', async () => {
  await draw();
  expect(screen.queryByText('1')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Expenses' }));
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.getByText('2', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('an own category can be edited once the offer to do so has gone', async () => {
  const navigate = await draw();
  await fireEvent(cell('Loans'), 'longPress');
  expect(screen.queryByText(/editItem/)).toBeNull();
  await fireEvent(cell('surf'), 'longPress');
  await pass(1000);
  await fireEvent.press(screen.getByText('DMM.categorization.customCategorization.callout.editItem'));
  expect(navigate).not.toHaveBeenCalled();
  await pass(1000);
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_EDIT_CATEGORY, { category: surf });
});

test.each([
  [3, 'DMM.categorization.customCategorization.modal.title'],
  [0, 'DMM.customCategories.categoryTypeModal.title'],
])('with %d categories allowed, a new one begins with "%s"', async (limit, text) => {
  await draw(limit);
  await fireEvent.press(screen.getByText('DMM.categorization.customCategorization.iconCreate'));
  await pass(1000);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
