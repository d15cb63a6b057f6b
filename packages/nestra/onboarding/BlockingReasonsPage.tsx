import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { BlockingReason } from '#enums/BlockingReason.ts';
import { InfoScreen } from '#notices/InfoScreen.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';

const leave = () => {
  NativeBridgeNavigation.goToAccountsTab().catch(noop); // told on the console already
};

/** Why a customer can't have vaults. */
export const BlockingReasonsPage = () => {
  const { t } = useTranslation();
  const { blockingReason } = useNestraRoute<typeof NestraPaths.NESTRA_BLOCKING_REASONS>().params;
  const subtitle = blockingReason === BlockingReason.UnderAge ? 'underAgeSubTitle' : 'noAccountsSubTitle';
  return (
    <InfoScreen
      title={t('nestra.onboarding.blockingReasons.title')}
      subtitle={t(`nestra.onboarding.blockingReasons.${subtitle}`)}
      buttonText={t('nestra.onboarding.blockingReasons.button')}
      onPressLinkBlock={leave}
    />
  );
};
