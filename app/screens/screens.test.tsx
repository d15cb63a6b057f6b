import { createSlice } from '@reduxjs/toolkit';
import { act, fireEvent, render } from '@testing-library/react-native';
import { CommunicationEngine, type LateOutcome, lateOutcomes } from '@vantor/core/api';
import { NativeBridgeSession } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import type { FlowProps } from '@vantor/core/flow';
import type { UserInfo } from '@vantor/core/state';
import { useEffect, useEffectEvent, useState } from 'react';
import { delay } from 'es-toolkit';
import { Text } from 'react-native';
import { Root } from '../Root.tsx';

const steps: string[] = [];

/** Shows what the service answers, and what it was opened with. With the answer it has taken all that the launch asks for. */
const Flow = ({ additionalProps, subFlow: name, onTaken }: FlowProps) => {
  const [text, setText] = useState('');
  const tellTaken = useEffectEvent(() => onTaken?.());
  useEffect(() => {
    steps.push(`${name} opens`);
    void CommunicationEngine.post({ url: `/api/${name}`, data: {}, headers: {} }).then((answer) => {
      setText(String(answer));
      tellTaken();
    });
    return () => void steps.push(`${name} closes`);
  }, [name]);
  return <Text>{`${name} ${text} ${Object.keys(additionalProps ?? {}).join()}`}</Text>;
};

const { reducer } = createSlice({ name: 'notes', initialState: {}, reducers: {} });
const mockFlows = {
  notes: {
    Component: Flow,
    codes: ['whole', 'lower', 'upper'],
    reducer,
    *effects() {},
    service: { setStore: () => steps.push('services taken') },
  },
};
jest.mock('../flows/flows.ts', () => ({
  get flows() {
    return mockFlows;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  steps.length = 0;
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"data":"answered"}'));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const settle = (milliseconds = 50) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const signIn = (alias: string, sessionId?: string) =>
  jest.spyOn(NativeBridgeSession, 'getSessionInfo').mockReturnValue({ alias, sessionId });

const open = async (flow: string, additionalProps = {}, userInfo: UserInfo = { alias: 'ana' }) => {
  const root = (props = additionalProps) => <Root flow={flow} userInfo={{ sessionId: 'open', ...userInfo }} additionalProps={props} />;
  const screen = await render(root());
  await settle();
  const close = async () => {
    await screen.unmount();
    await settle();
  };
  return {
    shown: () => screen.queryAllByText(/./)[0]?.props.children as unknown,
    press: () => fireEvent.press(screen.getByRole('button')),
    change: (props: object) => screen.rerender(root(props)),
    close,
  };
};

test('a screen rests while another one is open above it, and opens anew with what lasts of its launch', async () => {
  const lower = await open('lower', { nestra: {}, chatbot: { contextMessage: 'Hello' }, isChatbotFirstStart: true });
  expect(lower.shown()).toBe('lower answered chatbot,isChatbotFirstStart,nestra');
  const upper = await open('upper');
  expect([lower.shown(), upper.shown()]).toEqual([undefined, 'upper answered ']);
  ErrorHub.postError('error', { message: 'of the upper one' });
  await upper.close();
  expect(lower.shown()).toBe('lower answered nestra');
  await lower.close();
  const [lowerFlow, upperFlow] = ['lower', 'upper'].map((name) => ['services taken', `${name} opens`, `${name} closes`]);
  expect(steps).toEqual([lowerFlow, upperFlow, lowerFlow].flat());
});

test('a screen that takes the place of another one is left alone when that goes', async () => {
  const former = await open('lower');
  let answer: (response: Response) => void = () => undefined;
  jest.mocked(fetch).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const next = await open('upper');
  await former.close();
  answer(new Response('{"data":"answered"}'));
  await settle();
  expect(next.shown()).toBe('upper answered ');
  await next.close();
});

test('a screen stays closed while the session is another customer’s', async () => {
  const lower = await open('lower');
  signIn('rui');
  await (await open('upper', {}, { alias: 'rui' })).close();
  expect(lower.shown()).toBeUndefined();
  signIn('ana');
  await (await open('upper')).close();
  expect(lower.shown()).toBe('lower answered ');
  await lower.close();
});

test.each(['open', 'newer'])(
  'a session that is renewed stays that of the customer whom the session module named with "%s"',
  async (session) => {
    signIn('ana', session);
    const lower = await open('lower', {}, {});
    const upper = await open('upper', {}, {});
    signIn('ana', 'renewed');
    await upper.close();
    expect(lower.shown()).toBe('lower answered ');
    await lower.close();
  },
);

test('what a launch asks for once is asked for again until the flow has taken it, and so is what a later launch asks for', async () => {
  const reopen = async () => (await open('upper')).close();
  jest.mocked(fetch).mockReturnValueOnce(new Promise(() => undefined));
  const lower = await open('lower', { chatbot: { contextMessage: 'Hello' } });
  await reopen();
  expect(lower.shown()).toBe('lower answered chatbot');
  await reopen();
  expect(lower.shown()).toBe('lower answered ');
  await lower.change({ chatbot: { contextMessage: 'And my card?' } });
  await reopen();
  expect(lower.shown()).toBe('lower answered chatbot');
  await lower.close();
});

test('a flow doesn’t wait long for the end of a transfer, which is told above it, once', async () => {
  const transfer = { customer: { alias: 'ana' }, inWords: delay(6000).then(() => () => ({ isDone: true, title: 'The transfer is done' })) };
  lateOutcomes.add(transfer);
  const screen = await open('lower');
  expect(screen.shown()).toBeUndefined();
  await settle(5000);
  expect(screen.shown()).toBe('lower answered ');
  await settle(1000);
  await screen.press();
  await settle();
  expect([screen.shown(), steps.filter((step) => step === 'lower opens'), lateOutcomes.size]).toEqual([
    'lower answered ',
    ['lower opens'],
    0,
  ]);
  await screen.close();
});

test('only the customer hears how a late transfer ended, once', async () => {
  const outcome = (alias: string): LateOutcome => ({
    customer: { alias },
    inWords: Promise.resolve(() => ({ isDone: true, title: `The transfer of ${alias} is done` })),
  });
  lateOutcomes.add(outcome('rui')).add(outcome('ana'));
  const first = await open('lower');
  expect(first.shown()).toBe('The transfer of ana is done');
  await first.press();
  await settle();
  expect(first.shown()).toBe('lower answered ');
  await first.close();
  const second = await open('lower');
  expect(second.shown()).toBe('lower answered ');
  await second.close();
  lateOutcomes.clear();
});

test('an outcome that is known isn’t held back by an older one that isn’t yet', async () => {
  const customer = { alias: 'ana' };
  const words = (title: string) => () => ({ isDone: true, title });
  lateOutcomes.add({ customer, inWords: delay(3000).then(() => words('The first is done')) });
  lateOutcomes.add({ customer, inWords: Promise.resolve(words('The second is done')) });
  const screen = await open('lower');
  expect(screen.shown()).toBe('The second is done');
  await screen.press();
  await settle(3000);
  expect(screen.shown()).toBe('The first is done');
  await screen.press();
  await settle();
  expect([screen.shown(), lateOutcomes.size]).toEqual(['lower answered ', 0]);
  await screen.close();
});
