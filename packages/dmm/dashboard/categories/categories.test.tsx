import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { CategoriesCarrousel } from './CategoriesCarrousel.tsx';
import { DrawerCategories } from './DrawerCategories.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { INCOME, OUTCOME } = CategoriesCarrouselType;
const amounts = { 9: 60, 10: 50, 11: 40, 12: 30, 13: 20, 14: 10, 27: 5, 21: 900, 23: 300, refund: -8, gift: 7 };
const state = stateAfter([
  dashboardLoaded({
    categoryDefinitions: {
      personalizedCategories: ['refund', 'gift'].map((id) => ({
        id,
        name: id,
        categoryGroup: CategoryGroup.Income,
        iconId: '',
        iconBase64: '',
      })),
    },
    cyclesAggregates: {
      categoriesWithExpenses: [],
      cyclesAggregate: [
        {
          cycleId: 'now',
          cycleMonth: 3,
          categories: Object.entries(amounts).map(([id, spentAmount]) => ({ id, name: `Category ${id}`, spentAmount })),
        },
      ],
    },
  }),
]);
const names = () => screen.getAllByText(/^(Category|\+) /).map(({ children }) => children[0]);

test('the card of the small categories unfolds into theirs', async () => {
  await render(<CategoriesCarrousel type={OUTCOME} />, { wrapper: inFlow({ state }) });
  screen.getByLabelText(/^DMM.dashboard.topExpenses: Category 9 28%, .*, \+ 2 DMM.dashboard.categoriesMultiples 7%$/);
  const largest = ['Category 9', 'Category 10', 'Category 11', 'Category 12', 'Category 13'];
  expect(names()).toEqual([...largest, '+ 2 DMM.dashboard.categoriesMultiples']);
  await fireEvent.press(screen.getByText(/^\+ 2/));
  expect(names()).toEqual([...largest, 'Category 14', 'Category 27']);
});

const List = ({ mode }: { mode: CategoriesCarrouselType }) => (
  <GestureHandlerRootView>
    <DrawerCategories mode={mode} drawerCategoriesRef={useRef(null)} />
  </GestureHandlerRootView>
);
const pass = () => act(() => jest.advanceTimersByTimeAsync(3000));

test.each([
  ['a category', OUTCOME, 'Category 10', [DMMPaths.DMM_CATEGORY_DETAIL, { categoryId: '10' }]],
  [
    'what has no category',
    OUTCOME,
    'Category 27',
    [DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds: ['now'], isCaroussel: true, shouldGoToConclusionAfterCategorization: true }],
  ],
  ['a correction of income', INCOME, 'refund', [DMMPaths.DMM_CATEGORY_DETAIL, { categoryId: 'refund' }]],
] as const)('the list leads to %s once it has closed, and to nothing when it is only closed', async (_, mode, name, target) => {
  const navigate = jest.fn();
  await render(<List mode={mode} />, { wrapper: inFlow({ state, navigation: { navigate }, wrapper: inSolenne }) });
  const open = async () => {
    await fireEvent.press(screen.getByText('DMM.dashboard.showInList'));
    await pass();
  };
  await open();
  await fireEvent.press(screen.getByText(name));
  expect(navigate).not.toHaveBeenCalled();
  await pass();
  expect(navigate.mock.calls).toEqual([target]);
  expect(screen.queryByText(name)).toBeNull();
});
