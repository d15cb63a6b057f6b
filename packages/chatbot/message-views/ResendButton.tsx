import { Lightning } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { UnsentMark } from './UnsentMark.tsx';

const useModalIcon = createLook({ tvq: undefined, qx: Lightning.Outline });

/** Beside a message that didn't go out: it can be sent once more. */
export const ResendButton = ({ localId }: { localId: string }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const icon = useModalIcon();
  const { openModal, closeModal } = useModalContext();

  const tryAgain = () => {
    dispatch(ChatbotActions.resendMessageRequest({ localId }));
    closeModal();
  };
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
