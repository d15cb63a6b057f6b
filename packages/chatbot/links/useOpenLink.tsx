import type { IconForm } from '@component-factory/base';
import { WebViewModal } from '@vantor/core/screen-kit/browser';
import { useMultiLayerModalContext } from '@vantor/core/screen-kit/layers';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { usePdfViewer } from '#documents/index.ts';
import { useNativeRedirect } from '#redirects/useNativeRedirect.ts';
import { classifyLink } from './classifyLink.ts';

interface ChatLink {
  address: string;
  /** What the customer's bubble says when the host opens the link. */
  label?: string;
}

/** Opens what the assistant links to. */
export const useOpenLink = () => {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalContext();
  const { openSecondLayer } = useMultiLayerModalContext();
  const { openPdf } = usePdfViewer();
  const { handleNativeRedirect } = useNativeRedirect();

  const openLink = ({ address, label }: ChatLink): void => {
    switch (classifyLink(address)) {
      case 'deepLink':
        handleNativeRedirect({ type: 'internalUrl', label, payload: address });
        break;
      case 'document':
        openPdf(address);
        break;
      default:
        openSecondLayer(<WebViewModal url={address} />);
    }
  };

  /** Asks whether to go on to what isn't the bank's. Nothing loads before the customer says so. */
  const askToLeave = (onContinue: () => void, icon?: IconForm): void =>
    openModal({
      icon,
      title: t('chatbot.inAppBrowser.disclaimer.title'),
      description: t('chatbot.inAppBrowser.disclaimer.description'),
      primaryButton: {
        label: t('chatbot.inAppBrowser.disclaimer.affirmativeButton'),
        onPress: () => {
          closeModal();
          onContinue();
        },
      },
      secondaryButton: { label: t('chatbot.inAppBrowser.disclaimer.negativeButton'), onPress: () => closeModal() },
    });

  return { openLink, askToLeave };
};
