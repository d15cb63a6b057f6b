import { Box, type IconForm, loseSecondTap } from '@component-factory/base';
import { RoundButton } from '@component-factory/components';
import { MicOn, Send } from '@component-factory/icons/aurelle';
import { Mic, SendingEmail } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { ChatInputHandle } from '@vantor/core/widgets/chat';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ChatbotFirebaseActionEventsCreators } from '#analytics/index.ts';
import { BotMessageStatus } from '#enums/BotMessageStatus.ts';
import { KeyboardEnum } from '#enums/KeyboardEnum.ts';
import type { ChatbotRootState } from '#state/ChatbotRootState.ts';
import { AnimatedInput } from './AnimatedInput.tsx';
import { ChatContextBar } from './ChatContextBar.tsx';
import { ChatKeyboardIcon } from './ChatKeyboardIcon.tsx';
import { ComposedElementWithTooltip } from './ComposedElementWithTooltip.tsx';
import { leaveField } from './leaveField';
import { useFieldOpening } from './useFieldOpening.ts';
import { useInputContext } from './useInputContext.ts';
import { useLeaveContext } from './useLeaveContext.ts';

interface ChatTextInputProps {
  disabled: boolean;
  onSend: (text: string) => void;
  onSwitchToVoice: () => void;
}

const { clickType, clickMicrophone, clickSend } = ChatbotFirebaseActionEventsCreators.chat;

const iconOf = (source: IconForm, size: number) => ({ source, svgProps: { fill: 'color_01.50', width: size, height: size } }) as const;
const useLook = createLook({
  tvq: {
    send: { icon: iconOf(Send.Fill, 28) },
    microphone: iconOf(MicOn.Fill, 32),
    microphoneColor: 'color_02.100',
  },
  qx: {
    send: { icon: iconOf(SendingEmail.Outline, 20), appearance: 'primary-200' },
    microphone: iconOf(Mic.Outline, 20),
    microphoneColor: 'color_01.500',
  },
} as const);
const UNAVAILABLE = 'color_01.70';

const selectIsBusy = ({ appState }: ChatbotRootState) => appState.chatbot.botMessageStatus === BotMessageStatus.Loading;

/** The row in which the customer writes. */
export const ChatTextInput = ({ disabled, onSend, onSwitchToVoice }: ChatTextInputProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const { keyboardSettings, exitMessage, isVoiceAvailable } = useInputContext();
  const isBusy = useSelector(selectIsBusy);
  const leaveContext = useLeaveContext();
  const field = useRef<ChatInputHandle>(null);
  const { isShown, open } = useFieldOpening(field, isBusy);
  const [hasText, setHasText] = useState(false);
  const [isFocused, setIsFocused] = useState(false);

  const layout = keyboardSettings?.layout;
  const isWriting = isShown && (hasText || isFocused);
  const isBlocked = isBusy || disabled || (isWriting && !hasText);

  const send = () => {
    const text = field.current?.getValue().trim();
    if (!text) return;
    clickSend();
    onSend(text);
    loseSecondTap(); // the microphone takes the button's place
    field.current?.clear();
    leaveField(field.current);
  };
  const dictate = () => {
    clickMicrophone();
    if (isVoiceAvailable) onSwitchToVoice();
  };
  return (
    <Box styles={{ width: '100%', alignItems: 'center', justifyContent: 'flex-end' }}>
      <ChatContextBar visible={!isShown} exitMessage={exitMessage} onPress={leaveContext} />
      <AnimatedInput
        ref={field}
        visible={isShown}
        keyboardType={layout}
        debounce={100}
        placeholder={t('chatbot.homePage.inputPlaceholder')}
        isFocused={isFocused}
        setIsFocused={setIsFocused}
        onFocus={clickType}
        onChange={(text) => setHasText(text.trim() !== '')}
      />
      <ChatKeyboardIcon visible={!isShown} disabled={!layout || layout === KeyboardEnum.Disable} onPress={open} />
      <Box sx={{ pl: 's6', pr: 's4' }}>
        {isWriting ? (
          <RoundButton
            {...look.send}
            testID="chatbot-send-button"
            accessibility={{ accessibilityLabel: t('chatbot.homePage.input.send') }}
            disabled={isBlocked}
            onPress={send}
          />
        ) : (
          <ComposedElementWithTooltip
            isUnavailable={!isVoiceAvailable}
            icon={look.microphone}
            sx={{ bg: isBlocked || !isVoiceAvailable ? UNAVAILABLE : look.microphoneColor }}
            accessibility={{ accessibilityLabel: t('chatbot.homePage.input.dictate') }}
            disabled={isBlocked}
            onPress={dictate}
          />
        )}
      </Box>
    </Box>
  );
};
