/*
 * Renders the header's callout and menu against a prepared state and checks what is on screen and
 * where a press leads. `open` brings up the callout and hands back the navigation mock, `offered`
 * lists the options on screen, and `choose` presses one of them. Timers are fake, so `pass` has to
 * run before a check that depends on the callout having come or gone.
 */
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ModalContextProvider } from '@vantor/core/screen-kit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { CalloutHeader } from './CalloutHeader.tsx';
import { Menu } from './Menu.tsx';

// Texts come out as their translation keys, which is why the tests look for keys on screen.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const cyclesAggregates = { categoriesWithExpenses: [], cyclesAggregate: [{ cycleId: 'now', cycleMonth: 3 }] };
const loaded = dashboardLoaded({ cyclesAggregates, rateDmm: true });
/**
 * One second of fake time inside `act`; the async form also lets promises settle between timers.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * Without `canOpen` the key is left out altogether, not passed as undefined.
 */
const open = async (state: DmmRootState, canOpen?: () => boolean) => {
  const navigate = jest.fn();
  await render(
    <ModalContextProvider>
      <CalloutHeader />
    </ModalContextProvider>,
    { wrapper: inFlow({ state, navigation: { navigate, ...(canOpen && { canOpen }) } }) },
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
  await pass();
  return navigate;
};
const choose = async (name: string) => {
  await fireEvent.press(screen.getByText(`DMM.dashboard.callout.${name}`));
};
/**
 * Gives an empty list when nothing matches, and keeps the order on screen, so `toEqual` checks the
 * order of the options too.
 */
const offered = () => screen.queryAllByText(/^DMM.dashboard.callout/).map(({ children }) => children[0]);
const textsOf = (...names: string[]) => names.map((name) => `DMM.dashboard.callout.${name}`);

test('the options stay closed until the figures are there', async () => {
  await open(stateAfter([dashboardLoaded()]));
  expect(offered()).toEqual([]);
});

test('an option opens its page when the callout has gone', async () => {
  const navigate = await open(stateAfter([loaded]));
  expect(offered()).toEqual(textsOf('categories', 'tags', 'accounts', 'analysisStart', 'notifications', 'tutorial', 'feedback'));
  await choose('tags');
  // The press alone doesn't navigate yet; the route is opened during the second that follows.
  expect(navigate).not.toHaveBeenCalled();
  await pass();
  expect(navigate.mock.calls).toEqual([[DMMPaths.DMM_EDIT_TAGS]]);
});

test('without pages only what the host has is offered', async () => {
  const goToNotificationSettings = jest.spyOn(NativeBridgeNavigation, 'goToNotificationSettings').mockResolvedValue(undefined);
  await open(stateAfter([loaded]), () => false);
  // Notifications lead to the host's own settings and don't depend on `canOpen`, as the pages do.
  expect(offered()).toEqual(textsOf('notifications'));
  await choose('notifications');
  expect(goToNotificationSettings).toHaveBeenCalledTimes(1);
});

test('accounts that didn’t load are told of, and not opened', async () => {
  const navigate = await open(stateAfter([loaded, DMMActions.accounts.getAccountsFailure()]));
  await choose('accounts');
  await pass();
  // `getByText` throws when the text is missing, so this line is an assertion in itself.
  screen.getByText('DMM.errorModal.gettingAccounts.title');
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  [0, false],
  [120, true],
])('scrolled by %d, the month in the header is read out: %s', async (scrollY, isRead) => {
  await render(<Menu scrollY={makeMutable(scrollY)} />, { wrapper: inFlow({ state: stateAfter([loaded]) }) });
  await pass();
  // The pattern matches any text that isn't empty, so a second text in the menu would fail this
  // too.
  expect(screen.queryAllByText(/./)).toHaveLength(isRead ? 1 : 0);
});
