import { useHandler } from '@component-factory/base';
import { Lightning } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { UnsentMark } from './UnsentMark.tsx';

interface ResendButtonProps {
  localId: string;
  /** What the customer's bubble says. */
  label?: string;
  isNewMessage: boolean;
}

const useModalIcon = createLook({ tvq: undefined, qx: Lightning.Outline });

/** Beside a message that didn't go out: it can be sent once more. */
export const ResendButton = ({ localId, label, isNewMessage }: ResendButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isConnected = useIsConnected();
  const icon = useModalIcon();
  const { openModal, closeModal } = useModalContext();

  // The connection may come back while the modal is open.
  const tryAgain = useHandler(() => {
    if (isNewMessage && isConnected && label) CBService.noteInHistory(label);
    dispatch(ChatbotActions.resendMessageRequest({ localId }));
    closeModal();
  });
  const ask = () =>
    openModal({
      icon,
      title: t('chatbot.homePage.messageNotSentTitle'),
      description: t('chatbot.homePage.messageNotSentSubtitle'),
      primaryButton: { label: t('chatbot.homePage.tryAgain'), onPress: tryAgain },
      secondaryButton: { label: t('chatbot.homePage.cancel'), onPress: closeModal },
    });
  return <UnsentMark onPress={ask} />;
};
