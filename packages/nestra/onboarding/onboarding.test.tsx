import { Platform } from '@component-factory/base';
import { inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { StyleSheet } from 'react-native';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from '#testing/openPage.tsx';
import { StartPage } from './start/StartPage.tsx';
import { OnboardingSlide } from './stories/OnboardingSlide.tsx';
import { StoriesPage } from './stories/StoriesPage.tsx';

const mockLogEvent = jest.fn(async (_name: string, _event: string) => undefined);
jest.mock('../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../core/bridges/hostModules.ts'),
  NativeModuleFirebaseEvents: { logEventAsync: (name: string, event: string) => mockLogEvent(name, event) },
}));
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: () => true,
}));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
  useSafeAreaInsets: () => ({ top: 44, bottom: 34, left: 0, right: 0 }),
}));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const { NESTRA_BLOCKING_REASONS, NESTRA_TERMS_AND_CONDITIONS, NESTRA_VALIDATE_ACCOUNTS } = NestraPaths;

test.each([
  ['is blocked', 0, ['NoAccounts'], undefined, [], [[NESTRA_BLOCKING_REASONS, { blockingReason: 'NoAccounts' }]]],
  [
    'is blocked before the account is known',
    1,
    ['UnderAge', 'NoAccounts'],
    undefined,
    [1],
    [[NESTRA_BLOCKING_REASONS, { blockingReason: 'UnderAge' }]],
  ],
  ['has one account', 1, [], 'AccountDataValidationInactive', [1], [[NESTRA_TERMS_AND_CONDITIONS]]],
  ['has one account to mend', 1, [], 'SessionHolder', [1], [[NESTRA_VALIDATE_ACCOUNTS]]],
  ['has two accounts', 2, [], 'None', [1], [[NESTRA_VALIDATE_ACCOUNTS]]],
  ['has an account that isn’t known yet', 1, [], undefined, [1], []],
])('the way on for a customer who %s', async (_, count, blockingReasons, personDataValidationStatus, validated, opened) => {
  const accountsInformation = Array.from({ length: count }, (_each, index) => ({
    account: { id: index + 1, name: '', accountNumber: '', currency: 'EUR', haveNestra: false },
  }));
  const { navigate, asked } = await openPage({
    route: NestraPaths.NESTRA_ONBOARDING_START,
    component: StartPage,
    actions: [
      NestraActions.getInitOperationSuccess({ initOperation: { accountsInformation, anyAccountSubscribed: false, blockingReasons } }),
    ],
    answers: personDataValidationStatus ? { ValidateCustomer: () => ({ data: { personDataValidationStatus } }) } : {},
  });
  await act(() => settle());
  await fireEvent.press(screen.getByText('nestra.onboarding.start.button'));
  expect([asked('ValidateCustomer').map(({ data }) => data['accountId']), navigate.mock.calls]).toEqual([validated, opened]);
});

test('the welcome can ask again about an account of which the service says nothing', async () => {
  const account = { id: 1, name: '', accountNumber: '', currency: 'EUR', haveNestra: false };
  const initOperation = { accountsInformation: [{ account }], anyAccountSubscribed: false, blockingReasons: [] };
  const answers = [() => Promise.reject('Down'), () => ({ data: { personDataValidationStatus: 'None' } })];
  const { navigate } = await openPage({
    route: NestraPaths.NESTRA_ONBOARDING_START,
    component: StartPage,
    actions: [NestraActions.getInitOperationSuccess({ initOperation })],
    answers: { ValidateCustomer: () => answers.shift()?.() ?? {} },
  });
  for (const text of ['nestra.tryAgain', 'nestra.onboarding.start.button']) {
    await act(() => settle());
    await fireEvent.press(screen.getByText(text));
  }
  expect([screen.queryByText('nestra.tryAgain'), navigate.mock.calls]).toEqual([null, [[NESTRA_TERMS_AND_CONDITIONS]]]);
});

test('the second brand’s header lies below the phone’s own line, and on white once the page has moved under it', async () => {
  await openPage({ route: NestraPaths.NESTRA_ONBOARDING_START, component: StartPage, brand: inSolenne });
  const styleOfHeader = () => {
    let box = screen.getByRole('button', { name: 'Voltar' });
    while (StyleSheet.flatten(box.props['style'])?.position !== 'absolute') box = box.parent!;
    return StyleSheet.flatten(box.props['style']);
  };
  expect(styleOfHeader()).toMatchObject({ top: 44 });
  expect(styleOfHeader()).not.toHaveProperty('backgroundColor', expect.any(String));
  const [page] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  await fireEvent.scroll(page!, { nativeEvent: { contentOffset: { y: 300 } } });
  expect(styleOfHeader()).toMatchObject({ backgroundColor: '#FFFFFF' });
});

test('the stories report each slide and lead to the welcome', async () => {
  mockLogEvent.mockClear();
  const { navigate } = await openPage({ route: NestraPaths.NESTRA_ONBOARDING_STORIES, component: StoriesPage });
  const next = () => fireEvent.press(screen.getByTestId('nestra-onboarding-next-button'));
  await next();
  await next();
  expect(screen.queryByTestId('nestra-onboarding-link-button')).toBeNull();
  expect(navigate).not.toHaveBeenCalled();
  await next();
  expect(navigate.mock.calls).toEqual([[NestraPaths.NESTRA_ONBOARDING_START]]);
  expect(mockLogEvent.mock.calls.map(([name, event]) => `${name} ${/onboarding-\d/.exec(event)?.[0]}`)).toEqual([
    'custom_event onboarding-1',
    'screen_view onboarding-1',
    'screen_view onboarding-2',
    'custom_event onboarding-2',
    'custom_event onboarding-3',
    'screen_view onboarding-3',
  ]);
});

test('the stories’ small letters don’t set the height of the large ones’ lines on Android', async () => {
  jest.spyOn(Platform, 'is').mockImplementation((name) => name === 'android');
  await render(<OnboardingSlide textI18nKey="nestra.onboarding.stories.screen.1" />, { wrapper: inSolenne });
  expect(StyleSheet.flatten(screen.getByRole('header').props.style as object)).not.toHaveProperty('lineHeight');
});
