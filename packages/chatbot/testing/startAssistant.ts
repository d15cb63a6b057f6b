import type { MessageAction, FlowAction } from '#messages/index.ts';
import { chatbotOperations } from '#service/chatbotOperations.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { startFlow } from './startFlow.ts';

type Data = Readonly<Record<string, unknown>>;
type Answers = Readonly<Record<string, (data: Data) => unknown>>;

const operations = Object.values(chatbotOperations).map(({ url }) => url.slice(url.lastIndexOf('/') + 1));

/** What an answer with one text looks like. */
export const saying = (text: string, fields: object = {}) => ({
  messages: [{ messageId: text, createdOn: '2026-01-01T10:00:00Z', component: { uiComponentType: 'Text', text: { text } } }],
  ...fields,
});

/** The assistant at work, on a service that gives these answers, errors among them, and refuses all else. Needs fake timers. */
export const startAssistant = (answers: Answers) => {
  const requests: [operation: string, data: Data][] = [];
  const answer = async (name: string, data: Data) => {
    requests.push([name, data]);
    if (!answers[name]) throw `No answer to ${name}`;
    const given = await answers[name](data);
    return typeof given === 'object' && given && 'errors' in given ? given : { data: given };
  };
  const flow = startFlow(Object.fromEntries(operations.map((name) => [name, ({ data }) => answer(name, data)])));
  const { store, chatbot } = flow;
  return {
    ...flow,
    requests,
    pass: (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds),
    /** Who said what, oldest first. */
    conversation: () =>
      chatbot().messages.map(({ component, isUserMessage }) => {
        const text = 'text' in component ? component.text?.text : component.uiComponentType;
        return `${isUserMessage ? 'customer' : 'bot'}: ${text ?? ''}`;
      }),
    send: (localId: string, action: MessageAction) => store.dispatch(ChatbotActions.sendMessageRequest({ localId, action })),
    act: (localId: string, action: FlowAction) => store.dispatch(ChatbotActions.sendActionRequest({ localId, action })),
  };
};
