/*
 * Turns a redirect's type and payload into one call on the navigation bridge. Text for
 * 'internalUrl' goes to the URL opener, an object for a key of the table goes to the method stored
 * there, and any other pair rejects with a plain string.
 */
import { NativeBridgeNavigation } from './NativeBridgeNavigation.ts';

const REDIRECTS = {
  transactionByPayment: NativeBridgeNavigation.goToTransactionByPayment,
  transactionTransfer: NativeBridgeNavigation.goToTransactionTransfer,
  transactionDetail: NativeBridgeNavigation.goToTransactionDetail,
  accountDetail: NativeBridgeNavigation.goToAccountDetail,
  directDebit: NativeBridgeNavigation.goToDirectDebit,
  changeCreditLimit: NativeBridgeNavigation.goToChangeCreditLimit,
  changeCreditPayment: NativeBridgeNavigation.goToChangeCreditPayment,
  changeCreditPaymentDay: NativeBridgeNavigation.goToChangeCreditPaymentDay,
} as const;

/**
 * Own keys only: a type such as 'toString', which objects inherit, must not count as a redirect.
 */
const isRedirect = (type: string): type is keyof typeof REDIRECTS => Object.hasOwn(REDIRECTS, type);

/** Opens the host's screen that a server's redirect or deep link names. */
export const getRedirectModule = async (type: string, payload: object | string): Promise<unknown> => {
  console.log('getRedirectModule TYPE:', type);
  if (type === 'internalUrl' && typeof payload === 'string') return NativeBridgeNavigation.openInternalUrlAsync(payload);
  if (isRedirect(type) && typeof payload === 'object') return REDIRECTS[type](payload);
  // Callers read the text.
  throw 'Invalid redirect type';
};
