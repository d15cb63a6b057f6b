import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { NativeBridgeNavigation } from '#bridges/index.ts';
import { ConfirmationOperation } from '#screen-kit/buttons/index.ts';
import { useLifecycleListener, useOperationStatus, usePreventBack } from './index.ts';

jest.mock('#bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('#bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: jest.fn(), removeListeners: jest.fn() },
}));

type Screens = { First: undefined; Second: undefined };
const { Navigator, Screen } = createNativeStackNavigator<Screens>();

type BackListener = Parameters<typeof BackHandler.addEventListener>[1];
let backListeners: BackListener[] = [];
beforeEach(() => {
  backListeners = [];
  jest.spyOn(console, 'log').mockReturnValue();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    backListeners.push(listener);
    return { remove: () => (backListeners = backListeners.filter((known) => known !== listener)) };
  });
});
afterEach(() => jest.restoreAllMocks());

/** The first of a flow's two screens uses the hook. */
const draw = async <T,>(useHook: () => T) => {
  const seen: { navigation?: ReturnType<typeof useNavigationContainerRef<Screens>>; latest?: T } = {};
  const First = () => {
    seen.latest = useHook();
    return null;
  };
  const Flow = () => {
    seen.navigation = useNavigationContainerRef<Screens>();
    return (
      <NavigationContainer ref={seen.navigation}>
        <Navigator>
          <Screen name="First" component={First} />
          <Screen name="Second">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    );
  };
  await render(<Flow />);
  return {
    latest: () => seen.latest,
    openSecond: () => act(async () => seen.navigation?.navigate('Second')),
    goBack: () => act(async () => seen.navigation?.goBack()),
  };
};

/** The phone asks the latest listener first. */
const pressBack = () => act(async () => backListeners.findLast((listener) => listener({ eventType: 'hardwareBackPress' } as never)));

test.each([
  ['does nothing where there is no way back', { skipBack: true }, 0, 0],
  ['does what the screen says', {}, 1, 0],
  ['leads from the first screen to the accounts', { onBackAction: undefined }, 0, 1],
])('the back button %s, while the screen has the focus', async (_, options, ownCalls, calls) => {
  const onBackAction = jest.fn();
  const toAccounts = jest.spyOn(NativeBridgeNavigation, 'goToAccountsTab').mockRejectedValue(new Error('no host'));
  const { openSecond } = await draw(() => usePreventBack({ onBackAction, ...options }));
  await pressBack();
  await openSecond();
  await pressBack();
  expect([onBackAction.mock.calls.length, toAccounts.mock.calls.length]).toEqual([ownCalls, calls]);
});

test('a running change holds the screen until it ends, and layers above it are still asked first', async () => {
  let setRunning: ((isRunning: boolean) => void) | undefined;
  const leave = jest.fn();
  await draw(() => {
    const [isRunning, set] = useState(false);
    setRunning = set;
    usePreventBack({ skipBack: isRunning, onBackAction: () => leave(isRunning) });
  });
  const closeLayer = jest.fn(() => true);
  const layer = BackHandler.addEventListener('hardwareBackPress', closeLayer);
  await act(async () => setRunning?.(true));
  await pressBack();
  expect(closeLayer).toHaveBeenCalledTimes(1);
  layer.remove();
  await pressBack();
  expect(leave).not.toHaveBeenCalled();
  await act(async () => setRunning?.(false));
  await pressBack();
  expect(leave.mock.calls).toEqual([[false]]);
});

test('a screen hears of its host only while it has the focus', async () => {
  const appeared = jest.fn();
  const { openSecond, goBack } = await draw(() => useLifecycleListener({ id: 'Test', RNWillAppear: () => appeared() }));
  const emit = () => act(async () => DeviceEventEmitter.emit('RNLifecycleWillAppear', {}));
  await emit();
  await openSecond();
  await emit();
  expect(appeared).toHaveBeenCalledTimes(1);
  await goBack();
  await emit();
  expect(appeared).toHaveBeenCalledTimes(2);
});

test('an operation starts anew when the screen is returned to', async () => {
  const { latest, openSecond, goBack } = await draw(useOperationStatus);
  await act(async () => latest()?.setOperationStatus(ConfirmationOperation.done));
  expect(latest()?.operationStatus).toBe('Done');
  await openSecond();
  await goBack();
  expect(latest()?.operationStatus).toBeUndefined();
});
