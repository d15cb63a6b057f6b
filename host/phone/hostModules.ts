import type { HostModules } from '@vantor/core/bridges';
import { FLOWS } from '../flows.ts';
import { type Launch, sessionIdOf } from '../launch.ts';
import { findAccounts } from '../services/chatbot/data/beneficiaries.ts';
import { hostScreen } from './hostScreen.ts';
import { setInputMode } from './inputMode.ts';
import { lifecycle } from './lifecycle.ts';
import { moduleScreens } from './moduleScreens.ts';
import { cardPicture } from './pictures.ts';
import { report } from './report.ts';
import { screenName } from './screenNames.ts';
import { storage } from './storage.ts';

/** What the bank knows of whoever comes back from these screens: a consent to read accounts at other banks, or an account. */
const DEEDS: Readonly<Record<string, 'consent' | 'account' | 'profile'>> = {
  R54: 'consent',
  R225: 'consent',
  R61: 'account',
  R71: 'profile',
};

const open = async (title: string, details?: string) => {
  report(title, details);
  lifecycle.emit('RNLifecycleWillDisappear');
  hostScreen.show({ kind: 'screen', title, details });
};

const notifications = (launch: Launch): HostModules['ReactNativeBridgeNotifications'] => {
  let areOn = launch.notifications === 'on';
  return {
    arePushNotificationsAvailableAsync: async () => areOn,
    setPushNotificationsStatusAsync: async (isOn) => {
      areOn = isOn && launch.notifications !== 'none';
      report(`Push notifications ${isOn ? 'on' : 'off'}`);
    },
  };
};

const session = (current: () => Launch): HostModules['ReactNativeBridgeSession'] => ({
  getSessionId: () => sessionIdOf(current()),
  getSessionInfo: () => {
    const { alias, language } = current();
    const sessionId = sessionIdOf(current());
    return { ...(sessionId && { sessionId }), alias, language };
  },
  refreshTokenOAuthAsync: async () => `token-of-${current().alias}-${Date.now()}`,
});

/** What the bank's app does for the module. */
export const hostModules = (launch: Launch): HostModules => ({
  ReactNativeBridgeAccounts: {
    getAccountImageBySequenceAsync: async (sequence) => cardPicture(sequence, `Account ${sequence}`),
    getCardImageAsync: async (fiid, accountType) => cardPicture(fiid + accountType, accountType),
    refreshAccountsAsync: async () => report('Accounts reloaded'),
  },
  ReactNativeBridgeAuthentication: {
    authenticate: () =>
      new Promise((resolve, reject) => {
        const done = (confirmed: boolean) => {
          hostScreen.show();
          report(confirmed ? 'Biometrics confirmed' : 'Biometrics refused');
          if (confirmed) resolve({ status: 'success', biometricGuid: crypto.randomUUID() });
          else reject(new Error('The customer refused'));
        };
        hostScreen.show({ kind: 'authentication', done });
      }),
  },
  ReactNativeBridgeAutoComplete: { getAutoCompleteAccounts: async (query) => findAccounts(query) },
  ReactNativeBridgeBottomBar: {
    showBottomBarAsync: async () => report('Bottom bar shown'),
    hideBottomBarAsync: async () => report('Bottom bar hidden'),
  },
  ReactNativeBridgeFirebaseEvents: {
    logEventAsync: async (name, details) => report(name, details),
    setUserPropertyAsync: async (name, value) => report(`User property ${name}`, value),
  },
  ReactNativeBridgeFloatingButton: {
    changeFloatingButtonVisibility: async (isVisible) => report(`Floating button ${isVisible ? 'shown' : 'hidden'}`),
  },
  ReactNativeBridgeInputMode: {
    setInputModeAsync: async (mode) => {
      setInputMode(mode);
      report(`Input mode ${mode}`);
    },
  },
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
    goToAsync: async (localId, payload) => {
      const customer = moduleScreens.signedIn();
      if (customer && localId in FLOWS) {
        report(`${screenName(localId)} (${localId})`, payload);
        return moduleScreens.open({ ...customer, flow: localId, props: '' });
      }
      const deed = DEEDS[localId];
      if (deed) await fetch(`/api/${deed}`, { method: 'POST', body: JSON.stringify({ alias: (customer ?? launch).alias }) });
      await open(`${screenName(localId)} (${localId})`, payload);
    },
    goToTransactionAsync: (payload) => open('Transaction', payload),
    openInternalUrlAsync: (url) => open('Internal address', url),
    dismiss: moduleScreens.close,
  },
  ReactNativeBridgeNotifications: notifications(launch),
  ReactNativeBridgePersistence: storage,
  ReactNativeBridgeSession: session(() => moduleScreens.signedIn() ?? launch),
  ReactNativeBridgeSideMenu: { toggleSideMenu: () => report('Side menu toggled') },
  ReactNativeBridgeUploads: {
    getImageAsync: (showDefaultImageButton) =>
      new Promise((resolve, reject) => {
        const done = (picture?: string) => {
          hostScreen.show();
          if (picture === undefined) reject(new Error('The customer chose nothing'));
          else resolve(picture);
        };
        hostScreen.show({ kind: 'picture', offersDefault: showDefaultImageButton === 'true', done });
      }),
  },
  RNLifecycleModule: { addListener: () => undefined, removeListeners: () => undefined },
});
