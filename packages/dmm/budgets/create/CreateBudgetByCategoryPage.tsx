import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { getGeneralBudget } from '#state/budgets/selectors.ts';
import { BudgetByCategoryList } from '../fields/BudgetByCategoryList.tsx';
import { useCategoriesBudgetState } from '../figures/useCategoriesBudgetState.ts';
import { CreateBudgetForm } from './CreateBudgetForm.tsx';
import { useCreateBudget } from './useCreateBudget.ts';

const events = DmmFirebaseActionEventsCreators.createBudgetByCategory;

/** Sets limits for what is spent on some categories in a cycle. */
export const CreateBudgetByCategoryPage = () => {
  const { t } = useTranslation();
  const { categoriesWithBudgets, updateBudgetCategory } = useCategoriesBudgetState();
  const generalBudget = useSelector(getGeneralBudget);
  const { create, ...creation } = useCreateBudget('byCategory');
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.createBudgetByCategory(), []));

  const press = () => {
    events.create(String(categoriesWithBudgets.length));
    void create({ budgetAmount: generalBudget || undefined, budgetCategory: categoriesWithBudgets });
  };
  return (
    <CreateBudgetForm
      {...creation}
      title={t('DMM.budgets.createBudgetByCategory.title')}
      subtitle={t('DMM.budgets.createBudgetByCategory.subtitle')}
      button={t('DMM.budgets.createBudgetByCategory.confirm')}
      canCreate={categoriesWithBudgets.length > 0}
      onPressCreate={press}
      reportBack={events.back}
    >
      <BudgetByCategoryList categoriesWithBudgets={categoriesWithBudgets} onCategoryBudgetUpdated={updateBudgetCategory} />
    </CreateBudgetForm>
  );
};
