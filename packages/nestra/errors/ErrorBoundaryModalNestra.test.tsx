import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render } from '@testing-library/react-native';
import { NativeBridgeModals, NativeBridgeNavigation } from '@vantor/core/bridges';
import type { ErrorBoundaryState } from '@vantor/core/screen-kit/failures';
import { ErrorBoundaryModalNestra } from './index.ts';

const mockGoToDashboard = jest.fn();
const mockReport = jest.fn();
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
jest.mock('#routes/useNestraNavigation.ts', () => ({ useNestraNavigation: () => ({ goToDashboard: mockGoToDashboard }) }));
jest.mock('#analytics/index.ts', () => ({ NestraFirebaseActionEventsCreators: { error: { genericError: () => mockReport() } } }));
beforeEach(() => mockReport.mockClear());

const draw = async (error: Partial<ErrorBoundaryState>) => {
  const onCloseModal = jest.fn();
  const tree = (state: Partial<ErrorBoundaryState>) => (
    <ErrorBoundaryModalNestra error={{ hasError: true, errorMessage: '', ...state }} onCloseModal={onCloseModal} />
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
  await replace({ type: 'error', name: 'CodeInvalid' });
  expect(show.mock.calls).toEqual([['Wrong code'], ['nestra.genericError.subTitle']]);
  await act(async () => ends[0]?.());
  expect(onCloseModal).not.toHaveBeenCalled();
  await act(async () => ends[1]?.());
  expect(onCloseModal).toHaveBeenCalledTimes(1);
});

test.each([
  ['fatal', 'leaves for the accounts', 'nestra.genericError.title', ['cleared', 'accounts']],
  ['error', 'starts again', 'nestra.errorMessage.noProcessInCache.title', ['cleared', 'dashboard']],
] as const)('after the loss of the operation as an error of kind "%s" the customer %s', async (type, _way, title, expected) => {
  const done: string[] = [];
  jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockImplementation(async () => void done.push('accounts'));
  mockGoToDashboard.mockImplementation(() => done.push('dashboard'));
  const { getByText, onCloseModal } = await draw({ type, name: 'NoProcessInCache' });
  onCloseModal.mockImplementation(() => done.push('cleared'));
  getByText(title);
  await fireEvent.press(getByText('shared.genericError.button'));
  expect(done).toEqual(expected);
  expect(mockReport).toHaveBeenCalledTimes(1);
});
