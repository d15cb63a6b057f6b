/** A page shown inside another Android app; a browser and a phone's own views are none. */
export const isAndroidWebview = (userAgent: string | undefined = globalThis.navigator?.userAgent): boolean =>
  /Android.*; wv\)/.test(userAgent ?? '');
