import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import { ChipsQuickReply } from '#links/ChipsQuickReply.tsx';
import type { MessageComponent } from '#messages/index.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { useHidesChips } from '#state/useHidesChips.ts';
import { ResendButton } from './ResendButton.tsx';
import { UnsentMark } from './UnsentMark.tsx';
import type { MessageViewProps } from './views.ts';

type TextType = 'Text' | 'UserInput' | 'QuickReply' | 'ConfirmationMessage';

const textOf = (component: Extract<MessageComponent, { uiComponentType: TextType }>) => {
  switch (component.uiComponentType) {
    case 'QuickReply':
      return { ...component.quickReply, isHideOnClick: component.quickReply?.hideOnClick };
    case 'ConfirmationMessage':
      return { ...component.confirmationMessage, hideButtonIndex: component.confirmationMessage?.confirmButton, isHideOnClick: true };
    default:
      return component.text ?? {};
  }
};

/** What was said, with the answers that the assistant offers. */
export const TextMessage = ({ message, delay, isSequential }: MessageViewProps<TextType>) => {
  const { stopTTS, stopTTSByMessageId } = useTTSContext();
  const { messageId, localId, isUserMessage, errorSending, pendingAction } = message;
  const hideButtons = useHidesChips(message);
  const { text, textHtml, buttons = [], ...behaviour } = textOf(message.component);
  const chips = buttons.length > 0 && (
    <ChipsQuickReply
      messageId={messageId}
      buttons={buttons}
      animated={delay > 0}
      renderDelay={delay}
      hideButtons={hideButtons}
      stopTTS={stopTTS}
      {...behaviour}
    />
  );
  const bubble = { isSequential, quickReplies: chips || null };
  if (isUserMessage) {
    const mark = pendingAction && localId ? <ResendButton localId={localId} /> : <UnsentMark />;
    return <ChatBubble {...bubble} variant="client" text={text} actionButtons={errorSending ? mark : null} />;
  }
  return (
    <ChatBubble
      {...bubble}
      variant="bot"
      text={<HtmlToTypography html={textHtml} text={text} />}
      renderDelay={delay}
      onPress={() => stopTTSByMessageId(messageId)}
    />
  );
};
