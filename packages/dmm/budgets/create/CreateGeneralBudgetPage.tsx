import { Box } from '@component-factory/base';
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
const useLook = createLook({
  tvq: { inputTitleAppearance: 'subtitle-100-03', spaceAfterTitle: 's5', spaceAboveInput: 's7' },
  qx: { inputTitleAppearance: 'body-200-02', spaceAfterTitle: 's2', spaceAboveInput: 's6' },
} as const);

/** Sets one limit for all that is spent in a cycle. */
export const CreateGeneralBudgetPage = () => {
  const { t } = useTranslation();
  const [budgetAmount, setBudgetAmount] = useState<number>();
  const categoryBudgets = useSelector(getCurrentCategoryBudgets);
  const { create, ...creation } = useCreateBudget('general');
  const { inputTitleAppearance, spaceAfterTitle, spaceAboveInput } = useLook();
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
      spaceAfterTitle={spaceAfterTitle}
      button={t('DMM.budgets.createOverallBudget.create')}
      canCreate={Boolean(budgetAmount)}
      onPressCreate={press}
      reportBack={events.back}
    >
      <Box styles={{ flexDirection: 'column' }} sx={{ gap: spaceAboveInput }}>
        <Typography appearance={inputTitleAppearance}>{t('DMM.budgets.createOverallBudget.input.title')}</Typography>
        <BudgetAmountInput amount={budgetAmount} onChange={setBudgetAmount} />
      </Box>
    </CreateBudgetForm>
  );
};
