import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';

/** An emergency fund has no goal until the customer tells their expenses. */
export const isUnconfigured = ({ type, goalInformation }: Vault): boolean => type === VaultType.EmergencyFund && !goalInformation;
