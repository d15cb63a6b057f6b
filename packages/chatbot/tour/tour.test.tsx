import { act, fireEvent, screen } from '@testing-library/react-native';
import { MultiLayerProvider } from '@vantor/core/screen-kit/layers';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatWalkthroughPage } from './ChatWalkthroughPage.tsx';

const mockLog = jest.fn();
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: async (_name: string, event: string) => mockLog(JSON.parse(event)) },
}));
jest.mock('react-i18next', () => ({
  useTranslation: () => ({
    t: (key: string, values?: { userName?: string }) => values?.userName ?? key.replace(/^chatbot\.walkthrough\./, ''),
  }),
}));
jest.mock('../../core/widgets/walkthrough/useTarget.ts', () => ({
  useTarget: () => ({ target: { top: 0, left: 0, width: 100, height: 100 } }),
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
const Page = () => (
  <MultiLayerProvider>
    <ChatWalkthroughPage />
  </MultiLayerProvider>
);
/** In steps: what follows from one comes with the next. */
const pass = async (milliseconds = 1000) => {
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};
/** A card shows once its height is known. */
const awaitCard = async (step: number) => {
  await pass();
  let measured = screen.getByText(`steps.step${step}.title`, ALL);
  while (!measured.props['onLayout']) measured = measured.parent!;
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 150 } } });
};
/** Shows the card of a step, and presses its button. */
const goOn = async (step: number) => {
  await awaitCard(step);
  await fireEvent.press(screen.getByText(`buttons.${step === 0 ? 'start' : 'next'}Button`));
};
const told = () => mockLog.mock.calls.map(([{ eName, screen_name }]) => (eName === 'screen_view' ? screen_name : [eName, screen_name]));
const isShown = (text: string) => screen.queryAllByText(text, ALL).length > 0;
const open = () =>
  openPage({
    route: ChatbotPaths.CHATBOT_WALKTHROUGH,
    component: Page,
    actions: [
      ChatbotActions.getInitialContextSuccess({ isEnrolled: true, customerName: 'Ana' }),
      ChatbotActions.toggleShowWalkthrough({ showWalkthrough: true }),
    ],
  });

test('the tour tells its story on a chat, and leads back to the real one', async () => {
  const { chatbot, navigate } = await open();
  expect([chatbot().showWalkthrough, isShown('Ana'), told()]).toEqual([false, true, ['chatbot/walkthrough-1']]);
  const story: boolean[][] = [];
  for (let step = 0; step < 7; step += 1) {
    expect(navigate).not.toHaveBeenCalled();
    await goOn(step);
    story.push(['step1.inputValue', 'step5.chip1'].map((text) => isShown(`steps.${text}`)));
  }
  expect(story.map((shown) => shown.filter(Boolean).length)).toEqual([0, 1, 1, 1, 2, 2, 2]);
  expect(told().slice(1)).toEqual([
    ...[2, 3, 4, 5, 6, 7].map((card) => `chatbot/walkthrough-${card}`),
    ['fechar_walkthrough', 'chatbot/walkthrough-7'],
  ]);
  expect([navigate.mock.calls, isShown('steps.step6.title')]).toEqual([[[ChatbotPaths.CHATBOT]], false]);
});

test('its cross ends it at any card', async () => {
  const { navigate } = await open();
  for (const step of [0, 1, 2]) await goOn(step);
  await awaitCard(3);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await pass();
  expect(told().slice(-2)).toEqual(['chatbot/walkthrough-4', ['fechar_walkthrough', 'chatbot/walkthrough-4']]);
  expect([navigate.mock.calls, isShown('steps.step3.title')]).toEqual([[[ChatbotPaths.CHATBOT]], false]);
});
