import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, Header, KeyboardAwareScrollContainer, useToast } from '@vantor/core/screen-kit';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AccountsSlider } from '#accounts/AccountsSlider.tsx';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useShortAmount } from '#components/useAmountText.ts';
import { Footer, IncreaseFundSubtitle, IncreaseFundTitle, Question } from '#emergency-fund/fundTexts.tsx';
import { useUpcomingDay } from '#fields/index.ts';
import { Locked } from '#money/Locked.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { IncreaseFundCalendarComponent } from './IncreaseFundCalendarComponent.tsx';
import { IncreaseFundFrequencySelector } from './IncreaseFundFrequencySelector.tsx';
import { IncreaseFundInput } from './IncreaseFundInput.tsx';
import { type FirstDeposit, useFirstDeposit } from './useFirstDeposit.ts';

/** Proposes a first deposit into the fund that was just set up. */
export const IncreaseFundPage = () => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const { show } = useToast();
  const { goToDashboard, resetToVault } = useNestraNavigation();
  const { emergencyFundGoal: goal } = useNestraRoute<typeof NestraPaths.NESTRA_EMERGENCY_FUND_INCREASE_FUND>().params;
  const privacy = useSelector(({ appState }: NestraRootState) => appState.user.privacyMode);
  const [deposit, setDeposit] = useState<FirstDeposit>({ amount: 0 });
  const date = useUpcomingDay(deposit.date);
  const { account, isOpening, operationStatus, goOn } = useFirstDeposit({ ...deposit, date });
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.firstReinforcement(), []));
  const tellCreation = useEffectEvent(() => show({ title: t('nestra.emergencyFund.toast'), feedbackStatus: 'success', progressBar: true }));
  useEffect(() => tellCreation(), []);

  const { amount, frequency } = deposit;
  const isPlan = frequency !== undefined && frequency !== 'UNIQUE';
  const isLocked = operationStatus !== undefined && !isOpening;
  const decline = () => {
    NestraFirebaseActionEventsCreators.firstReinforcement.refuseReinforcement();
    resetToVault();
  };
  return (
    <ContainerWhiteGrow>
      <Header noBack headerTitle={t('nestra.emergencyFund.header')} onPressClose={() => goToDashboard()} />
      <KeyboardAwareScrollContainer>
        <Question>
          <IncreaseFundTitle text={t('nestra.emergencyFund.increaseFund.title')} />
          <IncreaseFundSubtitle text={t('nestra.emergencyFund.increaseFund.subtitle', { emergencyFundGoal: write(goal) })} />
        </Question>
        <Locked isLocked={isLocked}>
          <AccountsSlider moneySlots={account ? [account] : []} privacy={privacy} title={t('nestra.emergencyFund.increaseFund.from')} />
          <IncreaseFundInput editable={!isLocked} onChange={(typed) => setDeposit({ ...deposit, amount: typed })} />
          <IncreaseFundFrequencySelector selected={frequency} onChange={(chosen) => setDeposit({ ...deposit, frequency: chosen })} />
          {isPlan && <IncreaseFundCalendarComponent date={date} onChangeDate={(chosen) => setDeposit({ ...deposit, date: chosen })} />}
        </Locked>
        <Footer>
          <ContinueButton
            button={{
              testID: 'nestra-emergency-fund-deposit-continue',
              state: operationStatus,
              disabled: amount <= 0 || !frequency || (isPlan && !date),
              onPress: goOn,
            }}
            link={{ children: t('nestra.emergencyFund.increaseFund.link'), variant: 'light', appearance: 'outline', onPress: decline }}
          />
        </Footer>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
