import { randomBytes, randomUUID } from 'node:crypto';
import { playWorklets } from './worklets.mjs';

const { performance, queueMicrotask, setTimeout } = globalThis;

const DIMENSIONS = {
  ios: { window: { width: 390, height: 844, scale: 3, fontScale: 1 } },
  android: { windowPhysicalPixels: { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 } },
};
const SYSTEM = { ios: { osVersion: '18.2', interfaceIdiom: 'phone' }, android: { Version: 35, Release: '15' } };

/** A native module with these methods. All others do nothing. */
const played = (module = {}) =>
  new Proxy(module, { get: (_, method) => module[method] ?? (method === 'getConstants' ? () => ({}) : () => undefined) });

/** The phone's network: `ask` answers the text for an address and a body. */
const playNetwork = (platform, ask, emit) => {
  const answers = new Map();
  const send = async (id, address, { string }) => {
    const text = await ask(address, string);
    answers.set(id, text);
    emit('didReceiveNetworkResponse', [id, 200, {}, address]);
    emit('didReceiveNetworkData', [id, { blobId: id, offset: 0, size: text.length }]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  };
  let requests = 0;
  const sendRequest = {
    android: (_method, address, id, _headers, data) => void send(id, address, data),
    ios: ({ url, data }, tellId) => {
      tellId((requests += 1));
      void send(requests, url, data);
    },
  }[platform];
  return { Networking: { sendRequest }, FileReaderModule: { readAsText: async ({ blobId }) => answers.get(blobId) } };
};

/** The native modules. Of the bank's application, only the one that asks who the customer is does anything. */
export const playModules = ({ platform, ask, measures, onError, restyle }) => {
  const callable = new Map();
  const find = (name) => callable.get(name)();
  const emit = (...event) => find('RCTDeviceEventEmitter').emit(...event);
  const modules = {
    PlatformConstants: { getConstants: () => ({ reactNativeVersion: {}, ...SYSTEM[platform] }) },
    DeviceInfo: { getConstants: () => ({ Dimensions: DIMENSIONS[platform] }) },
    NativeDOMCxx: measures,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: { requestIdleCallback: (work) => setTimeout(() => work({ didTimeout: false, timeRemaining: () => 40 })) },
    RNGetRandomValues: { getRandomBase64: (count) => randomBytes(count).toString('base64') },
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
    WorkletsModule: { installTurboModule: () => playWorklets(onError, restyle) },
    ReanimatedModule: {
      installTurboModule: () =>
        (globalThis.__reanimatedModuleProxy = played({ createDetachedShadowNodeWrapper: (node) => ({ tag: node?.view.tag }) })),
    },
    ImageLoader: { getSize: async () => [100, 100] },
    ReactNativeBridgeAuthentication: { authenticate: async () => ({ status: 'success', biometricGuid: randomUUID() }) },
    ...playNetwork(platform, ask, emit),
  };
  const moduleOf = (name) => played(modules[name]);
  Object.assign(globalThis, {
    RN$Bridgeless: true,
    RN$handleException: (error) => {
      onError(error);
      return true;
    },
    RN$registerCallableModule: (name, get) => callable.set(name, get),
    RN$LegacyInterop_UIManager_getConstants: () => ({ BVLinearGradient: {} }),
    nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(name) }),
    nativeLoggingHook() {},
    nativePerformanceNow: () => performance.now(),
    __turboModuleProxy: moduleOf,
  });
  return { open: (name, launch) => find('AppRegistry').runApplication(name, { rootTag: 1, initialProps: launch, fabric: true }) };
};
