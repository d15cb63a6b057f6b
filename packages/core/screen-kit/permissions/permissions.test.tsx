import { Platform } from '@component-factory/base';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { checkMultiple, openSettings, type PermissionStatus, request } from 'react-native-permissions';
import { Provider } from 'react-redux';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { getPermission, type PermissionType } from '#phone/getPermission.ts';
import type { CustomModalProps } from '#screen-kit/modal/index.ts';
import { UserReducer } from '#state/index.ts';
import { type PermissionOptions, usePermission } from './index.ts';

let mockModal: CustomModalProps | undefined;
jest.mock('#screen-kit/modal/index.ts', () => ({
  useModalContext: () => ({ openModal: (props: CustomModalProps) => (mockModal = props), closeModal: () => (mockModal = undefined) }),
}));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

type Statuses = Partial<Record<PermissionType, PermissionStatus>>;
let phone: Statuses;
const answers = () => Object.fromEntries(Object.entries(phone).map(([type, status]) => [getPermission(type as PermissionType), status]));

/** The phone's dialog, in which the customer decides. */
const customerSays = (type: PermissionType, status: PermissionStatus) =>
  jest.mocked(request).mockImplementationOnce(async () => {
    phone[type] = status;
    return status;
  });

const draw = async (system: 'android' | 'ios', statuses: Statuses, options: Partial<PermissionOptions> = {}) => {
  jest.spyOn(Platform, 'is').mockImplementation((name) => name === system);
  phone = statuses;
  jest.mocked(checkMultiple).mockImplementation(async () => answers() as never);
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  const onCloseModalCallback = jest.fn();
  const store = configureStore({ reducer: { appState: combineReducers({ user: UserReducer }) } });
  const { result } = await renderHook(
    () => usePermission({ permissionTypes: Object.keys(statuses) as PermissionType[], onCloseModalCallback, ...options }),
    { wrapper: ({ children }: { children?: ReactNode }) => <Provider store={store}>{children}</Provider> },
  );
  return {
    result,
    outcomes: onCloseModalCallback.mock.calls,
    stored: () => store.getState().appState.user.permissionStatus,
    ask: () => act(() => result.current.openRequestPermissions()),
    press: (button: 'primaryButton' | 'secondaryButton') => act(async () => mockModal?.[button]?.onPress?.()),
    comeBack: () => act(async () => onAppState.mock.calls.forEach(([, changed]) => changed('active'))),
  };
};

beforeEach(() => {
  mockModal = undefined;
});
afterEach(() => jest.restoreAllMocks());

test('each missing permission is explained and asked for in turn', async () => {
  const { ask, press, outcomes } = await draw('ios', { voiceRecognition: 'denied', microphone: 'denied' });
  await ask();
  expect(mockModal?.title).toBe('chatbot.usePermission.voiceRecognition.denied.title');
  customerSays('voiceRecognition', 'granted');
  await press('primaryButton');
  expect(mockModal?.title).toBe('chatbot.usePermission.microphone.denied.title');
  customerSays('microphone', 'granted');
  await press('primaryButton');
  expect(mockModal).toBeUndefined();
  expect(outcomes).toEqual([['granted', false]]);
});

test('who refuses an Android phone is sent to its settings, until the phone says that it is allowed', async () => {
  const { ask, press, outcomes, stored, comeBack, result } = await draw('android', { microphone: 'denied', geolocation: 'granted' });
  await ask();
  customerSays('microphone', 'denied');
  await press('primaryButton');
  expect(stored()).toEqual({ microphone: 'blocked' });
  await ask();
  expect(mockModal?.primaryButton?.label).toBe('chatbot.usePermission.continue.blocked');
  await press('primaryButton');
  expect(openSettings).toHaveBeenCalledTimes(1);
  phone.microphone = 'granted';
  await comeBack();
  await waitFor(() => expect(result.current.permissionStatus).toBe('granted'));
  expect(stored()).toEqual({ microphone: 'granted' });
  await ask();
  expect(outcomes).toEqual([
    ['denied', false],
    ['denied', true],
    ['granted', false],
  ]);
});

test('limited access is enough, and what the phone lacks is never asked for', async () => {
  const { ask, outcomes } = await draw('ios', { readContacts: 'limited', geolocation: 'unavailable' });
  await ask();
  expect(mockModal).toBeUndefined();
  expect(outcomes).toEqual([['granted', false]]);
});

test('a customer whose phone can hear nothing is told so', async () => {
  const { ask, press, outcomes, result } = await draw('ios', { voiceRecognition: 'granted', microphone: 'unavailable' });
  expect(result.current.permissionStatus).toBe('blocked');
  await ask();
  expect(mockModal?.title).toBe('chatbot.usePermission.unavailable.title');
  await press('primaryButton');
  expect(mockModal).toBeUndefined();
  expect(outcomes).toEqual([['unavailable']]);
});

test.each([
  ['by the button', () => mockModal?.secondaryButton?.onPress?.()],
  ['beside the card', () => mockModal?.onPressOverlay?.()],
])('a customer who has refused once, %s, is left alone', async (_, cancel) => {
  const { ask, outcomes, result } = await draw('ios', { readContacts: 'denied' }, { uniqueInteraction: true });
  await ask();
  await act(async () => cancel());
  await ask();
  expect(mockModal).toBeUndefined();
  expect(result.current.hasUserInteracted.current).toBe(true);
  expect(outcomes).toEqual([['denied']]);
});
