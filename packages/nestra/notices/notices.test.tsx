import { act, fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { VisualizationProfile } from './VisualizationProfile.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** In steps: what follows from the end of a move comes with the next one. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};

test.each([
  ['1', [[NestraPaths.NESTRA_FAQS]], 0],
  ['2', [], 1],
])('help %s opens once its drawer has gone', async (row, pages, calls) => {
  const callBank = jest.spyOn(NativeBridgeNavigation, 'goToContactsPage').mockResolvedValue(undefined);
  const { navigate } = await openPage({
    route: NestraPaths.NESTRA_DASHBOARD,
    component: VisualizationProfile,
    navigation: { canOpen: () => true },
  });
  await fireEvent.press(screen.getByText('nestra.onboarding.helpLink.2'));
  await pass(1000);
  await fireEvent.press(screen.getByText(`nestra.onboarding.helpDrawer.${row}`));
  await pass(50);
  expect([navigate.mock.calls, callBank.mock.calls.length]).toEqual([[], 0]);
  await pass(2000);
  expect([navigate.mock.calls, callBank.mock.calls.length]).toEqual([pages, calls]);
});
