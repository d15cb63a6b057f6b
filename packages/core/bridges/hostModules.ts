import { NativeModules } from 'react-native';

/** What the host's session module says of the signed-in user; a field that it leaves out keeps the launch's value. */
export type SessionInfo = Partial<
  Record<'sessionId' | 'alias' | 'application' | 'geoId' | 'language' | 'targetInfrastructure' | 'targetSystem', string>
>;
export type InputMode = 'adjustPan' | 'adjustResize' | 'adjustNothing';
type Done = Promise<unknown>;

/** Everything that this module asks of the host application, by registered name. */
export interface HostModules {
  ReactNativeBridgeAccounts: {
    /** The picture of an account as base64 PNG text, empty when there is none. */
    getAccountImageBySequenceAsync: (sequence: string) => Promise<string>;
    getCardImageAsync: (fiid: string, accountType: string) => Promise<string>;
    refreshAccountsAsync: () => Done;
  };
  ReactNativeBridgeAuthentication: {
    /** A record, or its JSON text, with `status` and `biometricGuid`. */
    authenticate: () => Promise<unknown>;
  };
  ReactNativeBridgeAutoComplete: { getAutoCompleteAccounts: (beneficiary: string) => Promise<string[]> };
  ReactNativeBridgeBottomBar: { showBottomBarAsync: () => Done; hideBottomBarAsync: () => Done };
  ReactNativeBridgeFirebaseEvents: {
    logEventAsync: (eventName: string, event: string) => Done;
    setUserPropertyAsync: (name: string, value: string) => unknown;
  };
  ReactNativeBridgeFloatingButton: { changeFloatingButtonVisibility: (isVisible: boolean) => Done };
  ReactNativeBridgeInputMode: { setInputModeAsync?: (mode: InputMode) => Done };
  ReactNativeBridgeLifecycle: { getLatestLifeCycleEvent: () => string | null | undefined };
  ReactNativeBridgeModals: { showModalWithMessageString?: (message: string) => Done };
  ReactNativeBridgeNavigation: {
    goToAsync: (localId: string, payload?: string) => Done;
    goToTransactionAsync: (payload: string) => Done;
    openInternalUrlAsync: (url: string) => Done;
    dismiss: (additionalProps?: string) => void;
  };
  ReactNativeBridgeNotifications: {
    arePushNotificationsAvailableAsync: () => Promise<boolean>;
    setPushNotificationsStatusAsync: (isOn: boolean) => Done;
  };
  /** Memory-only values end with the host's process; the two stores share no key. */
  ReactNativeBridgePersistence: {
    save: (key: string, value: string, memoryOnly: boolean) => Promise<boolean>;
    load: (key: string, memoryOnly: boolean) => Promise<string | null | undefined>;
    delete: (key: string, memoryOnly: boolean) => Promise<boolean>;
  };
  ReactNativeBridgeSession: {
    getSessionId: () => string | undefined;
    getSessionInfo: () => SessionInfo | undefined;
    refreshTokenOAuthAsync: () => Promise<string | null | undefined>;
  };
  ReactNativeBridgeSideMenu: { toggleSideMenu: () => void };
  ReactNativeBridgeUploads: {
    /** The picked picture as base64 PNG text, or nothing. */
    getImageAsync: (showDefaultImageButton: 'true' | 'false') => Promise<string | null | undefined>;
  };
  /** Emits the events of `NativeBridgeEvents`. */
  RNLifecycleModule: { addListener: (eventName: string) => void; removeListeners: (count: number) => void };
}

/** The events that the host sends about the module's screen. */
export const NativeBridgeEvents = {
  RNLifecycleWillAppear: 'RNLifecycleWillAppear',
  RNLifecycleWillDisappear: 'RNLifecycleWillDisappear',
  RNLifecycleWillDestroy: 'RNLifecycleWillDestroy',
  RNPushNotificationsModule: 'RNPushNotificationsModule',
} as const;
export type NativeBridgeEvent = keyof typeof NativeBridgeEvents;

/** The module is a guest: a host without one of these modules is no error. */
const hostModule = <K extends keyof HostModules>(name: K): HostModules[K] | undefined => {
  try {
    return (NativeModules as Partial<HostModules>)[name] ?? undefined;
  } catch {
    return undefined;
  }
};

export const NativeModuleAccounts = hostModule('ReactNativeBridgeAccounts');
export const NativeModuleAuthentication = hostModule('ReactNativeBridgeAuthentication');
export const NativeModuleAutoComplete = hostModule('ReactNativeBridgeAutoComplete');
export const NativeModuleBottomBar = hostModule('ReactNativeBridgeBottomBar');
export const NativeModuleFirebaseEvents = hostModule('ReactNativeBridgeFirebaseEvents');
export const NativeModuleFloatingButton = hostModule('ReactNativeBridgeFloatingButton');
export const NativeModuleInputMode = hostModule('ReactNativeBridgeInputMode');
export const NativeModuleLifecycleEvents = hostModule('RNLifecycleModule');
export const NativeModuleLifecycleModule = hostModule('ReactNativeBridgeLifecycle');
export const NativeModuleModals = hostModule('ReactNativeBridgeModals');
export const NativeModuleNavigation = hostModule('ReactNativeBridgeNavigation');
export const NativeModuleNotifications = hostModule('ReactNativeBridgeNotifications');
export const NativeModulePersistence = hostModule('ReactNativeBridgePersistence');
export const NativeModuleSession = hostModule('ReactNativeBridgeSession');
export const NativeModuleSideMenu = hostModule('ReactNativeBridgeSideMenu');
export const NativeModuleUploads = hostModule('ReactNativeBridgeUploads');
