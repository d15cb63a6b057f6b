/*
 * Lists the host's methods as data for the test page: sections with a title, each holding entries
 * with a name, a description and a function that makes the call. Nothing is called when the list
 * is loaded; a method runs when callHost invokes it after a press. The arguments are fixed test
 * values, and some entries depend on others having been run before, as with saving, loading and
 * deleting the same key.
 */
import {
  NativeModuleAccounts,
  NativeModuleAuthentication,
  NativeModuleAutoComplete,
  NativeModuleBottomBar,
  NativeModuleFirebaseEvents,
  NativeModuleFloatingButton,
  NativeModuleInputMode,
  NativeModuleLifecycleModule,
  NativeModuleModals,
  NativeModuleNavigation,
  NativeModuleNotifications,
  NativeModulePersistence,
  NativeModuleSession,
  NativeModuleSideMenu,
  NativeModuleUploads,
} from '#bridges/hostModules.ts';

/**
 * One row of the page. The name is also the row's key in the list, so it must differ from the
 * names in every section; methods listed more than once therefore carry a suffix such as "(Show)"
 * or "(memory)".
 */
export type HostCall = {
  name: string;
  description: string;
  /**
   * Takes no arguments, since each entry closes over its own. The answer may be a plain value or a
   * promise, because callHost awaits it.
   */
  method: () => unknown;
  /** Its answer is a credential, of which the page shows only that it came. */
  isSecret?: boolean;
};

/**
 * This is the text {"test":true} and not a boolean. It serves both as the data of the logged event
 * and as the payload of goToAsync.
 */
const isTest = JSON.stringify({ test: true });

