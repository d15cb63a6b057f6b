import type { ComponentType } from 'react';
import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ComponentOf, ConversationMessage } from '#messages/index.ts';

export interface MessageViewProps<Type extends UIComponentTypeEnum = UIComponentTypeEnum> {
  message: ConversationMessage & { component: ComponentOf<Type> };
  /** Milliseconds until it comes: the messages of an answer come one after the other. */
  delay: number;
  /** It goes on where the one before ended. */
  isSequential: boolean;
}

type MessageViews = { readonly [Type in UIComponentTypeEnum]?: ComponentType<MessageViewProps<Type>> };

/** How each type of message is drawn in the conversation; the others draw nothing there. */
export const messageViews: MessageViews = {};
