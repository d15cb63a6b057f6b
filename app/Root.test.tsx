import { createSlice } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { NativeBridgeSession } from '@vantor/core/bridges';
import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Root } from './Root.tsx';

const visits = createSlice({ name: 'visits', initialState: 0, reducers: { visit: (count) => count + 1 } });

/** Tells how often it was pressed. */
const Visits = () => {
  const dispatch = useDispatch();
  const count = useSelector(({ appState }: { appState: { visits: number } }) => appState.visits);
  return <Text onPress={() => dispatch(visits.actions.visit())}>{`${count} visits`}</Text>;
};

const mockSetStore = jest.fn();
const mockFlows = {
  visits: { Component: Visits, codes: ['R153'], reducer: visits.reducer, *effects() {}, service: { setStore: mockSetStore } },
};
jest.mock('./flows/flows.ts', () => ({
  get flows() {
    return mockFlows;
  },
}));

beforeEach(() => {
  mockSetStore.mockClear();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});

test.each([
  ['a relaunch', { alias: 'ana', sessionId: 'first' }, 'first'],
  ['a session that the launch renews before the session module does', { numCis: '7', sessionId: 'first' }, 'renewed'],
])('%s goes on where it was, and another customer begins anew', async (_, userInfo, sessionId) => {
  jest.spyOn(NativeBridgeSession, 'getSessionInfo').mockReturnValue({ alias: 'ana', sessionId: 'first' });
  const { rerender, findByText } = await render(<Root flow="R153" userInfo={userInfo} />);
  const { props } = await findByText('0 visits');
  await act(async () => props.onPress());
  await rerender(<Root flow="R153" userInfo={{ ...userInfo, sessionId }} isPrivate />);
  await findByText('1 visits');
  await rerender(<Root flow="R153" userInfo={{ numCis: '8', sessionId: 'of another' }} />);
  await findByText('0 visits');
  expect(mockSetStore).toHaveBeenCalledTimes(2);
});
