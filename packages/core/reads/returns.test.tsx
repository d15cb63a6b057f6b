import { AppState, DeviceEventEmitter } from 'react-native';
import { listenForReturns } from './returns.ts';

jest.mock('../bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../bridges/hostModules.ts'),
  NativeModuleLifecycleEvents: { addListener: () => undefined, removeListeners: () => undefined },
}));

const MINUTE = 60_000;

test('who comes back, to the application or from the host’s other screens, has been away since they left', () => {
  jest.useFakeTimers();
  const onAppState = jest.spyOn(AppState, 'addEventListener');
  const away: number[] = [];
  const returns = listenForReturns();
  const listen = () =>
    returns.take((milliseconds) => {
      if (typeof milliseconds !== 'number') return; // it has been closed
      away.push(milliseconds);
      listen();
    });
  listen();
  const changeApp = (state: 'active' | 'background') => onAppState.mock.calls.forEach(([, changed]) => changed(state));
  const changeHost = (event: string) => DeviceEventEmitter.emit(`RNLifecycleWill${event}`, {});

  jest.advanceTimersByTime(MINUTE);
  changeApp('background');
  jest.advanceTimersByTime(5 * MINUTE);
  changeApp('active');
  changeHost('Appear'); // the same return
  jest.advanceTimersByTime(MINUTE);
  changeHost('Disappear');
  jest.advanceTimersByTime(2 * MINUTE);
  changeHost('Appear');
  expect(away).toEqual([5 * MINUTE, 2 * MINUTE]);
  returns.close();
  jest.useRealTimers();
});
