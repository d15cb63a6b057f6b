import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { createLook } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { getCurrentCategoryBudgets } from '#state/budgets/selectors.ts';
import { BudgetAmountInput } from '../fields/BudgetAmountInput.tsx';
import { CreateBudgetForm } from './CreateBudgetForm.tsx';
import { useCreateBudget } from './useCreateBudget.ts';

const events = DmmFirebaseActionEventsCreators.createGeneralBudget;
const useInputTitleAppearance = createLook<TypographyAppearance>({ tvq: 'subtitle-100-03', qx: 'body-200-02' });

/** Sets one limit for all that is spent in a cycle. */
export const CreateGeneralBudgetPage = () => {
  const { t } = useTranslation();
  const [budgetAmount, setBudgetAmount] = useState<number>();
  const categoryBudgets = useSelector(getCurrentCategoryBudgets);
  const { create, ...creation } = useCreateBudget('general');
  const inputTitleAppearance = useInputTitleAppearance();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.createGeneralBudget(), []));

  const press = () => {
    events.create();
    const budgetCategory = categoryBudgets.map(({ categoryId, amount }) => ({ categoryId, amount }));
    void create({ budgetAmount, ...(budgetCategory.length > 0 && { budgetCategory }) });
  };
  return (
    <CreateBudgetForm
      {...creation}
      title={t('DMM.budgets.createOverallBudget.title')}
      subtitle={t('DMM.budgets.createOverallBudget.subtitle')}
      button={t('DMM.budgets.createOverallBudget.create')}
      canCreate={Boolean(budgetAmount)}
      onPressCreate={press}
      reportBack={events.back}
    >
      <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's5' }}>
        <Typography appearance={inputTitleAppearance}>{t('DMM.budgets.createOverallBudget.input.title')}</Typography>
        <BudgetAmountInput amount={budgetAmount} onChange={setBudgetAmount} />
      </Box>
    </CreateBudgetForm>
  );
};
