import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { FadeGradientContainer } from '#components/fade-gradient/FadeGradientContainer.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { OperationDynamicProperties } from '#operation-properties/index.ts';
import { getIsForecastBeingExcluded } from '#state/payments/selectors.ts';
import { ExcludeForecastModal } from '../exclusion/ExcludeForecastModal.tsx';
import type { PaymentProps } from '../rows/PaymentProps.ts';
import { UpcomingPaymentImage } from './UpcomingPaymentImage.tsx';
import { UpcomingPaymentInfoBlock } from './UpcomingPaymentInfoBlock.tsx';

const Exclusion = ({ item }: PaymentProps) => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const isExcluding = useSelector(getIsForecastBeingExcluded);
  const [step, setStep] = useState<'asking' | 'confirmed'>();
  const ask = () => {
    DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsForecastDetail.removePayment();
    setStep('asking');
  };
  return (
    <>
      <FadeGradientContainer style={{ position: 'absolute', bottom: 0, width: '100%' }}>
        <ButtonApp appearance="primary" fixedWidth disabled={isExcluding || step === 'confirmed'} onPress={ask}>
          {t('DMM.dashboard.detailsView.upcomingPayments.forecast.remove')}
        </ButtonApp>
      </FadeGradientContainer>
      <ExcludeForecastModal
        payment={item}
        visible={step === 'asking'}
        close={(isConfirmed) => setStep(isConfirmed ? 'confirmed' : undefined)}
        onExclude={goBack}
      />
    </>
  );
};

/** One payment to come, and how to manage or exclude it. */
export const UpcomingPaymentDetailPage = () => {
  const { t } = useTranslation();
  const { upcomingPaymentDetail: item } = useRouteDMM<typeof DMMPaths.DMM_UPCOMING_PAYMENT_DETAIL>().params;
  const { isForecast, properties, technicalDetail } = item;
  useFocusEffect(
    useCallback(() => {
      if (isForecast) DmmFirebaseScreenEventsCreators.widgetUpcomingPaymentsForecastDetail();
      else DmmFirebaseScreenEventsCreators.widgetUpcomingPaymentsDetail();
    }, [isForecast]),
  );
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft title={isForecast ? t('DMM.dashboard.detailsView.upcomingPayments.forecast.title') : undefined} />
      <Box styles={{ flex: 1, width: '100%', flexDirection: 'column' }}>
        <ScrollView contentContainerStyle={styles.content}>
          <UpcomingPaymentImage item={item} />
          <UpcomingPaymentInfoBlock item={item} />
          <OperationDynamicProperties
            hideTags
            operationProperties={properties}
            technicalDetail={isForecast ? undefined : technicalDetail} // the button below would cover it
          />
        </ScrollView>
        {isForecast && <Exclusion item={item} />}
      </Box>
    </ContainerWhiteGrow>
  );
};

/** Nothing ends below the button. */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 100 } });
