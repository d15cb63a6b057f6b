import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, renderHook } from '@testing-library/react-native';
import { BusinessUIProviderSwitch } from '@vantor/business-kit';
import { settle } from '@vantor/core/testing';
import type { ReactNode } from 'react';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { ChatbotActions } from '#state/chatbotSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatOnboardingPage } from './onboarding/ChatOnboardingPage.tsx';
import { useAutomaticMessages } from './onboarding/useAutomaticMessages.ts';
import { ConditionsPdfPreviewPage } from './terms/ConditionsPdfPreviewPage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => undefined));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const TEXTS = 'chatbot.onboarding.conditionSlide2';
const Page = () => (
  <BusinessUIProviderSwitch>
    <ConditionsPdfPreviewPage />
  </BusinessUIProviderSwitch>
);

const read = async (isEnrolled: boolean, accepted: boolean, brand = inAurelle) => {
  const documents = ['v1', 'v2'];
  const reply = () => ({ data: { accepted } });
  const page = await openPage({
    route: ChatbotPaths.CHATBOT_CONDITIONS_PDF_PREVIEW,
    component: Page,
    brand,
    actions: [ChatbotActions.getInitialContextSuccess({ isEnrolled, customerName: 'Ana', totalBroadcastMessages: 2 })],
    answers: {
      GetTermsAndConditionsDocument: () => {
        const id = documents.shift();
        return { data: { termsAndConditionsId: id, content: `JVBERi0${id}` } };
      },
      EnrollUser: reply,
      AcceptTermsAndConditions: reply,
      UpdateSettings: ({ data }) => ({ data }),
    },
  });
  const wait = () => act(() => settle(50));
  const place = { pages: { current: 1, total: 1 }, scroll: { percentage: 0, position: '0', total: 0 } };
  const draw = () =>
    fireEvent(page.getByTestId('webview'), 'message', { nativeEvent: { data: JSON.stringify({ type: 'ON_LOAD', payload: place }) } });
  const accept = async () => fireEvent.press(await page.findByRole('button', { name: `${TEXTS}.buttonText` }, { timeout: 5000 }));
  await wait();
  await draw();
  return { ...page, wait, draw, accept };
};

test.each([
  ['a new customer enrols, and is shown around', false, { EnrollUser: 1, AcceptTermsAndConditions: 0, UpdateSettings: 1 }, true],
  ['new terms are accepted, and nothing else changes', true, { EnrollUser: 0, AcceptTermsAndConditions: 1, UpdateSettings: 0 }, false],
])('%s', async (_, isEnrolled, expected, showWalkthrough) => {
  const { accept, wait, asked, chatbot } = await read(isEnrolled, true);
  await accept();
  await accept();
  await wait();
  expect(Object.fromEntries(Object.keys(expected).map((name) => [name, asked(name).length]))).toEqual(expected);
  expect(chatbot()).toMatchObject({
    isEnrolled: true,
    acceptedLastTermsAndConditions: true,
    showWalkthrough,
    customerName: 'Ana',
    totalBroadcastMessages: 2,
  });
});

test('terms that are no longer in force are loaded anew, and can be accepted once they are seen', async () => {
  const { accept, wait, draw, asked, getByText, chatbot } = await read(true, false, inSolenne);
  await accept();
  await wait();
  expect(getByText(`${TEXTS}.outdated.title`)).toBeTruthy();
  expect(chatbot().acceptedLastTermsAndConditions).toBeFalsy();
  await fireEvent.press(getByText(`${TEXTS}.outdated.button`));
  await accept();
  await draw();
  await accept();
  await wait();
  expect(asked('AcceptTermsAndConditions').map(({ data }) => data.termsAndConditionsId)).toEqual(['v1', 'v2']);
});

test('messages come one by one; the first after a stop replaces the last', async () => {
  jest.useFakeTimers();
  const wrapper = ({ children }: { children: ReactNode }) => children;
  const { result } = await renderHook(() => useAutomaticMessages({ messages: ['a', 'b', 'c', 'd'], initialCount: 2 }), { wrapper });
  const shown = () => result.current.visibleMessages.map(({ item }) => item).join('');
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  await pass(1200);
  expect(shown()).toBe('a');
  await pass(6000);
  expect(shown()).toBe('ab');
  await act(() => result.current.start(4));
  await pass(1200);
  expect(shown()).toBe('ac');
  await pass(6000);
  expect(shown()).toBe('acd');
});

test('whoever taps twice to hear more hears more, and goes on with the next press', async () => {
  jest.useFakeTimers({ advanceTimers: 50 });
  const { navigate, getByText, getByRole } = await openPage({
    route: ChatbotPaths.CHATBOT_ONBOARDING,
    component: ChatOnboardingPage,
    brand: inSolenne,
  });
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  await pass(6000);
  await pass(5000);
  const more = getByText('chatbot.onboarding.slide2.button1');
  await fireEvent.press(more);
  await fireEvent.press(more);
  expect(navigate).not.toHaveBeenCalled();
  await pass(5000);
  await fireEvent.press(getByRole('button', { name: 'chatbot.onboarding.slide2.button2' }));
  expect(navigate).toHaveBeenCalledTimes(1);
});
