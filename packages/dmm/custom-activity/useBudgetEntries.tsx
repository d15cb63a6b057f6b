import { ComposedElement } from '@component-factory/components';
import { Credit } from '@component-factory/icons/aurelle';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useTotalBudgetAmount } from '#budgets/figures/useTotalBudgetAmount.ts';
import { WHOLE_BUDGET } from '#budgets/widget/budgetOrder.ts';
import { useCategoryPicture } from '#components/round-icon/useCategoryPicture.ts';
import { selectCategoryNameByIds } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { AddedWidgetEntry } from './AddedWidgetEntry.ts';

const BudgetPicture = ({ categoryId }: { categoryId: string }) => {
  const picture = useCategoryPicture(categoryId);
  return <ComposedElement size="xSmall" icon={{ source: picture ?? Credit.Outline }} fill="color_01.300" />;
};

/** Budgets by the ids of their categories, with names and pictures. */
export const useBudgetEntries = (categoryIds: readonly string[]): AddedWidgetEntry[] => {
  const { t } = useTranslation();
  const { isGeneralBudgetCreated } = useTotalBudgetAmount();
  const names = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, categoryIds));
  const whole = t(`DMM.dashboard.generalView.activity.customActivity.addedWidgets.${isGeneralBudgetCreated ? 'general' : 'all'}`);
  return useMemo(
    () =>
      categoryIds.map((id, index) => ({
        id,
        widgetDetail: { name: id === WHOLE_BUDGET ? whole : (names[index] ?? ''), icon: <BudgetPicture categoryId={id} /> },
      })),
    [categoryIds, names, whole],
  );
};
