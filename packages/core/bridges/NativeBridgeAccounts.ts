/*
 * Fetches account and card pictures from the host and asks it to reload its accounts. The reload
 * raises one shared flag, which a picture request polls before it calls the host; the flag drops
 * when the reload ends, whether well or badly. Both kinds of host call go through inTime, each
 * with its own limit.
 */
import { delay as sleep } from 'es-toolkit';
import { diagnose, errorText } from './diagnostics.ts';
import { NativeModuleAccounts } from './hostModules.ts';
import { inTime } from './inTime.ts';

const WAIT_STEP = 500;
const LONGEST_WAIT = 3000;
const PICTURE_LIMIT = 3000;
const RELOAD_LIMIT = 30_000;

let isRefreshingAccounts = false;

const waitIfAccountsAreRefreshing = async (): Promise<void> => {
  // Looks at the flag every 500 ms and stops after six waits (6 × 500 = 3000), so a picture is
  // then asked for even if the reload still runs.
  for (let waited = 0; isRefreshingAccounts && waited < LONGEST_WAIT; waited += WAIT_STEP) {
    // oxlint-disable-next-line no-await-in-loop -- one step after the other
    await sleep(WAIT_STEP);
  }
};

/** Pictures wait while the host reloads its accounts. */
const picture = async (method: string, details: string, call: () => Promise<string> | undefined): Promise<string> => {
  await waitIfAccountsAreRefreshing();
  let answer;
  try {
    answer = call();
  } catch (error) {
    diagnose(`Function ${method} undefined in NativeBridgeAccounts. ${details}`, errorText(error));
  }
  // Outside the try: a call that throws at once falls back to the text after ??, but a promise
  // that rejects later rejects for the caller too.
  return (await inTime(answer, PICTURE_LIMIT)) ?? '';
};

export const NativeBridgeAccounts = {
  waitIfAccountsAreRefreshing,

  getAccountImageBySequenceAsync: (sequence: string) =>
    picture('getAccountImageBySequenceAsync', `sequence: ${sequence}`, () =>
      NativeModuleAccounts?.getAccountImageBySequenceAsync(sequence),
    ),

  getCardImageAsync: (fiid: string, accountType: string) =>
    picture('getCardImageAsync', `fiid: ${fiid} accountType: ${accountType}`, () =>
      NativeModuleAccounts?.getCardImageAsync(fiid, accountType),
    ),

  /** A second request while one runs ends at once. */
  refreshAccountsAsync: async (): Promise<unknown> => {
    if (isRefreshingAccounts) return undefined;
    isRefreshingAccounts = true;
    try {
      return await inTime(NativeModuleAccounts?.refreshAccountsAsync(), RELOAD_LIMIT);
    } catch (error) {
      diagnose('Error trying to call NativeModuleAccounts.refreshAccountsAsync', errorText(error));
      return undefined;
    } finally {
      // Left up, the flag would turn away every later reload and hold each picture for 3 seconds.
      isRefreshingAccounts = false;
    }
  },
};
