export { type AnalyticsEventMap, dispatchFirebaseActionEventCreator, dispatchFirebaseScreenEventCreator } from './analytics.ts';
export { getRedirectModule } from './getRedirectModule.ts';
// The host's modules that a flow calls itself; the others are reached through their bridge.
export {
  type HostModules,
  type InputMode,
  type NativeBridgeEvent,
  NativeBridgeEvents,
  NativeModuleAuthentication,
  NativeModuleFirebaseEvents,
  NativeModuleLifecycleEvents,
  NativeModuleNotifications,
  NativeModuleSideMenu,
} from './hostModules.ts';
export { NativeBridgeAccounts } from './NativeBridgeAccounts.ts';
export { NativeBridgeAutoComplete } from './NativeBridgeAutoComplete.ts';
export { NativeBridgeBottomBar } from './NativeBridgeBottomBar.ts';
export { NativeBridgeLifecycle } from './NativeBridgeLifecycle.ts';
export { NativeBridgeNavigation } from './NativeBridgeNavigation.ts';
export { NativeBridgePersistence } from './NativeBridgePersistence.ts';
export { NativeBridgeSession } from './NativeBridgeSession.ts';
export {
  NativeBridgeFloatingButton,
  NativeBridgeModals,
  NativeBridgeUploads,
  ReactNativeBridgeInputMode,
  ReactNativeBridgeNotifications,
} from './smallBridges.ts';
