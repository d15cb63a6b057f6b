import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { VaultType } from '#enums/VaultType.ts';
import type { MoneySlot, NestraAccount, Vault } from '#records/types.ts';

/** A titled part of the drawer. */
export interface AccountSection {
  name: string;
  moneySlot: readonly MoneySlot[];
}

interface AccountSectionsProps {
  accounts: readonly NestraAccount[];
  vaults: readonly Vault[];
  /** Where the money goes. */
  selectedVault?: Vault;
}

/** The money box takes nothing from vaults that only stand ready. */
const offersVaults = (vaults: readonly Vault[], selectedVault?: Vault) =>
  selectedVault?.type !== VaultType.MoneyBox ||
  vaults.some(({ type }) => type === VaultType.GenericVault) ||
  vaults.find(({ type }) => type === VaultType.EmergencyFund)?.isGoal === true;

/** What the drawer offers: the accounts, then the vaults. */
export const useAccountSections = ({ accounts, vaults, selectedVault }: AccountSectionsProps): AccountSection[] => {
  const { t } = useTranslation();
  return useMemo(() => {
    const sections = [{ name: t('shared.accounts'), moneySlot: accounts }];
    return offersVaults(vaults, selectedVault) ? [...sections, { name: t('nestra.nestra'), moneySlot: vaults }] : sections;
  }, [t, accounts, vaults, selectedVault]);
};
