import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { createLook, useKeyboardListener } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { CollapseButton } from '#components/collapse-button/CollapseButton.tsx';
import { NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED } from '#constants/categoryIds.ts';
import { getCurrentCategoryBudgets, getGeneralBudget, selectSortedAllCategoriesWithOrWithoutBudget } from '#state/budgets/selectors.ts';
import type { CategoryBudget } from '#state/budgets/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { CategoryInput } from './CategoryInput.tsx';

interface BudgetByCategoryListProps {
  categoriesWithBudgets: CategoryBudget[];
  /** With the same function at each drawing, only the row that changes is drawn again. An amount of 0 takes the budget away. */
  onCategoryBudgetUpdated: (categoryId: string, amount: number) => void;
}

const { createBudgetByCategory, distributeBudget, editBudget, editBudgetByCategory } = DmmFirebaseActionEventsCreators;
const COLLAPSED_ROWS = 5;

const useLook = createLook({ tvq: { hasDividers: true }, qx: { hasDividers: false } });

/** What customers do on this list is told of the page that the present budget leads to. */
const usePageEvents = () => {
  const hasCategoryBudgets = useSelector(getCurrentCategoryBudgets).length > 0;
  const hasGeneralBudget = Boolean(useSelector(getGeneralBudget));
  if (hasCategoryBudgets) return hasGeneralBudget ? editBudget : editBudgetByCategory;
  return hasGeneralBudget ? distributeBudget : createBudgetByCategory;
};

/** The categories of expenses, each with its budget: first those that had one when the page was opened. */
export const BudgetByCategoryList = ({ categoriesWithBudgets, onCategoryBudgetUpdated }: BudgetByCategoryListProps) => {
  const { t } = useTranslation();
  const { hasDividers } = useLook();
  const events = usePageEvents();
  const [isExpanded, setIsExpanded] = useState(false);
  // Rows don't move while the customer types.
  const [categoriesBudgetsForCycleId] = useState(useSelector(getCurrentCategoryBudgets));
  const categories = useSelector((state: DmmRootState) =>
    selectSortedAllCategoriesWithOrWithoutBudget(state, {
      categoriesBudgetsForCycleId,
      categoriesIdsToExclude: NON_EXPENSES_CATEGORIES_AND_UNCATEGORIZED,
    }),
  );
  useKeyboardListener({ keyboardDidHide: () => Keyboard.dismiss() });

  const shown = isExpanded ? categories : categories.slice(0, COLLAPSED_ROWS);
  const toggle = () => {
    events[isExpanded ? 'seeLess' : 'seeMore']();
    setIsExpanded(!isExpanded);
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's4' }}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's4', br: 'small', border: '1px solid', borderColor: 'color_01.80' }}>
        {shown.map((category, index) => (
          <Box key={category.id} styles={{ flexDirection: 'column', alignItems: 'center' }}>
            {hasDividers && index > 0 && <DividerLine size="90%" backgroundColor="color_01.80" />}
            <CategoryInput
              category={category}
              currentAmount={categoriesWithBudgets.find(({ categoryId }) => categoryId === category.id)?.amount ?? 0}
              onCategoryBudgetUpdated={onCategoryBudgetUpdated}
            />
          </Box>
        ))}
      </Box>
      <CollapseButton
        isCollapsed={!isExpanded}
        collapsedText={t('DMM.categorization.collapseButton.closed')}
        expandedText={t('DMM.categorization.collapseButton.opened')}
        onPress={toggle}
      />
    </Box>
  );
};
