import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { InterfaceReducer, UserReducer } from '@vantor/core/state';
import { mean } from 'es-toolkit';
import { createRoot } from 'react-dom/client';
import type { Store } from 'redux';
import { ChatDialog } from '../packages/chatbot/chat/ChatDialog.tsx';
import { MessagesDelayProvider } from '../packages/chatbot/chat/MessagesDelayProvider.tsx';
import type { ReceivedMessage } from '../packages/chatbot/messages/index.ts';
import { ChatbotActions, ChatbotReducer } from '../packages/chatbot/state/chatbotSlice.ts';
import { PageInModule } from './InModule.tsx';
import type { Benchmark, Run } from './types.ts';

const LONG = 1000;
const SHORT = 20;
const LONG_VISIT = 200;
/** Fills what the list draws. */
const SHORT_VISIT = 10;
/** Messages that are measured together. */
const TURNS = 16;
/** Milliseconds in which the page comes to rest. */
const BETWEEN = 60;
const HOURS_BETWEEN = 3;
const SETTLED = 500;
const FRAMES = 120;
/** Points between two frames: a swift swipe. */
const STEP = 60;

const createMessage = (index: number): ReceivedMessage => {
  const text = `Message ${index} of a conversation about money`;
  return {
    messageId: String(index),
    isUserMessage: index % 2 === 0,
    createdOn: new Date(Date.UTC(2025, 0, 1) + index * HOURS_BETWEEN * 3_600_000).toISOString(),
    component: { uiComponentType: 'Text', text: { text, textHtml: text } },
  };
};

const say = (store: Store, text: string) =>
  store.dispatch(ChatbotActions.sendMessageRequest({ localId: text, action: { type: 'Text', payload: text } }));

const createConversation = (count: number) => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, chatbot: ChatbotReducer }) },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  store.dispatch(ChatbotActions.startConversationSuccess({ messages: Array.from({ length: count }, (_, index) => createMessage(index)) }));
  say(store, 'What came before is old');
  return store;
};

const Chat = () => (
  <MessagesDelayProvider>
    <ChatDialog />
  </MessagesDelayProvider>
);

const Conversation = ({ store }: { store: Store }) => <PageInModule store={store} page={Chat} />;

type Measure = (page: HTMLElement, store: Store) => Promise<number>;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const nextFrame = () => new Promise(requestAnimationFrame);

const untilSeen = (page: HTMLElement, text: string) =>
  new Promise<void>((resolve) => {
    const isSeen = () => page.textContent?.includes(text) === true;
    if (isSeen()) resolve();
    new MutationObserver((_, observer) => {
      if (!isSeen()) return;
      observer.disconnect();
      resolve();
    }).observe(page, { childList: true, subtree: true, characterData: true });
  });

const answer = (store: Store, name: string) => {
  const accounts = Array.from({ length: 5 }, (_, id) => ({ id, name: `${name}.${id}`, disponibleBalanceDecimal: 1234.5 }));
  store.dispatch(ChatbotActions.pushNewBotMessage({ components: [{ uiComponentType: 'SeeBalance', seeBalance: { accounts } }] }));
};

let turns = 0;

/** From the customer's message until it stands on the page. The assistant answers it. */
const takeTurn: Measure = async (page, store) => {
  turns += 1;
  const start = performance.now();
  say(store, `Question ${turns};`);
  await untilSeen(page, `Question ${turns};`);
  const time = performance.now() - start;
  answer(store, `Account ${turns}`);
  await untilSeen(page, `Account ${turns}.`);
  return time;
};

/** Without what the browser does beside: the quicker half of some turns. */
const takeMessage: Measure = async (page, store) => {
  const times: number[] = [];
  while (times.length < TURNS) {
    times.push(await takeTurn(page, store));
    await pause(BETWEEN);
  }
  return mean(times.toSorted((a, b) => a - b).slice(0, TURNS / 2));
};

/** Up and down between the ends; takes longer by each frame that is lost. */
const scroll: Measure = async (page) => {
  const scroller = [...page.querySelectorAll('*')].find(
    (element) => getComputedStyle(element).overflowY === 'auto' && element.scrollHeight > element.clientHeight,
  );
  if (!scroller) throw new Error('There is nothing to scroll.');
  let step = -STEP;
  await nextFrame();
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame += 1) {
    const before = scroller.scrollTop;
    scroller.scrollTop += step;
    if (scroller.scrollTop === before) step = -step;
    await nextFrame();
  }
  return performance.now() - start;
};

const openConversation = async (count: number) => {
  const store = createConversation(count);
  const page = document.body.appendChild(document.createElement('div'));
  page.style.cssText = 'display: flex; height: 844px';
  const root = createRoot(page);
  root.render(<Conversation store={store} />);
  await pause(SETTLED);
  const close = () => {
    root.unmount();
    page.remove();
  };
  return { page, store, close };
};

const inConversation =
  (count: number, measure: Measure): Run =>
  async () => {
    const { page, store, close } = await openConversation(count);
    const time = await measure(page, store);
    close();
    return time;
  };

/** One conversation for all rounds: a new one is slow at first. */
const inOpenConversation = (count: number, turnsBefore = 0): Run => {
  const open = async () => {
    const conversation = await openConversation(count);
    for (let turn = 0; turn < turnsBefore; turn += 1) await takeTurn(conversation.page, conversation.store);
    return conversation;
  };
  let opened: ReturnType<typeof open> | undefined;
  return async () => {
    const { page, store } = await (opened ??= open());
    return takeMessage(page, store);
  };
};

export const benchmarks: Benchmark[] = [
  {
    title: 'A new message among 1,000 (as among 20)',
    subject: inOpenConversation(LONG),
    baseline: inOpenConversation(SHORT),
    atMost: 1.25,
  },
  {
    title: `A new message after ${LONG_VISIT} in this visit (as after ${SHORT_VISIT})`,
    subject: inOpenConversation(SHORT, LONG_VISIT),
    baseline: inOpenConversation(SHORT, SHORT_VISIT),
    atMost: 1.15,
  },
  {
    title: `${FRAMES} frames of scrolling 1,000 messages (as 20)`,
    subject: inConversation(LONG, scroll),
    baseline: inConversation(SHORT, scroll),
    atMost: 1.1,
  },
];
