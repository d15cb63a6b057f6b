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
  Object.assign(AppState, { currentState: 'background' }); // left while the module opened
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

  /** A phone that rests runs no timers. */
  const rest = (minutes: number) => jest.setSystemTime(Date.now() + minutes * MINUTE);

  rest(2);
  changeHost('Appear');
  changeApp('active');
  changeApp('background');
  rest(5);
  changeApp('active');
  changeHost('Appear'); // the same return
  rest(1);
  changeHost('Disappear');
  rest(4);
  changeApp('background'); // on to another application, and back to the host's screen
  rest(1);
  changeApp('active');
  changeApp('background');
  rest(2);
  changeApp('active');
  rest(3);
  changeHost('Appear');
  changeApp('background');
  rest(6);
  changeHost('Appear'); // before the application can read anything
  expect(away).toHaveLength(5);
  changeApp('active');
  expect(away).toEqual([2, 5, 5, 7, 10, 6].map((minutes) => minutes * MINUTE));
  returns.close();
  jest.useRealTimers();
});
