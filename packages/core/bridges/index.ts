export { dispatchFirebaseActionEventCreator, dispatchFirebaseScreenEventCreator, FirebaseEventGenericError } from './analytics.ts';
export type { AnalyticsEventMap } from './analytics.ts';
export { getRedirectModule } from './getRedirectModule.ts';
export * from './hostModules.ts';
export { NativeBridgeAccounts } from './NativeBridgeAccounts.ts';
export { NativeBridgeAutoComplete } from './NativeBridgeAutoComplete.ts';
export { NativeBridgeBottomBar } from './NativeBridgeBottomBar.ts';
export { NativeBridgeFirebaseEvents } from './analytics.ts';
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
