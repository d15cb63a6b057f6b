import { useFocusEffect } from '@react-navigation/native';
import { ContinueButton, createLook } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useAmountText } from '#components/useAmountText.ts';
import { EMERGENCY_FUND_MULTIPLIERS } from '#constants/formLimits.ts';
import { FundPage } from '#emergency-fund/FundPage.tsx';
import { Footer, MultiplierDefinitionSubtitle, MultiplierDefinitionTitle, Question } from '#emergency-fund/fundTexts.tsx';
import { useConfigureFund } from '#emergency-fund/useConfigureFund.ts';
import { Locked } from '#money/Locked.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { FinalValue } from './FinalValue.tsx';
import { Multipliers } from './Multipliers.tsx';

const useHasTitle = createLook({ tvq: true, qx: false });

/** Asks how many months of expenses the fund is to cover, and sets it up. */
export const MultiplierDefinitionPage = () => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const hasTitle = useHasTitle();
  const { openAboveDashboard } = useNestraNavigation();
  const { monthlyExpenses } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_MULTIPLIER_DEFINITION>().params;
  const [index, setIndex] = useState(0);
  const { configure, operationStatus } = useConfigureFund();
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.setMultiplier(), []));

  const multiplier = EMERGENCY_FUND_MULTIPLIERS[index]!;
  const emergencyFundGoal = multiplier * monthlyExpenses;
  const confirm = () =>
    configure({
      monthlyExpenses,
      multiplier,
      onDone: () => NestraFirebaseActionEventsCreators.setMultiplier.setMultiplier(`${multiplier}x`),
      leave: () => openAboveDashboard(NestraPaths.NESTRA_EMERGENCY_FUND_INCREASE_FUND, { emergencyFundGoal }),
    });
  return (
    <FundPage>
      <Question>
        {hasTitle && <MultiplierDefinitionTitle text={t('nestra.emergencyFund.multiplierDefinition.title')} />}
        <MultiplierDefinitionSubtitle
          text={t('nestra.emergencyFund.multiplierDefinition.subtitle', { monthlyExpenses: toText(monthlyExpenses) })}
        />
      </Question>
      <Locked isLocked={operationStatus !== undefined}>
        <Multipliers initialIndex={0} monthlyExpenses={monthlyExpenses} onChangeMultiplier={setIndex} />
      </Locked>
      <FinalValue emergencyFundGoal={emergencyFundGoal} numberPressed={multiplier} />
      <Footer>
        <ContinueButton button={{ children: t('nestra.confirmButton'), state: operationStatus, onPress: () => void confirm() }} />
      </Footer>
    </FundPage>
  );
};
