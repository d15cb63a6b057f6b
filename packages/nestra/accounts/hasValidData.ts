import { PersonalDataValidationStatus as Status } from '#enums/PersonalDataValidationStatus.ts';
import type { NestraAccount } from '#records/types.ts';

const VALID: ReadonlySet<Status | undefined> = new Set([Status.None, Status.AccountDataValidationInactive]);

/** Whether nothing in its holders' personal data keeps an account from having vaults. */
export const hasValidData = (account?: NestraAccount): boolean => VALID.has(account?.personDataValidationStatus);
