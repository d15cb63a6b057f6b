import { Box, type BoxProps } from '@component-factory/base';
import { Lottie } from '@component-factory/components';
import { Animations } from '@component-factory/theme-solenne/assets';
import { ChatBalloon } from '@vantor/core/widgets/chat';
import type { ComponentProps, ReactElement } from 'react';
import { type EntranceProps, MessageAnimate } from './MessageAnimate.tsx';

type BalloonProps = Omit<ComponentProps<typeof ChatBalloon>, 'appearance' | 'variant' | 'containerStyle' | 'typingAnimation'>;

interface ChatBubbleProps extends BalloonProps, EntranceProps {
  /** Whose message it is. */
  variant: 'client' | 'bot';
  /** It goes on where the one before ended. */
  isSequential?: boolean;
  /** Beside the balloon. */
  actionButtons?: ReactElement | null;
  /** Below the bubble; they may reach the screen's edges. */
  quickReplies?: ReactElement | null;
  containerStyle?: BoxProps['styles'];
  onPress?: () => void;
}

const COLUMN = { flexDirection: 'column', width: '78%' } as const;
/** Both brands have the same. */
const TYPING = <Lottie animationData={Animations.LoadingChatbot} width={36} height={22} />;

/** What one side says in the conversation. */
export const ChatBubble = ({
  variant,
  isSequential = false,
  actionButtons,
  quickReplies,
  containerStyle,
  onPress,
  animated,
  renderDelay,
  typing = false,
  children,
  ...balloon
}: ChatBubbleProps) => {
  const isClient = variant === 'client';
  const side = isClient ? 'flex-end' : 'flex-start';
  const shape = isSequential ? 'sequential' : 'single';
  return (
    <Box sx={{ mb: isSequential ? 's2' : 's6' }} styles={{ flexDirection: 'column', width: '100%', ...containerStyle }}>
      <Box styles={{ width: '100%', justifyContent: side, alignItems: 'center' }}>
        <Box styles={{ ...COLUMN, alignItems: side }} onPress={onPress}>
          <MessageAnimate animated={animated} renderDelay={renderDelay}>
            <ChatBalloon {...balloon} variant={variant} appearance={isClient ? `${shape}Right` : `${shape}Left`}>
              {typing ? TYPING : children}
            </ChatBalloon>
          </MessageAnimate>
        </Box>
        {actionButtons}
      </Box>
      {quickReplies && <Box sx={{ ml: 'sN6', mr: 'sN6' }}>{quickReplies}</Box>}
    </Box>
  );
};
