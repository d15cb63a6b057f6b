import { ChatHeader } from '#header/ChatHeader.tsx';
import { ChatInput } from '#input/ChatInput.tsx';
import { ChatbotContainer } from './ChatbotContainer.tsx';
import { ChatDialog } from './ChatDialog.tsx';

/** Where the customer talks to the assistant. */
export const ChatbotPage = () => (
  <ChatbotContainer>
    <ChatHeader />
    <ChatDialog />
    <ChatInput />
  </ChatbotContainer>
);
