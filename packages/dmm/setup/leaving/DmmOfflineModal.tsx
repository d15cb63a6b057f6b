import { CustomModal } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { goToAccounts } from './goToAccounts.ts';

/** Tells that the finance manager can't be reached. It stays until its button has led to the host's accounts. */
export const DmmOfflineModal = ({ visible }: { visible: boolean }) => {
  const { t } = useTranslation();
  return (
    <CustomModal
      visible={visible}
      title={t('DMM.offlineModal.title')}
      description={t('DMM.offlineModal.description')}
      primaryButton={{ label: t('DMM.offlineModal.buttonText'), onPress: goToAccounts }}
    />
  );
};
