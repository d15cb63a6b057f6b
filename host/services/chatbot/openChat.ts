import { CBService, ChatbotActions } from '@vantor/chatbot';
import { CommunicationEngine } from '@vantor/core/api';
import { NativeBridgePersistence } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import { UserActions } from '@vantor/core/state';
import { configureReduxStore } from '@vantor/app/store/configureReduxStore.tsx';
import type { UIComponentTypeEnum } from '@vantor/chatbot/enums/UIComponentTypeEnum.ts';
import * as selectors from '@vantor/chatbot/state/selectors.ts';
import { services } from '../index.ts';
import { isRecord } from '../operation.ts';
import type { CardManagementRequest, ComponentOf, FlowAction, MessageAction } from './contracts.ts';

const stored = new Map<string, string>();
/** The components of each answer, as they came. */
export const received: unknown[][] = [];

const componentsIn = (answer: unknown): unknown[] => {
  const { data } = isRecord(answer) ? answer : {};
  const { messages, component } = isRecord(data) ? data : {};
  if (Array.isArray(messages)) return messages.map((message: { component: unknown }) => message.component);
  return Array.isArray(component) ? component : [];
};

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  stored.clear();
  received.length = 0;
  jest.spyOn(NativeBridgePersistence, 'load').mockImplementation(async (key) => stored.get(key) ?? '');
  jest.spyOn(NativeBridgePersistence, 'save').mockImplementation(async (key, text) => Boolean(stored.set(key, text)));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (typeof url !== 'string' || typeof init?.body !== 'string') throw new TypeError('This call is no operation');
    const { status, body } = await services(url.slice(url.indexOf('/api/')), init.body);
    const text = JSON.stringify(body);
    received.push(componentsIn(JSON.parse(text)));
    return new Response(text, { status });
  });
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});

const closers: (() => void)[] = [];
afterEach(() => {
  for (const close of closers.splice(0)) close();
  jest.useRealTimers();
  jest.restoreAllMocks();
  ErrorHub.removeTopic('fatal');
});

export const settle = (time = 50) => jest.advanceTimersByTimeAsync(time);

/** For tests: the module's store and workers, opened by a customer, with the local services behind them. */
export const openChat = async (start = 'test', alias = `${start}-${crypto.randomUUID()}`) => {
  const { store, close } = configureReduxStore();
  closers.push(close);
  CommunicationEngine.setStore(store);
  CBService.setStore(store);
  await settle();
  store.dispatch(UserActions.updateUserInfo({ alias, sessionId: 'session', language: 'EN' }));
  store.dispatch(ChatbotActions.getInitialContextRequest());
  await settle();

  const chatbot = () => store.getState().appState.chatbot;
  const latest = () =>
    chatbot()
      .messages.filter(({ isNewMessage }) => isNewMessage)
      .map(({ component }) => component);
  const send = async (action: MessageAction) => {
    const localId = crypto.randomUUID();
    store.dispatch(ChatbotActions.sendMessageRequest({ localId, action }));
    await settle();
    return localId;
  };
  return {
    alias,
    store,
    close,
    chatbot,
    latest,
    says: () => JSON.stringify(latest()),
    find: <Type extends UIComponentTypeEnum>(type: Type) =>
      latest().find((component): component is ComponentOf<Type> => component.uiComponentType === type),
    panel: () => selectors.selectAltMessage(store.getState())?.component,
    keyboard: () => selectors.selectContextKeyboardSettings(store.getState())?.layout,
    send,
    write: (payload: string) => send({ type: 'Text', payload }),
    goTo: (payload: string) => send({ type: 'Linked', payload, label: payload }),
    act: async (action: FlowAction) => {
      store.dispatch(ChatbotActions.sendActionRequest({ localId: crypto.randomUUID(), action }));
      await settle();
    },
    manageCard: async (request: Partial<CardManagementRequest>) => {
      store.dispatch(ChatbotActions.cardManagementRequest({ localId: crypto.randomUUID(), sentText: 'card', ...request }));
      await settle();
    },
    greet: async () => {
      store.dispatch(ChatbotActions.startConversationRequest());
      await settle();
    },
  };
};
export type Chat = Awaited<ReturnType<typeof openChat>>;
