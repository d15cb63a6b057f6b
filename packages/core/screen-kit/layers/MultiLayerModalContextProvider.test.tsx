import { inAurelle } from '@component-factory/components/testing';
import { Portal } from '@component-factory/base';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BackHandler, Text } from 'react-native';
import { type MultiLayerModalProps, MultiLayerModalContextProvider, useMultiLayerModalContext } from './index.ts';

type Operations = ReturnType<typeof useMultiLayerModalContext>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** In steps: a frame that is asked for between two timers comes with the next step. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
/** The app needs 100 ms and the sheet 280 ms. */
const MOVE = 500;

/**
 * What is given as inFront is drawn beside the provider, so it belongs to no sheet.
 */
const draw = async (inFront?: ReactNode) => {
  let operations: Operations | undefined;
  const App = () => {
    operations = useMultiLayerModalContext();
    return null;
  };
  const view = await render(
    <>
      <MultiLayerModalContextProvider>
        <App />
      </MultiLayerModalContextProvider>
      {inFront}
    </>,
    { wrapper: inAurelle },
  );
  // A bare string is wrapped, since React Native accepts text only within a Text element.
  const open = (content: ReactNode, props?: MultiLayerModalProps) =>
    act(async () => operations?.openSecondLayer(typeof content === 'string' ? <Text>{content}</Text> : content, props));
  const close = () => act(async () => operations?.closeSecondLayer());
  return { ...view, open, close };
};

test('the sheet keeps its content until it has slid away', async () => {
  const { open, close, queryByText } = await draw();
  await open('Settings');
  await pass(MOVE);
  await close();
  // The sheet leaves first and takes 280 ms, so after 200 ms it is still on its way and must hold
  // its content.
  await pass(200);
  expect(queryByText('Settings')).toBeTruthy();
  await pass(MOVE);
  expect(queryByText('Settings')).toBeNull();
});

test('a wish that comes while the layers move is carried out afterwards', async () => {
  const { open, close, queryByText, getByRole } = await draw();
  await open('Settings');
  // After 50 ms the app is still making room, so the wish to close has to wait for the whole
  // opening.
  await pass(50);
  await close();
  // Opening and closing take 380 ms each, 760 ms together, which fits into these 1000 ms.
  await pass(2 * MOVE);
  expect(queryByText('Settings')).toBeNull();

  await open('Settings', { showCloseIcon: true });
  await pass(MOVE);
  await fireEvent.press(getByRole('button', { name: 'Fechar' }));
  await pass(50);
  // The cross told only the layers to close, so the provider still counts the sheet as open and
  // visible does not change. It is the changed content that renews the wish to see it.
  await open('History');
  // The sheet is still closing here and keeps showing what it had.
  expect(queryByText('History')).toBeNull();
  await pass(2 * MOVE);
  expect(queryByText('History')).toBeTruthy();
});

test('where no back button closes a sheet it shows a cross, unless it has a way out of its own', async () => {
  const { open, queryByRole } = await draw();
  const hasCross = () => queryByRole('button', { name: 'Fechar' }) !== null;
  // A title with nothing at its start or end offers no way out, so the cross is expected.
  await open('Steps', { headerTitle: { middleContent: { title: 'Steps' } } });
  expect(hasCross()).toBe(true);
  // The new props replace the former ones, and the explicit false outweighs the default.
  await open('Document', { showCloseIcon: false });
  expect(hasCross()).toBe(false);
});

const watchBackButton = () => {
  const listeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    // Removal must really take the listener out, because the tests read an empty list as proof
    // that nothing listens while the sheet is closed.
    return { remove: () => listeners.delete(listener) };
  });
  const press = { eventType: 'hardwareBackPress' } as never;
  return {
    /** All that listen. */
    goBack: () => act(async () => [...listeners].map((listener) => listener(press))),
    /** As the phone does: who came last is asked first, and takes it. */
    goBackOnce: () => act(async () => void [...listeners].at(-1)?.(press)),
  };
};

test('the back button closes an open sheet and nothing else', async () => {
  const { goBack } = watchBackButton();
  const { open, queryByText } = await draw();
  expect(await goBack()).toEqual([]);
  await open('Settings', { onCloseEnd: () => undefined });
  await pass(MOVE);
  // Exactly one listener answers, and its true claims the press.
  expect(await goBack()).toEqual([true]);
  await pass(MOVE);
  expect(queryByText('Settings')).toBeNull();
  expect(await goBack()).toEqual([]);
});

test('the back button closes what was opened within a sheet before the sheet', async () => {
  const { goBackOnce } = watchBackButton();
  const close = jest.fn();
  const { open, getByText } = await draw();
  // The inner provider and its host lie within the sheet's content, so that the portal is opened
  // from inside the sheet.
  await open(
    <PortalProvider shouldAddRootHost={false}>
      <Portal visible onCloseRequest={close}>
        <Text>Calendar</Text>
      </Portal>
      <PortalHost name="root" />
    </PortalProvider>,
  );
  await pass(MOVE);
  await goBackOnce();
  await pass(MOVE);
  expect(close).toHaveBeenCalledTimes(1);
  // The mocked close leaves the portal visible, so finding its text after a full move proves that
  // the sheet has stayed.
  expect(getByText('Calendar')).toBeTruthy();
});

test('the back button answers a question in front of all before it closes what a sheet has opened', async () => {
  const { goBackOnce } = watchBackButton();
  const closed: string[] = [];
  // The drawer below is opened later and has the higher elevation, 9999 against 200, yet the
  // question must be answered first: neither the order of mounting nor the bare elevation may
  // decide.
  const { open } = await draw(<Portal visible elevation={200} dialog={{}} onCloseRequest={() => closed.push('question')} />);
  await open(<Portal visible elevation={9999} dialog={{}} onCloseRequest={() => closed.push('drawer')} />);
  await goBackOnce();
  expect(closed).toEqual(['question']);
});
