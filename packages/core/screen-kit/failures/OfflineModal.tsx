import { useTranslation } from 'react-i18next';
import { NativeBridgeNavigation } from '#bridges/NativeBridgeNavigation.ts';
import { CustomModal } from '#screen-kit/modal/index.ts';

/** Tells that the service can't be reached. It stays until its button has closed the module. */
export const OfflineModal = ({ visible }: { visible: boolean }) => {
  const { t } = useTranslation();
  return (
    <CustomModal
      visible={visible}
      title={t('chatbot.flow.offlineModalTitle')}
      description={t('chatbot.flow.offlineModalSubtitle')}
      primaryButton={{ label: t('chatbot.flow.offlineModalOkButton'), onPress: () => NativeBridgeNavigation.dismiss() }}
    />
  );
};
