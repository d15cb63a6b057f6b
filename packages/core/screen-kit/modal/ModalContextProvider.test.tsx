import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { Exclamation } from '@component-factory/icons/aurelle';
import { act, fireEvent, render } from '@testing-library/react-native';
import { CustomModal, ModalContextProvider, useModalContext } from './index.ts';

type Operations = ReturnType<typeof useModalContext>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const draw = async () => {
  const drawings: Operations[] = [];
  const Screen = () => {
    drawings.push(useModalContext());
    return null;
  };
  const view = await render(
    <ModalContextProvider>
      <Screen />
    </ModalContextProvider>,
    { wrapper: inAurelle },
  );
  const perform = async (work: (operations: Operations) => void) => {
    await act(async () => work(drawings[0] as Operations));
    await pass(1000);
  };
  const press = async (label: string) => {
    await fireEvent.press(view.getByText(label));
    await pass(1000);
  };
  return { ...view, drawings, perform, press };
};

test('a modal stays until it is closed, and comes back with what it showed', async () => {
  const onPress = jest.fn();
  const { perform, press, queryByText, drawings } = await draw();
  await perform(({ openModal }) => openModal({ title: 'Delete?', primaryButton: { label: 'Yes', onPress } }));
  await press('Yes');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(queryByText('Delete?')).toBeTruthy();
  await perform(({ closeModal }) => closeModal());
  expect(queryByText('Delete?')).toBeNull();
  await perform(({ openModal }) => openModal());
  expect(queryByText('Delete?')).toBeTruthy();
  expect(drawings).toHaveLength(1); // the screens are not drawn again for it
});

test('closing with "true" leaves no time to fade', async () => {
  const { perform, queryByText, drawings } = await draw();
  await perform(({ openModal }) => openModal({ title: 'Delete?' }));
  await act(async () => drawings[0]?.closeModal(true));
  expect(queryByText('Delete?')).toBeNull();
  await perform(({ openModal }) => openModal({ title: 'Again?' }));
  expect(queryByText('Again?')).toBeTruthy();
});

test("an information closes after its button's handler, but not what that has opened", async () => {
  const { perform, press, queryByText } = await draw();
  await perform(({ openInfoModal, openModal }) => {
    const onPress = () => openModal({ title: 'Second' });
    openInfoModal({ title: 'First', primaryButton: { label: 'Ok' }, secondaryButton: { label: 'More', onPress } });
  });
  await press('More');
  expect(queryByText('Second')).toBeTruthy();
  await perform(({ openInfoModal }) => openInfoModal({ title: 'First', primaryButton: { label: 'Ok' } }));
  expect(queryByText('More')).toBeNull();
  await press('Ok');
  expect(queryByText('First')).toBeNull();
});

test('an error closes before its handler, which may open the next modal', async () => {
  const { perform, press, queryByText } = await draw();
  await perform(({ openModalError, openModal }) => openModalError('Failed', 'Retry', () => openModal({ title: 'Failed again' })));
  await press('Retry');
  expect(queryByText('Failed again')).toBeTruthy();
});

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('the %s brand draws the bold parts of a description', async (_brand, wrapper) => {
  const { getByText, queryByText } = await render(
    <CustomModal visible icon={Exclamation.Outline} title="Limit" description="Up to <b>10</b> vaults" secondaryButton={{ label: '' }} />,
    { wrapper },
  );
  getByText('10');
  expect(queryByText(/<b>/)).toBeNull();
});
