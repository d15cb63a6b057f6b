/*
 * Walks through the guided tour as a customer would and checks the cards, the analytics, the way
 * out, the vault names and the privacy. The native analytics module is replaced by a recorder, and
 * translations by their keys. Timers are fake, so each press is followed by time passing, in which
 * the next card can come.
 */
import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerProvider } from '@vantor/core/screen-kit/layers';
import { UserActions } from '@vantor/core/state';
import { BackHandler } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { WalkthroughNestraPage } from './WalkthroughNestraPage.tsx';

/**
 * The prefix mock is needed: Jest lifts the jest.mock calls above this line and allows their
 * factories just such outer names.
 */
const mockLog = jest.fn();
jest.mock('../../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (_name: string, event: string) => mockLog(JSON.parse(event)) },
}));
/**
 * An object, so that a test can change the language after the mock has been set up.
 */
const mockI18n = { language: 'pt' };
jest.mock('react-i18next', () => ({
  // Cuts the common start off a key: nestra.walkthrough.hello.title becomes hello.title.
  useTranslation: () => ({ t: (key: string) => key.replace('nestra.walkthrough.', ''), i18n: mockI18n }),
}));
jest.mock('../../../core/widgets/walkthrough/useTarget.ts', () => ({ useTarget: () => ({}) }));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  mockLog.mockClear();
  mockI18n.language = 'pt';
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const ALL = { includeHiddenElements: true };
const Page = () => (
  <MultiLayerProvider>
    <WalkthroughNestraPage />
  </MultiLayerProvider>
);
/** In steps: what follows from one comes with the next. */
const pass = async (milliseconds = 1500) => {
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};
/**
 * Has no vaults, so the tiles come from the samples; its balance is what the privacy test looks
 * for.
 */
const account = { id: 1, name: 'Main', accountNumber: '1', haveNestra: true, nesTraBalance: 912.5 };
const open = async ({ brand, isPrivate = false }: { brand?: typeof inSolenne; isPrivate?: boolean } = {}) => {
  const initOperation = { accountsInformation: [{ account }], customerInformation: { shortName: 'Ana' } };
  const page = await openPage({
    route: NestraPaths.NESTRA_WALKTHROUGH,
    component: Page,
    actions: [UserActions.updatePrivacyMode(isPrivate), NestraActions.getInitOperationSuccess({ initOperation } as never)],
    navigation: { canOpen: () => true },
    brand,
  });
  await pass();
  return page;
};
/** Presses a button of the card that shows: it does once its height is known. */
const press = async (title: string, button: string) => {
  let measured = screen.getByText(title, ALL);
  // The text itself may have no layout handler, so this climbs to the nearest ancestor that has
  // one and tells it a height of 150.
  while (!measured.props['onLayout']) measured = measured.parent!;
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 150 } } });
  await fireEvent.press(screen.getByText(button));
  await pass();
};
const isOpen = () => screen.queryByRole('button', { name: 'Fechar', ...ALL }) !== null;
/**
 * Shortens the log to one line: a screen view becomes the last character of its screen name, any
 * other event its name and label.
 */
const told = () =>
  mockLog.mock.calls
    .map(([{ eName, eLabel = '', screen_name }]) => (eName === 'screen_view' ? screen_name.slice(-1) : `${eName} ${eLabel}`.trim()))
    .join(', ');

test('the tour goes to and fro, tells of it, and ends on the dashboard', async () => {
  const { goBack } = await open();
  // Opening the tour reports nothing; the first event comes with the press on start.
  expect(told()).toBe('');
  await press('hello.title Ana,', 'start');
  // The first step after the greeting has no way back.
  expect(screen.queryByText('previous', ALL)).toBeNull();
  await press('emergencyFund.title', 'next');
  await press('createVault.title', 'previous');
  await press('emergencyFund.title', 'next');
  await press('createVault.title', 'next');
  await press('moneyBox.title', 'next');
  expect(goBack).not.toHaveBeenCalled();
  await press('settings.title', 'ok');
  expect([goBack.mock.calls.length, isOpen()]).toEqual([1, false]);
  // The numbers are the steps seen, 1, 2, 1, 2, 3, 4: going back to the emergency fund reports
  // step 1 a second time.
  expect(told()).toBe(
    'conhecer_Nestra, 1, seguinte_reserva, 2, seguinte_criar anterior, 1, seguinte_reserva, 2, seguinte_criar seguinte, 3, seguinte_mealheiro seguinte, 4, Ok ok',
  );
});

test('the phone’s back button ends it', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { goBack } = await open();
  expect(isOpen()).toBe(true);
  // Calls the registered listeners by hand. One that returns true has taken the press, so the
  // system doesn't act on it too.
  const isTaken = await act(async () => listen.mock.calls.map(([, listener]) => listener({} as never)).includes(true));
  expect([isTaken, goBack.mock.calls.length, isOpen()]).toEqual([true, 1, false]);
});

// With one language the brand decides the fund's name; in English the names don't depend on it.
test.each([
  ['pt', undefined, ['Mealheiro', 'Reserva de emergência']],
  ['pt', inSolenne, ['Mealheiro', 'Fundo de emergência']],
  ['en', inSolenne, ['Money box', 'Emergency fund']],
])('in %s it shows the vaults that the account lacks', async (language, brand, names) => {
  mockI18n.language = language;
  await open({ brand });
  // Leaves the names that can't be found, so a failure tells which is missing.
  expect(names.filter((name) => !screen.queryByText(name, ALL))).toEqual([]);
});

test('what the customer hides stays hidden', async () => {
  await open({ isPrivate: true });
  // The account holds 912.5, so any trace of 912 would give the amount away, also in hidden
  // elements.
  expect(screen.queryByText(/912/, ALL)).toBeNull();
});
