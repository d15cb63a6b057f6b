import { useHandler } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { Exclamation } from '@component-factory/icons/aurelle';
import { ExclamationPoint, Lightning } from '@component-factory/icons/solenne';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import { useModalContext } from '@vantor/core/screen-kit/modal';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';

interface ResendButtonProps {
  localId: string;
  /** What the customer's bubble says. */
  label?: string;
  isNewMessage: boolean;
}

const useLook = createLook({
  tvq: { glyph: Exclamation.Fill, modalIcon: undefined },
  qx: { glyph: ExclamationPoint.Fill, modalIcon: Lightning.Outline },
});

/** Beside a message that didn't go out: it can be sent once more. */
export const ResendButton = ({ localId, label, isNewMessage }: ResendButtonProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isConnected = useIsConnected();
  const { color_04: warning } = useDesignSystemTheme().colorPalette;
  const { glyph, modalIcon: icon } = useLook();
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
  return (
    <ComposedElement
      size="small"
      containerShape="round"
      icon={{ source: glyph }}
      fill="color_01.50"
      sx={{ ml: 's4', mt: 's4' }}
      container={{ styles: { backgroundColor: warning[100] } }}
      accessibility={{ accessibilityLabel: t('chatbot.homePage.messageNotSentTitle') }}
      onPress={ask}
    />
  );
};
