/*
 * Sends the customer from the module to the host's own screens, and closes the module. The bottom
 * bar is settled first, from the state of the store given to setStore, unless the caller skips
 * that step; then the host's navigation module is called. A failed navigation is thrown on to the
 * caller, while a dismiss that throws is only logged.
 */
import { Company } from '#config/Company.ts';
import { NativeAppFlow } from '#config/NativeAppFlow.ts';
import { maskSecrets } from '#errors/secrets.ts';
import type { CoreRootState } from '#state/CoreRootState.ts';
import { errorText } from './diagnostics.ts';
import { NativeModuleNavigation } from './hostModules.ts';
import { NativeBridgeBottomBar } from './NativeBridgeBottomBar.ts';

type NavigationRequest = { localId: string; payload?: string; skipBottomBarValidation?: boolean };
type StateSource = { getState: () => CoreRootState };

/**
 * Until setStore has been called there is no company to compare, and validateBottomBar leaves the
 * bar alone.
 */
let store: StateSource | undefined;

/** Before the module leaves, the first brand's bottom bar goes back to what the launch asked for. */
const validateBottomBar = (): void => {
  const state = store?.getState().appState;
  if (state?.user.userInfo.company !== Company.TVQ) return;
  // An unset isBottomBarHidden counts as not hidden, so the bar is shown.
  if (state.interface.isBottomBarHidden) NativeBridgeBottomBar.hideNativeBottomBar();
  else NativeBridgeBottomBar.showNativeBottomBar();
};

type HostMethod = 'goToAsync' | 'goToTransactions' | 'openInternalUrlAsync';

/**
 * Takes the host's call as a function, so that the bar is settled before the call starts and a
 * throw at once is logged under the method's name before it goes on to the caller.
 */
const leave = async (method: HostMethod, destination: string, call: () => Promise<unknown> | undefined, skipBottomBar = false) => {
  // The destination may hold a whole payload, a card number included, so the log gets this masked
  // text; the host gets the original through call.
  const details = maskSecrets(destination);
  console.log(`Trying to call ReactNativeBridgeNavigation.${method} with ${details}`);
  let answer;
  try {
    if (!skipBottomBar) validateBottomBar();
    answer = call();
  } catch (error) {
    console.log(`Function ${method} undefined in NativeBridgeNavigation. ${details}`, errorText(error));
    throw error;
  }
  // Nothing is awaited inside the try, so a rejection that comes later reaches the caller without
  // a log line here.
  return answer;
};

const goTo = ({ localId, payload, skipBottomBarValidation }: NavigationRequest) =>
  leave(
    'goToAsync',
    `LocalId: ${localId} and payload: ${payload ?? ''}`,
    () => NativeModuleNavigation?.goToAsync(localId, payload),
    skipBottomBarValidation,
  );

const goToTransactionsAsync = (payload: string) =>
  leave('goToTransactions', `Payload: ${payload}`, () => NativeModuleNavigation?.goToTransactionAsync(payload));

const openInternalUrlAsyncNativeBridge = (url: string) =>
  leave('openInternalUrlAsync', `Url: ${url}`, () => NativeModuleNavigation?.openInternalUrlAsync(url));

type Screen = keyof typeof NativeAppFlow;
/**
 * Builds the opener of a screen; the host is asked when the returned function is called. The type
 * limits the names to the keys of NativeAppFlow, so a wrong one fails to compile. Passing true, as
 * CONTACTS does, leaves the bar as it is.
 */
const opens = (screen: Screen, skipBottomBarValidation?: boolean) => () =>
  goTo({ localId: NativeAppFlow[screen], skipBottomBarValidation });
/**
 * The record goes out as JSON text: { a: 1 } reaches goToAsync as {"a":1}.
 */
const opensWith = (screen: Screen, skipBottomBarValidation?: boolean) => (record: object) =>
  goTo({ localId: NativeAppFlow[screen], payload: JSON.stringify(record), skipBottomBarValidation });
const opensTransaction = (record: object) => goToTransactionsAsync(JSON.stringify(record));

/** The host's own screens, and the way out of the module. */
export const NativeBridgeNavigation = {
  setStore: (source: StateSource): void => {
    store = source;
  },
  validateBottomBar,
  goTo,
  goToTransactionsAsync,
  openInternalUrlAsyncNativeBridge,

  /** Closes the module and hands the host what came of it. */
  dismiss: (additionalProps?: object): void => {
    try {
      validateBottomBar();
      // Without a record the text stays undefined and is handed to the host like that; the
      // fallback after ?? serves the log line alone.
      const text = additionalProps && JSON.stringify(additionalProps);
      console.log('Trying to call ReactNativeBridgeNavigation.dismiss with additionalProps:', maskSecrets(text ?? ''));
      NativeModuleNavigation?.dismiss(text);
    } catch (error) {
      console.log('Error trying to call ReactNativeBridgeNavigation.dismiss ', errorText(error));
    }
  },

  goToClientProfile: opens('CLIENT_PROFILE'),
  goToForYouTab: opens('TAB_FOR_YOU'),
  goToAccountsTab: opens('TAB_ACCOUNTS'),
  goToTransfersTab: opens('TAB_TRANSFERS'),
  goToPayTab: opens('TAB_PAY'),
  goToOpenAccountPage: opens('OPEN_ACCOUNT'),
  goToContactsPage: opens('CONTACTS', true),
  goToSavingsPage: opens('SAVINGS'),
  goToNestraPage: opens('NESTRA'),
  goToInvestmentsPage: opens('INVESTMENTS'),
  goToMultichannelCodePage: opens('MULTICHANNEL_CODE'),
  goToQXPlusPage: opens('QX_PLUS'),
  goToQXPremiumPage: opens('QX_PREMIUM'),
  goToNotificationSettings: opens('NOTIFICATION_SETTINGS'),
  goToAccountDetail: opensWith('ACCOUNTS'),
  goToTransactionDetail: opensWith('TRANSACTION_DETAIL'),
  goToTransactionTransfer: opensTransaction,
  goToTransactionByPayment: opensTransaction,
  goToDirectDebit: opensWith('DIRECT_DEBIT', true),
  openInternalUrlAsync: openInternalUrlAsyncNativeBridge,
  goToChangeCreditLimit: opensWith('CHANGE_CREDIT_LIMIT'),
  goToChangeCreditPayment: opensWith('CHANGE_CREDIT_PAYMENT'),
  goToChangeCreditPaymentDay: opensWith('CHANGE_CREDIT_PAYMENT_DAY'),
  goToAccountAggregation: opensWith('ACCOUNT_AGGREGATION', true),
  goToAccountAggregationRenew: opensWith('ACCOUNT_AGGREGATION_RENEW_CONSENT', true),
  goToScheduledPaymentSchedule: opensWith('SCHEDULED_PAYMENT_SCHEDULE', true),
  goToTransferSchedule: opensWith('TRANSFER_SCHEDULE', true),
  goToCreditCard: opensWith('CREDIT_CARD', true),
};
