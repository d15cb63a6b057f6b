import type { ActionRequest, ConversationResponse, MessageRequest } from '#messages/index.ts';

/** For development without the services: the assistant repeats what it was told. */
export const answerWithoutService = ({ action }: MessageRequest | ActionRequest): ConversationResponse => {
  const text = action.label || ('payload' in action && action.payload) || action.type;
  return { messages: [{ component: { uiComponentType: 'Text', text: { text, textHtml: text } } }] };
};
