import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FundPage } from '#emergency-fund/FundPage.tsx';
import { Question, SpendingDefinitionTitle } from '#emergency-fund/fundTexts.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { SpendingDefinitionButtonConfirm } from './SpendingDefinitionButtonConfirm.tsx';
import { SpendingDefinitionInput } from './SpendingDefinitionInput.tsx';

const events = NestraFirebaseActionEventsCreators.setSpending;

/** Asks what the customer spends a month, for a new fund or for the one that is being edited. */
export const SpendingDefinitionPage = () => {
  const { t } = useTranslation();
  const { navigate, replace } = useNestraNavigation();
  const { value = 0, isEditing = false } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION>().params ?? {};
  const [monthlyExpenses, setMonthlyExpenses] = useState(value);
  const average = Math.ceil(useSelector(({ appState }: NestraRootState) => appState.nestra.averageMonthlyExpensesValue) ?? 0);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.setSpending(), []));

  const goOn = () => {
    if (monthlyExpenses === average) events.continueSuggestedValue();
    else events.continueCustomValue();
    if (isEditing) return replace(NestraPaths.NESTRA_EMERGENCY_FUND_EDIT, { monthlyExpenses });
    events.setSpending();
    navigate(NestraPaths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION, { monthlyExpenses });
  };
  return (
    <FundPage>
      <Question>
        <SpendingDefinitionTitle text={t('nestra.emergencyFund.spendingDefinition.title')} />
      </Question>
      <SpendingDefinitionInput averageMonthlyExpensesValue={average} monthlyExpenses={monthlyExpenses} onChangeValue={setMonthlyExpenses} />
      <SpendingDefinitionButtonConfirm text={t('nestra.continueButton')} disabled={monthlyExpenses <= 0} onPress={goOn} />
    </FundPage>
  );
};
