import { type IconForm, Platform } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Call } from '@component-factory/icons/aurelle';
import { NativeBridgeBottomBar, NativeBridgeNavigation } from '@vantor/core/bridges';
import { useLifecycleListener, withMultiApp } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';

const FaqButtonHelpCore = ({ icon }: { icon?: IconForm }) => {
  const { t } = useTranslation();
  const call = () => {
    DmmFirebaseActionEventsCreators.faqs.call();
    NativeBridgeNavigation.goToContactsPage().catch(noop);
  };
  return (
    <Button appearance="outline" size="large" leftIcon={{ source: icon }} onPress={call}>
      {t('DMM.faqs.buttonHelp')}
    </Button>
  );
};

const FaqButtonHelpTvq = () => {
  // An iPhone's host brings its bottom bar back with the module.
  useLifecycleListener({ id: 'Faq', RNWillAppear: Platform.is('ios') ? NativeBridgeBottomBar.hideNativeBottomBar : undefined });
  return <FaqButtonHelpCore icon={Call.Outline} />;
};

/** Leads to the bank's contacts. */
export const FaqButtonHelp = withMultiApp({ tvq: FaqButtonHelpTvq, qx: () => <FaqButtonHelpCore /> });
