/*
 * Asks the host for a beneficiary's account numbers; the beneficiary travels as text, so an object
 * is turned into JSON first. With mocks switched on a fixed list comes back and the host isn't
 * asked, and without the host's module the list is empty.
 */
import { Environment } from '#config/Environment.ts';
import { diagnose, errorText } from './diagnostics.ts';
import { NativeModuleAutoComplete } from './hostModules.ts';
import { inTime } from './inTime.ts';

const TEST_ACCOUNTS = ['123123123', '12313123'];

const autoComplete = async (beneficiary: string): Promise<string[]> => {
  diagnose('Trying to call NativeModuleAutoComplete.getAutoCompleteAccounts');
  if (Environment.USE_BRIDGE_MOCKS) return TEST_ACCOUNTS;
  if (!NativeModuleAutoComplete) return [];
  let answer;
  try {
    answer = NativeModuleAutoComplete.getAutoCompleteAccounts(beneficiary);
  } catch (error) {
    diagnose('Function autoComplete undefined in NativeBridgeAutoComplete.', errorText(error));
    // Callers read the failure as a list.
    throw [];
  }
  // Outside the try, so a later rejection passes on the host's own error, not the empty list.
  return inTime(answer);
};

/** The account numbers that the host knows of a beneficiary. */
export const NativeBridgeAutoComplete = {
  autoComplete,
  getAutoCompleteAccounts: (beneficiary: object) => autoComplete(JSON.stringify(beneficiary)),
};
