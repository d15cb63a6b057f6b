import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContinueButton } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { StepPage } from '#new-goal/StepPage.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { Input } from './Input.tsx';
import { Title } from './Title.tsx';

/** Asks how much the new goal needs. */
export const AmountPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const { newGoalName } = useNestraRoute<typeof NestraPaths.NESTRA_NEW_GOAL_AMOUNT>().params;
  const [amount, setAmount] = useState(0);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.createGoalAmount(), []));

  const goOn = (newGoalAmount: number) => navigate(NestraPaths.NESTRA_NEW_GOAL_DATE, { newGoalName, newGoalAmount });
  return (
    <StepPage>
      <Title newGoalName={newGoalName} />
      <Input amount={amount} onChangeAmount={setAmount} />
      <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
        <ContinueButton
          button={{ testID: 'nestra-goal-amount-primary-button', disabled: amount === 0, onPress: () => goOn(amount) }}
          link={{
            testID: 'nestra-goal-amount-secondary-button',
            variant: 'light',
            appearance: 'outline',
            children: t('nestra.newGoal.amount.link'),
            onPress: () => goOn(0),
          }}
        />
      </Box>
    </StepPage>
  );
};
