import { Box, type TypographyAppearance } from '@component-factory/base';
import { Chip, ComposedElement, NavigationList, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { sortBy } from 'es-toolkit';
import { useDispatch } from 'react-redux';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { BotButton, ComponentOf } from '#messages/index.ts';
import { useTTSContext } from '#speech/TTSContext.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { useHidesChips } from '#state/useHidesChips.ts';
import type { MessageViewProps } from './views.ts';

interface ChatUnsureProps {
  item: NonNullable<ComponentOf<'Unsure'>['unsure']>;
  messageId: string;
  hideChips?: boolean;
  pressable?: boolean;
}

const useAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-03', qx: 'body-100-02' });
const LIST = {
  flexDirection: 'column',
  borderWidth: 1,
  borderStyle: 'solid',
  borderTopLeftRadius: 2,
  borderTopRightRadius: 20,
  borderBottomLeftRadius: 20,
  borderBottomRightRadius: 20,
} as const;
const ARROW = <ComposedElement mode="inner" size="small" icon={{ source: NavRight.Fill }} fill="black" />;

/** The assistant isn't sure what was meant, and offers what it could be. */
export const ChatUnsure = ({ item, messageId, hideChips = false, pressable = true }: ChatUnsureProps) => {
  const dispatch = useDispatch();
  const appearance = useAppearance();
  const borderColor = useDesignSystemTheme().colorPalette.color_01[70];
  const { stopTTS } = useTTSContext();
  const { sendMessage } = useChatTurns();
  const options = sortBy(item.buttons ?? [], ['index']);
  const last = options.pop();

  const { callback: choose } = useThrottleCallback(({ text: payload }: BotButton) => {
    if (!pressable) return;
    stopTTS();
    sendMessage({ type: ActionTypeEnum.Text, payload });
    if (item.hideOnClick) dispatch(ChatbotActions.hideChips({ messageId }));
  });
  const rows = options.map((option) => ({
    onPress: () => choose(option),
    middleContent: { content: <Typography appearance={appearance}>{option.text}</Typography> },
    endContent: { containerProps: { alignItems: 'flex-start' }, content: ARROW } as const,
  }));
  return (
    <Box styles={{ flexDirection: 'column' }} sx={hideChips ? {} : { mb: 's6' }}>
      <ChatBubble variant="bot" isSequential text={<HtmlToTypography html={item.textHtml} text={item.text} />} />
      {!hideChips && rows.length > 0 && (
        <Box styles={{ ...LIST, borderColor }} sx={{ mb: 's4' }}>
          <NavigationList divider items={rows} />
        </Box>
      )}
      {!hideChips && last && (
        <Box>
          <Chip appearance="primary" label={last.text} disabled={!pressable} onPress={() => choose(last)} />
        </Box>
      )}
    </Box>
  );
};

export const UnsureMessage = ({ message }: MessageViewProps<'Unsure'>) => {
  const hideChips = useHidesChips(message);
  const { unsure } = message.component;
  return unsure && <ChatUnsure item={unsure} messageId={message.messageId} hideChips={hideChips} />;
};
