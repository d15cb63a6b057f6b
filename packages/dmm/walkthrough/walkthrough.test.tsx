import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerProvider } from '@vantor/core/screen-kit/layers';
import { useEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { getInitialStateMock } from './sample/getInitialStateMock.ts';
import { WalkthroughPage } from './WalkthroughPage.tsx';

const mockI18n = { language: 'en' };
jest.mock('react-i18next', () => {
  const t = (key: string) => key.replace('DMM.walkthrough.', '');
  return { useTranslation: () => ({ t, i18n: mockI18n }) };
});
jest.mock('../../core/widgets/walkthrough/useTarget.ts', () => ({
  useTarget: () => ({ target: { top: 0, left: 0, width: 300, height: 100 } }),
}));
const mockLog = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (_name: string, event: string) => mockLog(JSON.parse(event)) },
}));
beforeEach(() => {
  jest.useFakeTimers();
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  mockLog.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const ALL = { includeHiddenElements: true };
const pass = async (milliseconds = 1500) => {
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};
const visit = { end: () => {} };
const Page = () => {
  const [isOpen, setIsOpen] = useState(true);
  useEffect(() => {
    visit.end = () => setIsOpen(false);
  }, []);
  return <MultiLayerProvider>{isOpen && <WalkthroughPage />}</MultiLayerProvider>;
};
const open = async () => {
  const page = await openPage({
    route: DMMPaths.DMM_DASHBOARD_WALKTHROUGH,
    component: Page,
    actions: [dashboardLoaded({ isDmmFirstUsageAfterSetup: true, isToShowWalkThrough: true })],
    answers: {},
    navigation: { canOpen: () => true },
  });
  const flags = () => {
    const { isDmmFirstUsageAfterSetup, isToShowWalkThrough } = page.dmm().base;
    return [isDmmFirstUsageAfterSetup, isToShowWalkThrough];
  };
  return { ...page, flags };
};
/** Presses a button of the card that shows: it does once its height is known. */
const press = async (title: string, button: string) => {
  let measured = screen.getByText(`${title}.title`, ALL);
  while (!measured.props['onLayout']) measured = measured.parent!;
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 150 } } });
  await fireEvent.press(button === 'close' ? screen.getByRole('button', { name: 'Fechar' }) : screen.getByText(button));
  await pass();
};
const isShown = () => screen.queryByText('next', ALL) !== null;
const told = () =>
  mockLog.mock.calls.map(([{ eName, screen_name }]) => (eName === 'screen_view' ? screen_name.replace('gerir/', '') : eName)).join(', ');

test('the tour goes to and fro, tells of it, and shows the sample alone', async () => {
  const { goBack, flags, dmm } = await open();
  await pass();
  const before = dmm();
  await press('step1IncomeAndOutcome', 'next');
  await press('step2Widgets', 'next');
  await press('step3Search', 'previous');
  await press('step2Widgets', 'next');
  await press('step3Search', 'next');
  await press('step4GraphDetails', 'next');
  await press('step5GraphDetails', 'next');
  expect(screen.getAllByText('Supermarket', ALL).length).toBeGreaterThan(0);
  expect(dmm()).toBe(before);
  expect(goBack).not.toHaveBeenCalled();
  await press('step6Menu', 'finish');
  expect([goBack.mock.calls.length, isShown(), flags()]).toEqual([1, false, [true, true]]);
  expect(told()).toBe(
    'walkthrough, wt-geral/1, seguinte, wt-geral/2, seguinte, wt-geral/3, anterior, wt-geral/2, seguinte, wt-geral/3, seguinte, wt-geral/4, concluir, wt-geral/1',
  );
});

test.each([
  ['its cross', 'close', [false, true]],
  ['the phone’s back button', 'back', [false, false]],
])('%s ends it', async (_, way, flagsAfter) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const { goBack, flags } = await open();
  await pass();
  if (way === 'close') await press('step1IncomeAndOutcome', 'close');
  else await act(async () => listen.mock.calls.map(([, listener]) => listener({} as never)));
  await pass();
  expect([goBack.mock.calls.length, isShown(), flags()]).toEqual([1, false, flagsAfter]);
});

test('left at once, it doesn’t begin', async () => {
  await open();
  await pass(500);
  await act(async () => visit.end());
  await pass();
  expect(isShown()).toBe(false);
});

test.each([
  ['pt', 'Casa'],
  ['en', 'Home'],
  ['PT', 'Home'],
])('in %s the sample is written in its language', (language, name) => {
  const sample = getInitialStateMock(language);
  expect(sample.categories.categoriesDefinitions.data[4]?.name).toBe(name);
  expect(getInitialStateMock(language)).toBe(sample);
});
