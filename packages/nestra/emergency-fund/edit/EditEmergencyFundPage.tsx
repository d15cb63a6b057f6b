import { Typography } from '@component-factory/components';
import { ContainerWhiteGrow, ContinueButton, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { EMERGENCY_FUND_MULTIPLIERS } from '#constants/formLimits.ts';
import { Footer, Question } from '#emergency-fund/fundTexts.tsx';
import { MonthlyExpensesDescription } from './MonthlyExpensesDescription.tsx';
import { FinalValue } from '#emergency-fund/multiplier/FinalValue.tsx';
import { Multipliers } from '#emergency-fund/multiplier/Multipliers.tsx';
import { useConfigureFund } from '#emergency-fund/useConfigureFund.ts';
import { Locked } from '#money/Locked.tsx';
import { useQuitModal } from '#navigation/useQuitModal.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { withRenewedVault } from '#vault-changes/withRenewedVault.tsx';

/** The position of a multiplier among those to choose from. */
const positionOf = (wanted?: number) =>
  Math.max(
    0,
    EMERGENCY_FUND_MULTIPLIERS.findIndex((multiplier) => multiplier === wanted),
  );

/** Changes what the emergency fund is to hold. A proposed multiplier is chosen already, and saved only when the customer confirms it. */
export const EditEmergencyFundPage = withRenewedVault(() => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { resetToVault } = useNestraNavigation();
  const { params = {} } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_EDIT>();
  const { monthlyExpenses: ownExpenses = 0, goalInformation } = useSelector(selectSelectedVault) ?? {};
  const [proposed] = useState(params.spendingsMultiplier); // the page that changes the expenses hands back those alone
  const ownIndex = positionOf(proposed ?? goalInformation?.emergencyMultiplier);
  // What the customer leaves alone stays as the fund has it, which another device may change.
  const [index = ownIndex, setIndex] = useState<number>();
  const { monthlyExpenses = ownExpenses } = params;
  const { configure, operationStatus } = useConfigureFund();
  useEffect(() => {
    dispatch(NestraActions.getAverageMonthlyExpensesOperationRequest({ accountId }));
  }, [dispatch, accountId]);

  const leave = () => resetToVault();
  const askToQuit = useQuitModal({
    title: t('nestra.emergencyFund.edit.confirmationModal.title'),
    description: t('nestra.emergencyFund.edit.confirmationModal.description'),
    quit: t('nestra.quit'),
    back: t('nestra.back'),
    leave,
  });
  const isEdited = index !== ownIndex || monthlyExpenses !== ownExpenses;
  const multiplier = EMERGENCY_FUND_MULTIPLIERS[index]!;
  const close = () => {
    if (operationStatus === undefined) (isEdited ? askToQuit : leave)();
  };
  return (
    <ContainerWhiteGrow>
      <Header noBack onPressClose={close} />
      <KeyboardAwareScrollContainer>
        <Locked isLocked={operationStatus !== undefined}>
          <Question>
            <Typography accessibilityRole="header" appearance="headline-75-02">
              {t('nestra.emergencyFund.header')}
            </Typography>
            <MonthlyExpensesDescription monthlyExpenses={monthlyExpenses} />
          </Question>
          <Multipliers initialIndex={index} monthlyExpenses={monthlyExpenses} onChangeMultiplier={setIndex} />
        </Locked>
        <FinalValue emergencyFundGoal={multiplier * monthlyExpenses} numberPressed={multiplier} />
        <Footer>
          <ContinueButton
            button={{
              children: t('nestra.confirmButton'),
              state: operationStatus,
              disabled: monthlyExpenses <= 0,
              onPress: () => {
                setIndex(index); // what is confirmed stays, also if it was proposed
                void configure({ monthlyExpenses, multiplier, leave, lookUp: leave });
              },
            }}
          />
        </Footer>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
});
