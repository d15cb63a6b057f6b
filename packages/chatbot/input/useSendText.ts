import { AvailableLanguages } from '@component-factory/base/texts';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import { KeyboardEnum } from '#enums/KeyboardEnum.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { selectContextKeyboardSettings } from '#state/selectors.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { formatNumberInput } from './formatNumberInput.ts';

/** Sends what the customer wrote or said. */
export const useSendText = () => {
  const language = useTranslation().i18n.language === AvailableLanguages.EN ? AvailableLanguages.EN : AvailableLanguages.PT;
  const { stopTTS } = useTTSContext();
  const { sendMessage } = useChatTurns();
  const isNumber = useSelector(selectContextKeyboardSettings)?.layout === KeyboardEnum.Number;

  return (text: string) => {
    stopTTS();
    sendMessage({ type: ActionTypeEnum.Text, payload: isNumber ? formatNumberInput(text, language) : text });
  };
};
