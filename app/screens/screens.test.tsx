import { createSlice } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { CommunicationEngine } from '@vantor/core/api';
import { NativeBridgeSession } from '@vantor/core/bridges';
import { ErrorHub } from '@vantor/core/errors';
import type { FlowProps } from '@vantor/core/flow';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { Root } from '../Root.tsx';

const steps: string[] = [];

/** Shows what the service answers, and what it was opened with. */
const Flow = ({ additionalProps, subFlow: name }: FlowProps) => {
  const [text, setText] = useState('');
  useEffect(() => {
    steps.push(`${name} opens`);
    void CommunicationEngine.post({ url: `/api/${name}`, data: {}, headers: {} }).then((answer) => setText(String(answer)));
    return () => void steps.push(`${name} closes`);
  }, [name]);
  return <Text>{`${name} ${text} ${Object.keys(additionalProps ?? {}).join()}`}</Text>;
};

const { reducer } = createSlice({ name: 'notes', initialState: {}, reducers: {} });
const mockFlows = {
  notes: { Component: Flow, codes: ['whole', 'lower', 'upper'], reducer, *effects() {}, service: { setStore: () => undefined } },
};
jest.mock('../flows/flows.ts', () => ({
  get flows() {
    return mockFlows;
  },
}));

beforeEach(() => {
  steps.length = 0;
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"data":"answered"}'));
});
afterEach(() => jest.restoreAllMocks());

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const signIn = (alias: string) => jest.spyOn(NativeBridgeSession, 'getSessionInfo').mockReturnValue({ alias });

const open = async (flow: string, additionalProps = {}, alias = 'ana') => {
  const screen = await render(<Root flow={flow} userInfo={{ alias, sessionId: 'open' }} additionalProps={additionalProps} />);
  await settle();
  const close = async () => {
    await screen.unmount();
    await settle();
  };
  return { shown: () => screen.queryByText(/./)?.props.children as unknown, close };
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
  expect(steps).toEqual(['lower opens', 'lower closes', 'upper opens', 'upper closes', 'lower opens', 'lower closes']);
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
  await (await open('upper', {}, 'rui')).close();
  expect(lower.shown()).toBeUndefined();
  signIn('ana');
  await (await open('upper')).close();
  expect(lower.shown()).toBe('lower answered ');
  await lower.close();
});
