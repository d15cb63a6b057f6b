import type { PersonalDataValidationStatus } from '../contracts.ts';
import { type FirstAccount, firstAccounts } from './accounts.ts';
import { type Story, vaultsWithTips } from './stories.ts';

interface Start {
  accounts: readonly FirstAccount[];
  blockingReasons?: string[];
  /** Of the second brand's plan. */
  mostGoals?: number;
}

const main = firstAccounts[0]!;
const empty = (account: FirstAccount): FirstAccount => ({ ...account, stories: [] });
const withoutVaults = firstAccounts.map(empty);
const oneOf = (validation: PersonalDataValidationStatus, index: number) => ({
  ...empty(main),
  id: 100_500 + index,
  name: `Conta ${index + 1}`,
  number: `04512087340${index}`,
  validation,
});

const piano: Story = {
  type: 'GenericVault',
  name: 'Piano',
  categoryId: '4',
  since: 50,
  target: 300,
  deposits: [
    [49, 200],
    [1, 100],
  ],
};

const undecided: Story = {
  type: 'GenericVault',
  name: 'Plano secreto',
  categoryId: 'DECIDE_LATER',
  since: 20,
  deposits: [[19, 50]],
  hasOwnPicture: true,
};

/** Customers who start otherwise than with the first accounts, by the first word of the alias: "new" and "new-2" start alike. */
export const starts: Readonly<Record<string, Start>> = {
  new: { accounts: withoutVaults },
  accountless: { accounts: [], blockingReasons: ['NoAccounts'] },
  minor: { accounts: withoutVaults, blockingReasons: ['UnderAge'] },
  /** Has one account. */
  single: { accounts: withoutVaults.slice(0, 1) },
  /** Has an account for each state of its holders' data. */
  outdated: {
    accounts: (['SessionHolder', 'OtherAccountHolders', 'SessionHolderAndOthers', 'AccountDataValidationInactive', 'None'] as const).map(
      oneOf,
    ),
  },
  tips: { accounts: [{ ...main, stories: vaultsWithTips }] },
  /** Has put money aside without saying what for. */
  undecided: { accounts: [{ ...main, stories: [...main.stories.slice(0, 2), undecided] }] },
  /** These two can have no further goal in the second brand; the latter has just reached two. */
  free: { accounts: [{ ...main, stories: main.stories.slice(0, 3) }], mostGoals: 1 },
  plus: { accounts: [{ ...main, stories: [...main.stories, piano] }], mostGoals: 5 },
};
