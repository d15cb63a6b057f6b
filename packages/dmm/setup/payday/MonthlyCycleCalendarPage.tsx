import { Calendar } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, useIsConnected } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getSetup } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { DmmOfflineModal } from '../leaving/DmmOfflineModal.tsx';
import { SetupStepHeader } from '../leaving/SetupStepHeader.tsx';
import { MonthlyCycleDisclaimer } from './MonthlyCycleDisclaimer.tsx';
import { MonthlyCycleTitleInfo } from './MonthlyCycleTitleInfo.tsx';

const events = DmmFirebaseActionEventsCreators.setupSelectDate;

/** Keeps the day for the next step, which needs the network. */
const MonthlyCycleConfirmButton = ({ paymentDay }: { paymentDay?: number }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const isConnected = useIsConnected() === true;
  const [isHeldUp, setIsHeldUp] = useState(false);
  const confirm = () => {
    setIsHeldUp(!isConnected);
    if (!isConnected || !paymentDay) return;
    events.select();
    dispatch(DMMActions.base.updatePaymentDay(paymentDay));
    navigate(DMMPaths.DMM_SETUP_TRANSITION);
  };
  return (
    <>
      <ButtonApp fixedWidth disabled={!paymentDay} onPress={confirm}>
        {t('DMM.setupMonthlyCycle.buttonText')}
      </ButtonApp>
      <DmmOfflineModal visible={isHeldUp && !isConnected} />
    </>
  );
};

/** The setup's step in which the customer chooses the day on which every cycle starts. */
export const MonthlyCycleCalendarPage = () => {
  const { t } = useTranslation();
  const store = useStore<DmmRootState>();
  const [proposedDay] = useState(() => getSetup(store.getState()).paymentDay);
  const [chosenDay, choose] = useState<number>();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.setupSelectDate(), []));
  return (
    <ContainerWhiteGrow>
      <SetupStepHeader title={t('DMM.settingsMonthlyCycle.header')} events={events} />
      <ScrollView contentContainerStyle={styles.content}>
        <MonthlyCycleTitleInfo />
        <View style={styles.days}>
          <Calendar.Slots to={31} selection={chosenDay ?? proposedDay} onSelectionChange={choose} />
        </View>
        {proposedDay && !chosenDay ? <MonthlyCycleDisclaimer paymentDay={proposedDay} /> : null}
        <View style={styles.button}>
          <MonthlyCycleConfirmButton paymentDay={chosenDay ?? proposedDay} />
        </View>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  days: { alignItems: 'center' },
  button: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 24 },
});
