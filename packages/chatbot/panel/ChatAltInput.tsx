import type { ReactNode } from 'react';
import type { ConversationMessage } from '#messages/index.ts';

export const ChatAltInput: (props: { message: ConversationMessage }) => ReactNode = () => null;
