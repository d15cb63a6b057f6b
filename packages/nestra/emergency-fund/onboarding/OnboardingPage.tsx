import { Box, Image, useSafeAreaInsets } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, Header, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import { useDispatch } from 'react-redux';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { EmergencyFundOnboardingTitle } from '#emergency-fund/fundTexts.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { UmbrellaPicture } from './UmbrellaPicture.tsx';

const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

const BackgroundTvq = () => {
  const { color_01: grey, color_02: brand } = useDesignSystemTheme().colorPalette;
  return <LinearGradient {...DIAGONAL} colors={[String(grey[50]), String(brand[70])]} style={StyleSheet.absoluteFill} />;
};
const BackgroundQx = () => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: useDesignSystemTheme().colorPalette.color_02[60] }]} />
);
const Background = withMultiApp<object>({ tvq: BackgroundTvq, qx: BackgroundQx });

/** Tells why to have an emergency fund. Meanwhile the service reckons what the customer spends. */
export const OnboardingPage = () => {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const { navigate } = useNestraNavigation();
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.emergencyFundStart(), []));
  useEffect(() => {
    dispatch(NestraActions.getAverageMonthlyExpensesOperationRequest({ accountId }));
  }, [dispatch, accountId]);

  const start = () => {
    NestraFirebaseActionEventsCreators.emergencyFundStart.start();
    navigate(NestraPaths.NESTRA_EMERGENCY_FUND_SPENDING_DEFINITION);
  };
  return (
    <ContainerWhiteGrow disableSafeAreaTop disableSafeAreaBottom>
      <Background />
      <View style={{ flex: 1, paddingTop: top, paddingBottom: bottom }}>
        <Header headerTitle={t('nestra.emergencyFund.header')} />
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's4' }}>
            <Typography appearance="microcopy-100-04" textCase="upper">
              {t('nestra.emergencyFund.onboarding.subtitle')}
            </Typography>
            <EmergencyFundOnboardingTitle text={t('nestra.emergencyFund.onboarding.text')} />
          </Box>
          <View aria-hidden style={styles.picture}>
            <Image source={UmbrellaPicture} svgProps={{ width: '100%', height: '100%' }} />
          </View>
          <ContinueButton button={{ children: t('nestra.emergencyFund.onboarding.button'), onPress: start }} />
        </ScrollView>
      </View>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ picture: { flexGrow: 1, flexBasis: 180, marginHorizontal: 32, marginTop: 24 } });
