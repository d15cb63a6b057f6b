import type { IconForm } from '@component-factory/base';
import { Lightning } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { Linking } from 'react-native';
import { useDispatch } from 'react-redux';
import { ButtonsGrid } from '#components/ButtonsGrid.tsx';
import { ChipAnimate } from '#components/ChipAnimate.tsx';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { BotButton } from '#messages/index.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { classifyLink } from './classifyLink.ts';
import { getIconType } from './getIconType.ts';
import { useOpenLink } from './useOpenLink.tsx';

export interface ChipsQuickReplyProps {
  messageId: string;
  buttons: readonly BotButton[];
  /** Milliseconds until the message comes. */
  renderDelay?: number;
  /** The chips move in. */
  animated?: boolean;
  delayBetweenButtons?: number;
  /** The `index` of the button that confirms; any other takes the message away. */
  hideButtonIndex?: number;
  hideButtons?: boolean;
  isHideOnClick?: boolean;
  stopTTS?: () => void;
  pressable?: boolean;
}

const openStore = (address: string) =>
  void Linking.openURL(address).catch((error: unknown) => console.error('Chatbot: the store did not open', error));

const useModalIcon = createLook<IconForm | undefined>({ tvq: undefined, qx: Lightning.Outline });

/** The answers that the assistant offers below its message. */
export const ChipsQuickReply = ({
  messageId,
  buttons,
  renderDelay = 0,
  animated = false,
  delayBetweenButtons = 20,
  hideButtonIndex,
  hideButtons = false,
  isHideOnClick = false,
  stopTTS,
  pressable = true,
}: ChipsQuickReplyProps) => {
  const dispatch = useDispatch();
  const { sendMessage, sendAction } = useChatTurns();
  const { openLink, askToLeave } = useOpenLink();
  const modalIcon = useModalIcon();

  const follow = (address: string, label?: string) => {
    const kind = classifyLink(address);
    if (kind === 'deepLink') return openLink({ address, label });
    askToLeave(() => (kind === 'appStore' ? openStore(address) : openLink({ address })), modalIcon);
    sendAction({ type: 'SaveToHistory', label });
  };
  const { callback: choose } = useThrottleCallback(({ type, payload, text, index }: BotButton) => {
    if (!pressable) return;
    stopTTS?.();
    if (hideButtonIndex !== undefined && index !== hideButtonIndex)
      dispatch(ChatbotActions.toggleHideMessage({ messageId, hideMessage: true }));
    else if (type === 'Link' && payload) follow(payload, text);
    else sendMessage({ type: type === 'Faq' ? ActionTypeEnum.Faq : ActionTypeEnum.Linked, payload, label: text });
    if (isHideOnClick) dispatch(ChatbotActions.hideChips({ messageId }));
  });
  const chips = buttons.map((button, position) => {
    const icon = getIconType(button.payload ?? '');
    return (
      <ChipAnimate
        // oxlint-disable-next-line react/no-array-index-key -- they never change
        key={position}
        appearance="primary"
        label={button.text}
        testID={`chatbot-quick-reply-${position}`}
        disabled={!pressable}
        endContent={icon && { icon }}
        animated={animated}
        renderDelay={renderDelay + delayBetweenButtons * ((button.index ?? position) + 1)}
        onPress={() => choose(button)}
      />
    );
  });
  return <ButtonsGrid buttons={chips} hideButtons={hideButtons} />;
};
