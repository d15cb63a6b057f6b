import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { CommunicationEngine } from '@vantor/core/api';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import createSagaMiddleware, { type Task } from 'redux-saga';
import type { FlowAction, MessageAction } from '#messages/index.ts';
import { CBService } from '#service/CBService.ts';
import { ChatbotActions, ChatbotReducer } from '#state/chatbotSlice.ts';
import { ChatbotSagas } from './ChatbotSagas.ts';

type Data = Record<string, unknown>;
type Answers = Record<string, (data: Data) => unknown>;

let task: Task | undefined;
export const stopAssistant = () => task?.cancel();

/** What an answer with one text looks like. */
export const saying = (text: string, fields: object = {}) => ({
  messages: [{ messageId: text, createdOn: '2026-01-01T10:00:00Z', component: { uiComponentType: 'Text', text: { text } } }],
  ...fields,
});

/** For tests: the store, the workers and the service on a network that answers as told. Needs fake timers. */
export const startAssistant = (answers: Answers) => {
  const requests: [operation: string, data: Data][] = [];
  jest.spyOn(CommunicationEngine, 'post').mockImplementation(async ({ url, data }) => {
    const name = url.slice(url.lastIndexOf('/') + 1);
    requests.push([name, JSON.parse(JSON.stringify(data)) as Data]);
    const answer = answers[name];
    if (!answer) throw new Error(`No answer to ${name}`);
    return answer(data as Data);
  });

  const saga = createSagaMiddleware();
  const appState = combineReducers({ user: UserReducer, interface: InterfaceReducer, chatbot: ChatbotReducer });
  const store = configureStore({ reducer: combineReducers({ appState }), middleware: (standard) => standard().concat(saga) });
  CBService.setStore(store);
  task = saga.run(ChatbotSagas);

  const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
  const chatbot = () => store.getState().appState.chatbot;
  return {
    store,
    requests,
    pass,
    chatbot,
    loading: () => store.getState().appState.interface.loading,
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