/** Every method of the host's modules, called once with fixed arguments. */
export const hostCalls: readonly { title: string; data: readonly HostCall[] }[] = [
  {
    title: 'Accounts',
    data: [
      {
        name: 'getAccountImageBySequenceAsync',
        description: 'Get account image by sequence',
        // The optional chaining here and below lets the list work where a host lacks a module: the
        // call then gives undefined, which callHost reports as a success with empty text. An empty
        // result therefore does not prove that the host was reached.
        method: () => NativeModuleAccounts?.getAccountImageBySequenceAsync('test-sequence'),
      },
      {
        name: 'getCardImageAsync',
        description: 'Get card image by FIID and account type',
        method: () => NativeModuleAccounts?.getCardImageAsync('test-fiid', 'checking'),
      },
      {
        name: 'refreshAccountsAsync',
        description: 'Refresh accounts data',
        method: () => NativeModuleAccounts?.refreshAccountsAsync(),
      },
    ],
  },
  {
    title: 'Authentication',
    data: [
      {
        name: 'authenticate',
        description: 'Initiate biometric authentication',
        // Marked secret, so the alert and the row show at most the names of the answer's fields
        // and not their values.
        method: () => NativeModuleAuthentication?.authenticate(),
        isSecret: true,
      },
    ],
  },
  {
    title: 'AutoComplete',
    data: [
      {
        name: 'getAutoCompleteAccounts',
        description: 'Get autocomplete suggestions for accounts',
        method: () => NativeModuleAutoComplete?.getAutoCompleteAccounts('test-query'),
      },
    ],
  },
  {
    title: 'Bottom Bar',
    data: [
      {
        name: 'showBottomBarAsync',
        description: 'Show the bottom navigation bar',
        method: () => NativeModuleBottomBar?.showBottomBarAsync(),
      },
      {
        name: 'hideBottomBarAsync',
        description: 'Hide the bottom navigation bar',
        method: () => NativeModuleBottomBar?.hideBottomBarAsync(),
      },
    ],
  },
  {
    title: 'Firebase Events',
    data: [
      {
        name: 'logEventAsync',
        description: 'Log custom event with data',
        // The event data goes over as JSON text, not as an object.
        method: () => NativeModuleFirebaseEvents?.logEventAsync('test_event', isTest),
      },
      {
        name: 'setUserPropertyAsync',
        description: 'Set user property for analytics',
        method: () => NativeModuleFirebaseEvents?.setUserPropertyAsync('test_property', 'test_value'),
      },
    ],
  },
  {
    title: 'Floating Button',
    data: [
      {
        name: 'changeFloatingButtonVisibility (Show)',
        description: 'Show floating action button',
        // Showing and hiding are one host method with a flag, so they are two entries that differ
        // in the argument and in the name's suffix.
        method: () => NativeModuleFloatingButton?.changeFloatingButtonVisibility(true),
      },
      {
        name: 'changeFloatingButtonVisibility (Hide)',
        description: 'Hide floating action button',
        method: () => NativeModuleFloatingButton?.changeFloatingButtonVisibility(false),
      },
    ],
  },
  {
    title: 'Input Mode',
    data: [
      {
        name: 'setInputModeAsync (adjustPan)',
        description: 'Set input mode to adjust pan',
        // The second optional call covers a module that is there but has no such method; that too
        // ends as an empty success. The three entries differ only in the mode they pass, and the
        // mode last set is not put back by the page.
        method: () => NativeModuleInputMode?.setInputModeAsync?.('adjustPan'),
      },
      {
        name: 'setInputModeAsync (adjustResize)',
        description: 'Set input mode to adjust resize',
        method: () => NativeModuleInputMode?.setInputModeAsync?.('adjustResize'),
      },
      {
        name: 'setInputModeAsync (adjustNothing)',
        description: 'Set input mode to adjust nothing',
        method: () => NativeModuleInputMode?.setInputModeAsync?.('adjustNothing'),
      },
    ],
  },
  {
    title: 'Lifecycle',
    data: [
      {
        name: 'getLatestLifeCycleEvent',
        description: 'Get latest lifecycle event',
        method: () => NativeModuleLifecycleModule?.getLatestLifeCycleEvent(),
      },
    ],
  },
  {
    title: 'Modals',
    data: [
      {
        name: 'showModalWithMessageString',
        description: 'Show native modal with message',
        // The method is optional here as well as the module, so an empty result can also mean that
        // no modal was asked for.
        method: () => NativeModuleModals?.showModalWithMessageString?.('Test modal message'),
      },
    ],
  },
  {
    title: 'Navigation',
    data: [
      {
        name: 'goToAsync',
        description: 'Navigate to screen with ID and payload',
        // The first argument is a made-up screen id and the second the JSON text {"test":true}.
        method: () => NativeModuleNavigation?.goToAsync('test-local-id', isTest),
      },
      {
        name: 'goToTransactionAsync',
        description: 'Navigate to transaction screen',
        // This method takes a single JSON text, here {"transactionId":"test"}, with the id inside
        // it.
        method: () => NativeModuleNavigation?.goToTransactionAsync(JSON.stringify({ transactionId: 'test' })),
      },
      {
        name: 'openInternalUrlAsync',
        description: 'Open internal URL',
        method: () => NativeModuleNavigation?.openInternalUrlAsync('orvalis://accounts'),
      },
      {
        name: 'dismiss',
        description: 'Dismiss current navigation context',
        // The argument is again JSON text, here {"additionalProps":true}.
        method: () => NativeModuleNavigation?.dismiss(JSON.stringify({ additionalProps: true })),
      },
    ],
  },
  {
    title: 'Notifications',
    data: [
      {
        name: 'arePushNotificationsAvailableAsync',
        description: 'Check if push notifications are available',
        method: () => NativeModuleNotifications?.arePushNotificationsAvailableAsync(),
      },
    ],
  },
  {
    title: 'Persistence',
    data: [
      {
        name: 'save (memory)',
        description: 'Save data in memory only',
        // The last argument chooses the store in all six entries of this section: true for memory,
        // false for persistent. To see a round trip, run save, then load, then delete with the
        // same suffix.
        method: () => NativeModulePersistence?.save('test-key', 'test-value', true),
      },
      {
        name: 'save (persistent)',
        description: 'Save data persistently',
        // Key and value differ from those of the memory entry, so a load that reads the wrong
        // store cannot show the expected value by accident.
        method: () => NativeModulePersistence?.save('test-key-persistent', 'test-value-persistent', false),
      },
      {
        name: 'load (memory)',
        description: 'Load data from memory',
        // The key must stay equal to the one in save (memory), or this entry would look for
        // something that was never saved.
        method: () => NativeModulePersistence?.load('test-key', true),
      },
      {
        name: 'load (persistent)',
        description: 'Load persistent data',
        // Reads the key of save (persistent). Since the page itself deletes nothing, the value can
        // be from an earlier run.
        method: () => NativeModulePersistence?.load('test-key-persistent', false),
      },
      {
        name: 'delete (memory)',
        description: 'Delete data from memory',
        method: () => NativeModulePersistence?.delete('test-key', true),
      },
      {
        name: 'delete (persistent)',
        description: 'Delete persistent data',
        // Running load (persistent) afterwards is the way to see whether the deletion took effect.
        method: () => NativeModulePersistence?.delete('test-key-persistent', false),
      },
    ],
  },
  {
    title: 'Session',
    data: [
      {
        name: 'getSessionId',
        description: 'Get current session ID',
        // If the answer is a bare id that is not a JSON record, the page shows just "Answered".
        method: () => NativeModuleSession?.getSessionId(),
        isSecret: true,
      },
      {
        name: 'getSessionInfo',
        description: 'Get session information object',
        // For an object the page lists the field names, which is enough to check its shape without
        // showing the session's values.
        method: () => NativeModuleSession?.getSessionInfo(),
        isSecret: true,
      },
    ],
  },
  {
    title: 'Side Menu',
    data: [
      {
        name: 'toggleSideMenu',
        description: 'Toggle side menu open/closed',
        method: () => NativeModuleSideMenu?.toggleSideMenu(),
      },
    ],
  },
  {
    title: 'Uploads',
    data: [
      {
        name: 'getImageAsync (with default)',
        description: 'Get image with default button option',
        // The option is passed as the text 'true' and not as a boolean; the entry below passes
        // 'false' the same way.
        method: () => NativeModuleUploads?.getImageAsync('true'),
      },
      {
        name: 'getImageAsync (without default)',
        description: 'Get image without default button option',
        method: () => NativeModuleUploads?.getImageAsync('false'),
      },
    ],
  },
];
