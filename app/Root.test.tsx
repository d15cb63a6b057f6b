import { createSlice } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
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
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => undefined);
});

const launch = (alias: string) => ({ flow: 'R153', userInfo: { alias, sessionId: `session-of-${alias}` } });

test('a relaunch goes on where it was, and another customer begins anew', async () => {
  const { rerender, findByText } = await render(<Root {...launch('ana')} />);
  const { props } = await findByText('0 visits');
  await act(async () => props.onPress());
  await rerender(<Root {...launch('ana')} isPrivate />);
  await findByText('1 visits');
  await rerender(<Root {...launch('rui')} />);
  await findByText('0 visits');
  expect(mockSetStore).toHaveBeenCalledTimes(2);
});
