import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { sleep } from '@vantor/core/utilities';
import { noop } from 'es-toolkit';

/** Milliseconds in which a pressed button settles before the host takes over. */
const SETTLING = 750;

/** Leaves the module for the host's accounts. */
export const goToAccounts = (): void => void NativeBridgeNavigation.goToAccountsTab().catch(noop); // told on the console already

export const goToAccountsSoon = (): void => void sleep(SETTLING).then(goToAccounts);
