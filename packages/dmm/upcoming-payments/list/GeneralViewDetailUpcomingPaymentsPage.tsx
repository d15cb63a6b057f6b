import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { GeneralViewDetailHeader } from '#general-view/GeneralViewDetailHeader.tsx';
import { useGeneralViewDetailsContext } from '#general-view/GeneralViewDetailsContext.tsx';
import { GeneralViewDetailsDisplayGroup } from '#general-view/GeneralViewDetailsDisplayGroup.tsx';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { UpcomingPaymentsListHeader } from './UpcomingPaymentsListHeader.tsx';
import { UpcomingPaymentsSectionList } from './UpcomingPaymentsSectionList.tsx';
import { usePeriodPayments } from './usePeriodPayments.ts';

const GeneralViewDetailUpcomingPayments = () => {
  const { t } = useTranslation();
  const { scrollY, setTitle } = useGeneralViewDetailsContext();
  const { payments, month } = usePeriodPayments();
  const title = t('DMM.generalViewDetail.title.payments');
  useEffect(() => setTitle(title), [title, setTitle]);
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetUpcomingPayments(), []));
  const header = useMemo(() => <UpcomingPaymentsListHeader payments={payments} month={month} />, [payments, month]);
  return (
    <>
      <GeneralViewDetailHeader />
      <View style={styles.list}>
        <UpcomingPaymentsSectionList
          upcomingPaymentCollection={payments}
          headerComponent={header}
          onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
        />
      </View>
    </>
  );
};

/** What is still to be paid, in this cycle and in the time after it. It starts anew when another cycle begins. */
export const GeneralViewDetailUpcomingPaymentsPage = () => (
  <GeneralViewDetailsDisplayGroup key={useSelector(getCurrentCycleId)}>
    <GeneralViewDetailUpcomingPayments />
  </GeneralViewDetailsDisplayGroup>
);

const styles = StyleSheet.create({ list: { flex: 1, width: '100%' } });
