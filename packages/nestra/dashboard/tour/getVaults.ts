/*
 * Makes the money box and the emergency fund that the tour shows, whether or not the account has
 * them. A vault of the right type is taken as a base if there is one, then amounts, names, ids and
 * pictures are replaced by fixed ones that suit the language and the brand.
 */
import { ThemeName } from '@component-factory/base';
import { AvailableLanguages } from '@vantor/core/screen-kit/brand';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import { samplePictures } from './samplePictures.ts';

type Names = Pick<Vault, 'name' | 'category'>;
type Samples = { moneyBox: Names; emergencyFund: Names };

const same = (name: string): Names => ({ name, category: name });
const IN_ENGLISH: Samples = { moneyBox: { name: 'Money box', category: 'Moneybox' }, emergencyFund: same('Emergency fund') };
const IN_PORTUGUESE = {
  tvq: { moneyBox: same('Mealheiro'), emergencyFund: same('Reserva de emergência') },
  qx: { moneyBox: same('Mealheiro'), emergencyFund: same('Fundo de emergência') },
};

const sample = {
  balance: 0,
  currency: '€',
  pendingEvents: 0,
  totalUnseenTransactions: 0,
  isGoal: false,
  isTargetBalance: false,
  isTargetDate: false,
  isAccount: false,
} as const;
/** For an account that has no such vault. */
const noVault: Pick<Vault, 'categoryId' | 'events' | 'recurringScheduleTransfers'> = {
  categoryId: '',
  recurringScheduleTransfers: [],
  events: { eventGroup: { ids: [], data: {} }, paginationInf: { pageNumber: 0, hasNextPage: false, totalItems: 0 } },
};

/** The two vaults that every customer has, as they are at first: the money box and the emergency fund. */
export const getVaults = (language: string, vaults: readonly Vault[], themeName?: string): [moneyBox: Vault, emergencyFund: Vault] => {
  // Any other theme counts as qx, also a missing name.
  const brand = themeName === ThemeName.Aurelle ? 'tvq' : 'qx';
  // Languages other than Portuguese get the English names, which are the same for both brands.
  const names = language === AvailableLanguages.PT ? IN_PORTUGUESE[brand] : IN_ENGLISH;
  // Later spreads win: the defaults fill gaps, the account's vault covers them, and the sample
  // covers the vault. A money box with a balance of 80 so comes out with 0, and one that is
  // missing still has its empty lists.
  const own = (type: VaultType) => ({ ...noVault, ...vaults.find((vault) => vault.type === type), ...sample, type });
  return [
    { ...own(VaultType.MoneyBox), ...names.moneyBox, id: 1, order: 0, image: samplePictures[brand].MoneyBox },
    {
      ...own(VaultType.EmergencyFund),
      ...names.emergencyFund,
      id: 2,
      order: 1,
      categoryId: '',
      goalInformation: undefined,
      image: samplePictures[brand].EmergencyFund,
    },
  ];
};
