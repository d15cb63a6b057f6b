import { ComposedElement } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { selectHasFeature } from '#state/base/selectors.ts';
import { useGeneralViewDetailsContext } from './GeneralViewDetailsContext.tsx';

/** How far the page is scrolled when its name begins to show in the header, and when it does so fully. */
const FADE_IN = [20, 30];

const selectHasForecasts = selectHasFeature(ExcludedOperationsEnum.FORECAST);

const SettingsButton = () => {
  const { t } = useTranslation();
  const { [IconsKeys.ConfigO]: source } = useGetMappingIcons();
  const { navigate } = useDmmNavigation();
  const open = () => {
    DmmFirebaseActionEventsCreators.widgetUpcomingPayments.definition();
    navigate(DMMPaths.DMM_SETTINGS_UPCOMING_PAYMENT);
  };
  const accessibilityLabel = t('DMM.generalViewDetail.upcomingPaymentsSettings.title');
  return (
    <ComposedElement
      size="small"
      mode="inner"
      icon={{ source }}
      fill="color_01.400"
      accessibility={{ accessibilityLabel }}
      onPress={open}
    />
  );
};

/** The way back, and to the settings of forecasts; the page's name joins them once the page's own title scrolls away. */
export const GeneralViewDetailHeader = () => {
  const { title, scrollY, isOpenHeaderSettings } = useGeneralViewDetailsContext();
  const hasForecasts = useSelector(selectHasForecasts);
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), FADE_IN, [0, 1], Extrapolation.CLAMP) }));
  return (
    <>
      <Animated.View style={[styles.title, fade]}>
        <HeaderBase title={title} />
      </Animated.View>
      <HeaderBase iconLeft contentRight={isOpenHeaderSettings && hasForecasts && <SettingsButton />} />
    </>
  );
};

const styles = StyleSheet.create({ title: { position: 'absolute', width: '100%', alignItems: 'center' } });
