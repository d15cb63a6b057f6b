import { parseWebAddress } from '@vantor/core/screen-kit/browser';

export type LinkKind = 'deepLink' | 'document' | 'appStore' | 'webPage';

const APP_STORES = new Set(['play.google.com', 'itunes.apple.com', 'apps.apple.com']);

/** A deep link leads into either brand's app. */
const isDeepLink = (address: string) => /^(tvqapp|qxapp):\/\//i.test(address);

/** Judged by the path: what a server is asked besides changes nothing. */
export const isPdf = (address: string): boolean => /^[^?#]*\.pdf([?#]|$)/i.test(address);

export const classifyLink = (address: string): LinkKind => {
  if (isDeepLink(address)) return 'deepLink';
  if (isPdf(address)) return 'document';
  return APP_STORES.has(parseWebAddress(address)?.hostname ?? '') ? 'appStore' : 'webPage';
};
