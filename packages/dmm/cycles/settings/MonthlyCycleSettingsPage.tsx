import { UNREACHABLE } from '@component-factory/base';
import { Calendar } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { RecalculateOverlay } from '#components/recalculation/RecalculateOverlay.tsx';
import { isOpen, isRunning } from '#components/recalculation/RequestStateSideEffects.ts';
import { useLeaveGuard } from '#components/recalculation/useLeaveGuard.ts';
import { useRecalculation } from '#components/recalculation/useRecalculation.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getPaymentDayCyclesForecast } from '#state/payments/selectors.ts';
import { selectCurrentPayday } from '../selectCurrentPayday.ts';
import { MonthlyCycleSettingsFooter } from './MonthlyCycleSettingsFooter.tsx';
import { MonthlyCycleTitleInfoSettings } from './MonthlyCycleTitleInfoSettings.tsx';

const events = DmmFirebaseActionEventsCreators.settingsSelectDay;
const { fetchPaymentDayCyclesForecastRequest } = DMMActions.payments;

const selectHasForecast = (state: DmmRootState) => getPaymentDayCyclesForecast(state).normalizedPaymentDayCyclesForecast.ids.length > 0;

/** Asks for what each payday would change, when the dashboard hasn't done so. */
const useMissingForecast = () => {
  const dispatch = useDispatch();
  const hasForecast = useSelector(selectHasForecast);
  useFocusEffect(
    useCallback(() => {
      if (!hasForecast) dispatch(fetchPaymentDayCyclesForecastRequest());
    }, [dispatch, hasForecast]),
  );
};

/** The choice of another payday, and its way to the server. */
const usePayday = () => {
  const { t } = useTranslation();
  const payday = useSelector(selectCurrentPayday) ?? 1;
  const [chosenDay, choose] = useState<number>();
  const { status, recalculate } = useRecalculation({
    success: t('DMM.dashboardChangedConfigToast.payDayChangedSuccess'),
    failure: t('DMM.errorModal.settingsMonthlyCycle.title'),
    closeFailure: t('DMM.errorModal.settingsMonthlyCycle.button'),
  });
  const day = chosenDay ?? payday;
  const define = (isToAlterPreviousCycles: boolean) =>
    void recalculate({
      send: () => DMMService.setPayday({ payday: day, isToAlterPreviousCycles }),
      isMade: (state) => selectCurrentPayday(state) === day,
    });
  return { payday, day, choose, define, status };
};

/** Moves the day on which every cycle starts. */
export const MonthlyCycleSettingsPage = () => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const { payday, day, choose, define, status } = usePayday();
  useMissingForecast();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.settingsSelectDay(), []));
  useLeaveGuard({
    isOn: day !== payday && isOpen(status),
    title: t('DMM.settingsMonthlyCycle.exitModal.title'),
    onStay: events.modalGoBack,
    onLeave: events.modalContinue,
  });
  const leave = () => {
    events.back();
    goBack();
  };
  return (
    <ContainerWhiteGrow>
      <RecalculateOverlay status={status} />
      <View style={styles.header}>
        <HeaderBase title={t('DMM.settingsMonthlyCycle.header')} iconLeft onPressLeft={leave} />
      </View>
      <View {...(isRunning(status) && UNREACHABLE)} style={styles.choice}>
        <ScrollView contentContainerStyle={styles.content}>
          <MonthlyCycleTitleInfoSettings />
          <View style={styles.days}>
            <Calendar.Slots to={31} selection={day} prevSelection={payday} onSelectionChange={choose} />
          </View>
        </ScrollView>
      </View>
      <MonthlyCycleSettingsFooter isDisable={day === payday || isRunning(status)} paymentDay={day} onDefine={define} />
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({
  header: { zIndex: 2 }, // above the overlay: there is always a way back
  choice: { flex: 1 },
  content: { flexGrow: 1 },
  days: { alignItems: 'center' },
});
