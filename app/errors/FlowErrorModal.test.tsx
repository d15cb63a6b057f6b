import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { BackHandler } from 'react-native';
import { FlowErrorModal } from './FlowErrorModal.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

test.each([
  ['R139', 'fatal', ['clear', 'dismiss']],
  ['R153', 'fatal', ['clear', 'accounts']],
  ['R167', 'fatal', ['clear', 'accounts']],
  ['R153', 'error', ['clear']],
] as const)('in the flow %s after an error of kind "%s" the button does %j, and so does Android’s, once', async (flow, type, expected) => {
  const done: string[] = [];
  const addEventListener = jest.spyOn(BackHandler, 'addEventListener');
  jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation(() => void done.push('dismiss'));
  jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockImplementation(async () => void done.push('accounts'));
  const draw = () => (
    <FlowErrorModal flow={flow} error={{ hasError: true, errorMessage: '', type }} onCloseModal={() => done.push('clear')} />
  );
  const { getByText, rerender } = await render(draw(), { wrapper: inAurelle });
  await fireEvent.press(getByText('shared.genericError.button'));
  await rerender(draw());
  const pressBack = () => act(async () => addEventListener.mock.lastCall?.[1]({ eventType: 'hardwareBackPress' } as never));
  await pressBack();
  await pressBack();
  expect(done).toEqual([...expected, ...expected]);
});
