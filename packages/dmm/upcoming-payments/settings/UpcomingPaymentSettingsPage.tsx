import { Box, type TypographyAppearance } from '@component-factory/base';
import { ToggleButton, Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, createLook } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderGoBack } from '#components/header/HeaderBase.tsx';
import { getIsForecastActive } from '#state/base/selectors.ts';
import { ForecastQuestions } from './ForecastQuestions.tsx';
import { useForecastVisibility } from './useForecastVisibility.ts';

const useLook = createLook<Record<'titleAppearance' | 'toggleAppearance', TypographyAppearance>>({
  tvq: { titleAppearance: 'headline-100-02', toggleAppearance: 'body-100-04' },
  qx: { titleAppearance: 'headline-75-02', toggleAppearance: 'body-100-02' },
});

/** Lets the customer do without estimated payments. */
export const UpcomingPaymentSettingsPage = () => {
  const { t } = useTranslation();
  const { titleAppearance, toggleAppearance } = useLook();
  const isForecastActive = useSelector(getIsForecastActive);
  const { toggle, isBusy } = useForecastVisibility();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.widgetUpcomingPaymentsDefinitions(), []));
  const label = t('DMM.generalViewDetail.upcomingPaymentsSettings.toggle');
  return (
    <ContainerWhiteGrow>
      <HeaderGoBack />
      <ScrollView contentContainerStyle={styles.content}>
        <Box styles={{ flexDirection: 'column' }} sx={{ p: 's7', gap: 's7' }}>
          <Typography accessibilityRole="header" appearance={titleAppearance}>
            {t('DMM.generalViewDetail.upcomingPaymentsSettings.title')}
          </Typography>
          <Box styles={{ alignItems: 'center' }} sx={{ gap: 's6' }}>
            <Typography appearance={toggleAppearance} styles={{ flex: 1 }}>
              {label}
            </Typography>
            <ToggleButton on={isForecastActive} disabled={isBusy} accessibility={{ accessibilityLabel: label }} onPress={toggle} />
          </Box>
        </Box>
        <ForecastQuestions />
      </ScrollView>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
