import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { inFlow } from '#testing/inFlow.tsx';
import { UserActions, UserReducer, userInitialState } from '@vantor/core/state';
import { stateAfter } from '#testing/stateAfter.ts';
import { MonthSectionHeader } from './MonthSectionHeader.tsx';

const MONTHS = ['jan', 'feb', 'mar'];
jest.mock('react-i18next', () => ({
  useTranslation: () => ({ t: (key: string) => (/month(Long|Short)$/.test(key) ? MONTHS : key.split('.').at(-1)) }),
}));

const state = stateAfter([]);
state.appState.user = UserReducer(userInitialState, UserActions.updatePrivacyMode(false));
const Flow = inFlow({ state });
const wrapper = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <Flow>{children}</Flow>
  </GestureHandlerRootView>
);

test.each([
  [12.5, '+12,50 suffixValue'],
  [-12.5, '-12,50 suffixValue'],
  [0, '0,00 suffixValue'],
])('a total of %d reads %s', async (cycleTotal, label) => {
  await render(<MonthSectionHeader cycleMonth={2} cycleTotal={cycleTotal} />, { wrapper });
  expect(screen.getByLabelText(/suffixValue/).props.accessibilityLabel.replaceAll(/\s/g, ' ')).toBe(label);
});

test('the explanation names the cycle’s days, wherever the customer is', async () => {
  await render(<MonthSectionHeader cycleMonth={2} cycleStartDate="2024-01-25T00:00:00Z" cycleEndDate="2024-02-24T23:59:00Z" />, {
    wrapper,
  });
  expect(screen.queryByLabelText(/suffixValue/)).toBeNull();
  await fireEvent.press(screen.getByRole('button'));
  screen.getByText('title feb (25 jan - 24 feb)');
});
