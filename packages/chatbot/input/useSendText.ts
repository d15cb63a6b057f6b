import { AvailableLanguages } from '@component-factory/base/texts';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { KeyboardEnum } from '#enums/KeyboardEnum.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { selectAltMessage, selectContextKeyboardSettings } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { formatNumberInput } from './formatNumberInput.ts';

/** Sends what the customer wrote or said; the panel above has had its answer then. */
export const useSendText = () => {
  const dispatch = useDispatch();
  const language = useTranslation().i18n.language === AvailableLanguages.EN ? AvailableLanguages.EN : AvailableLanguages.PT;
  const { stopTTS } = useTTSContext();
  const { sendMessage } = useChatTurns();
  const panelMessage = useSelector(selectAltMessage);
  const isNumber = useSelector(selectContextKeyboardSettings)?.layout === KeyboardEnum.Number;

  return (text: string) => {
    stopTTS();
    if (panelMessage) {
      const { component, messageId } = panelMessage;
      const isTransfer = 'moneyToTransfer' in component && component.moneyToTransfer;
      dispatch(isTransfer ? ChatbotActions.toggleHideMessage({ messageId, hideMessage: true }) : ChatbotActions.hideChips({ messageId }));
    }
    sendMessage({ type: ActionTypeEnum.Text, payload: isNumber ? formatNumberInput(text, language) : text });
  };
};
