import { useTranslation } from 'react-i18next';
import { NativeBridgeNavigation } from '#bridges/NativeBridgeNavigation.ts';
import { NativeAppFlow } from '#config/NativeAppFlow.ts';
import { CustomModal } from '#screen-kit/modal/index.ts';

type OfflineModalProps = {
  visible: boolean;
  /** The finance manager has texts and a way out of its own. */
  flow?: string;
};

const goToAccounts = () => {
  NativeBridgeNavigation.goToAccountsTab().catch(() => undefined); // told on the console already
};

/** Tells that the service can't be reached. It stays until its button has left the module. */
export const OfflineModal = ({ visible, flow }: OfflineModalProps) => {
  const { t } = useTranslation();
  const texts =
    flow === NativeAppFlow.DMM
      ? {
          title: t('DMM.offlineModal.title'),
          description: t('DMM.offlineModal.description'),
          primaryButton: { label: t('DMM.offlineModal.buttonText'), onPress: goToAccounts },
        }
      : {
          title: t('chatbot.flow.offlineModalTitle'),
          description: t('chatbot.flow.offlineModalSubtitle'),
          primaryButton: { label: t('chatbot.flow.offlineModalOkButton'), onPress: () => NativeBridgeNavigation.dismiss() },
        };
  return <CustomModal visible={visible} {...texts} />;
};
