import { inAurelle } from '@component-factory/components/testing';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render } from '@testing-library/react-native';
import { NativeBridgeModals, NativeBridgeNavigation } from '@vantor/core/bridges';
import type { ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { ErrorBoundaryModalNestra } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

const draw = async (error: Partial<ErrorBoundaryState>) => {
  const onCloseModal = jest.fn();
  const tree = (state: Partial<ErrorBoundaryState>) => (
    <NavigationContainer>
      <ErrorBoundaryModalNestra error={{ hasError: true, errorMessage: '', ...state }} onCloseModal={onCloseModal} />
    </NavigationContainer>
  );
  const view = await render(tree(error), { wrapper: inAurelle });
  return { ...view, onCloseModal, replace: (next: Partial<ErrorBoundaryState>) => view.rerender(tree(next)) };
};

test('the host tells a recoverable error, and only the end of the latest one clears it', async () => {
  const ends: (() => void)[] = [];
  const show = jest.spyOn(NativeBridgeModals, 'showModalWithMessageString').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        ends.push(ends.length === 0 ? () => resolve(undefined) : () => reject(new Error('no host')));
      }),
  );
  const { onCloseModal, replace, queryByRole } = await draw({ type: 'error', name: 'CodeInvalid', errorMessage: 'Wrong code' });
  expect(queryByRole('button')).toBeNull();
  await replace({ type: 'error', name: 'CodeInvalid', errorMessage: 'Wrong again' });
  expect(show.mock.calls).toEqual([['Wrong code'], ['Wrong again']]);
  await act(async () => ends[0]?.());
  expect(onCloseModal).not.toHaveBeenCalled();
  await act(async () => ends[1]?.());
  expect(onCloseModal).toHaveBeenCalledTimes(1);
});

test('after a fatal error the customer leaves for the accounts', async () => {
  const leave = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockResolvedValue(undefined);
  const { getByText, onCloseModal } = await draw({ type: 'fatal' });
  getByText('nestra.genericError.title');
  await fireEvent.press(getByText('shared.genericError.button'));
  expect(onCloseModal).toHaveBeenCalledTimes(1);
  expect(leave).toHaveBeenCalledTimes(1);
});
