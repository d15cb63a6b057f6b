import type { HostModules } from '@vantor/core/bridges';
import { type Launch, sessionIdOf } from '../launch.ts';
import { hostScreen } from './hostScreen.ts';
import { lifecycle } from './lifecycle.ts';
import { cardPicture } from './pictures.ts';
import { report } from './report.ts';
import { screenName } from './screenNames.ts';
import { storage } from './storage.ts';

const open = async (title: string, details?: string) => {
  report({ kind: 'screen', name: title, details });
  lifecycle.emit('RNLifecycleWillDisappear');
  hostScreen.show({ kind: 'screen', title, details });
};

const bar = async (state: 'shown' | 'hidden') => report({ kind: 'bar', name: `Bottom bar ${state}` });
const other = async (name: string, details?: string) => report({ kind: 'other', name, details });

/** What the bank's app does for the module. */
export const hostModules = (launch: Launch): HostModules => ({
  ReactNativeBridgeAccounts: {
    getAccountImageBySequenceAsync: async (sequence) => cardPicture(sequence, `Account ${sequence}`),
    getCardImageAsync: async (fiid, accountType) => cardPicture(fiid + accountType, accountType),
    refreshAccountsAsync: () => other('Accounts reloaded'),
  },
  ReactNativeBridgeAuthentication: {
    authenticate: () =>
      new Promise((resolve, reject) => {
        const done = (confirmed: boolean) => {
          hostScreen.show();
          void other(confirmed ? 'Biometrics confirmed' : 'Biometrics refused');
          if (confirmed) resolve({ status: 'success', biometricGuid: crypto.randomUUID() });
          else reject(new Error('The customer refused'));
        };
        hostScreen.show({ kind: 'authentication', done });
      }),
  },
  ReactNativeBridgeAutoComplete: { getAutoCompleteAccounts: async () => ['000701230045678900123', '003300004555218703605'] },
  ReactNativeBridgeBottomBar: { showBottomBarAsync: () => bar('shown'), hideBottomBarAsync: () => bar('hidden') },
  ReactNativeBridgeFirebaseEvents: {
    logEventAsync: async (name, details) => report({ kind: 'event', name, details }),
    setUserPropertyAsync: (name, value) => other(`User property ${name}`, value),
  },
  ReactNativeBridgeFloatingButton: {
    changeFloatingButtonVisibility: (isVisible) => other(`Floating button ${isVisible ? 'shown' : 'hidden'}`),
  },
  ReactNativeBridgeInputMode: { setInputModeAsync: (mode) => other(`Input mode ${mode}`) },
  ReactNativeBridgeLifecycle: { getLatestLifeCycleEvent: lifecycle.latest },
  ReactNativeBridgeModals: {
    showModalWithMessageString: (text) =>
      new Promise<void>((resolve) => {
        const done = () => {
          hostScreen.show();
          resolve();
        };
        hostScreen.show({ kind: 'message', text, done });
      }),
  },
  ReactNativeBridgeNavigation: {
    goToAsync: (localId, payload) => open(`${screenName(localId)} (${localId})`, payload),
    goToTransactionAsync: (payload) => open('Transaction', payload),
    openInternalUrlAsync: (url) => open('Internal address', url),
    dismiss: (details) => {
      report({ kind: 'closed', name: 'Module closed', details });
      lifecycle.emit('RNLifecycleWillDestroy');
      hostScreen.show({ kind: 'closed', details });
    },
  },
  ReactNativeBridgeNotifications: {
    arePushNotificationsAvailableAsync: async () => true,
    setPushNotificationsStatusAsync: (isOn) => other(`Push notifications ${isOn ? 'on' : 'off'}`),
  },
  ReactNativeBridgePersistence: storage,
  ReactNativeBridgeSession: {
    getSessionId: () => sessionIdOf(launch),
    getSessionInfo: () => ({
      ...(sessionIdOf(launch) && { sessionId: sessionIdOf(launch) }),
      alias: launch.alias,
      language: launch.language,
    }),
    refreshTokenOAuthAsync: async () => `token-of-${launch.alias}-${Date.now()}`,
  },
  ReactNativeBridgeSideMenu: { toggleSideMenu: () => void other('Side menu toggled') },
  ReactNativeBridgeUploads: {
    getImageAsync: (showDefaultImageButton) =>
      new Promise((resolve) => {
        const done = (picture?: string) => {
          hostScreen.show();
          resolve(picture);
        };
        hostScreen.show({ kind: 'picture', offersDefault: showDefaultImageButton === 'true', done });
      }),
  },
  RNLifecycleModule: { addListener: () => undefined, removeListeners: () => undefined },
});
