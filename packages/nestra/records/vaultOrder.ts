import { sortBy } from 'es-toolkit';
import type { SortedVaultDto } from './types.ts';

/** The order in which the grid shows the vaults, as the service wants it told. */
export const getSortedVaultDto = (vaultIds: readonly (string | number)[]): SortedVaultDto =>
  vaultIds.map((vaultId, order) => ({ order, vaultId: Number(vaultId) }));

/** Vaults that the order doesn't name come last. */
export const updateSortOrder = <Vault extends { id: number }>(order: SortedVaultDto, vaults: readonly Vault[]): Vault[] => {
  const places = new Map(order.map(({ vaultId, order: place }) => [vaultId, place]));
  return sortBy(vaults, [({ id }) => places.get(id) ?? Infinity]);
};
