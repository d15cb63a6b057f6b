import type { ReactNode } from 'react';
import type { BotButton } from '#messages/index.ts';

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

export const ChipsQuickReply = (_props: ChipsQuickReplyProps): ReactNode => null;
