import { ChatBubble } from '#bubbles/ChatBubble.tsx';

const TEXT = 'Ups... a ligação não está a chegar aqui. Sabe que vivo numa nuvem, certo 😅? Verifique a sua ligação.';

/** Instead of a conversation that can't begin. */
export const ChatOfflineBubble = () => <ChatBubble variant="bot" text={TEXT} containerStyle={{ alignItems: 'flex-start' }} />;
