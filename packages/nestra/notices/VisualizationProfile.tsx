import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { InfoScreen } from './InfoScreen.tsx';

const leave = () => {
  NativeBridgeNavigation.goToAccountsTab().catch(noop); // told on the console already
};

/** What customers under age see in the dashboard's place. */
export const VisualizationProfile = () => {
  const { t } = useTranslation();
  return (
    <InfoScreen
      isBackDisabled
      title={t('nestra.visualizationProfile.title')}
      subtitle={t('nestra.visualizationProfile.subtitle')}
      buttonText={t('nestra.visualizationProfile.button')}
      onPressLinkBlock={leave}
    />
  );
};
