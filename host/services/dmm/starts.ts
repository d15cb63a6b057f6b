import type { DmmOpenBankingAccountStatus, GetDmmAction, WidgetType } from './contracts.ts';
import { type CustomCategory, firstCustomCategories, manyCustomCategories } from './data/customCategories.ts';
import { manyTags } from './data/tags.ts';
import type { SpentShares } from './sizeBudget.ts';

/** What differs from a customer who has used the finance manager for some time. */
export interface Start {
  stage?: GetDmmAction;
  /** How many replies tell that the server is still at work before the dashboard comes. */
  adjustments?: number;
  hasOffCycleTransactions?: boolean;
  isToShowPrivacyMessage?: boolean;
  /** How long they have had their accounts. */
  cycles?: number;
  hasNothingDue?: boolean;
  /** One of the upcoming payments couldn't be read. */
  hasFailedPayment?: boolean;
  /** They haven't seen what can be done with a transaction. */
  isTransactionDetailNew?: boolean;
  /** The bank asks how they like the finance manager. */
  isRated?: boolean;
  /** Nothing comes back; or the first payment that does has no logo, and the second was never made. */
  subscriptions?: 'none' | 'sparse';
  userWidgets?: WidgetType[];
  tags?: Readonly<Record<string, string>>;
  customCategories?: readonly CustomCategory[];
  /** The bank offers the customer none of their own. */
  isOffPersonalizedCategories?: boolean;
  /** How many transactions have no category, in the current cycle and before it; absent for all that come without one. */
  uncategorised?: { now: number; before: number };
  /** A category is only ever for the transactions that it is chosen for. */
  isOffReCategorization?: boolean;
  /** Their budgets, in place of the usual ones. */
  budgets?: SpentShares;
  hasUsedBudgets?: boolean;
  /** What becomes of every change that the service carries out later, when it isn't simply done. */
  commands?: 'refused' | 'endless' | 'partial';
  /** The consent under which the accounts at other banks are read, and the days until it ends. */
  consent?: { status: DmmOpenBankingAccountStatus; days: number };
}

export const USUAL = {
  stage: 'DASHBOARD',
  adjustments: 0,
  hasOffCycleTransactions: false,
  isToShowPrivacyMessage: false,
  cycles: 24,
  hasNothingDue: false,
  hasFailedPayment: false,
  isTransactionDetailNew: false,
  isRated: true,
  userWidgets: ['ban|1', '2', '8', '4', '5', '3', '6'],
  tags: { ferias: 'Férias', leonor: 'Leonor', trabalho: 'Trabalho', prendas: 'Prendas' },
  customCategories: firstCustomCategories,
  isOffPersonalizedCategories: false,
  isOffReCategorization: false,
  hasUsedBudgets: true,
  consent: { status: 'Active', days: 74 },
} as const satisfies Start;

/**
 * The customers that a screen can be looked at with, by the first word of the alias: "new" and "new-2" are two customers who start alike.
 * Any other alias has the usual start.
 */
export const STARTS: Readonly<Record<string, Start>> = {
  // The finance manager isn't open to them
  new: { stage: 'SETUP_ACCOUNT', tags: {} },
  accountless: { stage: 'SETUP_NO_ACCOUNTS', tags: {} },
  preparing: { stage: 'SETUP_ONGOING_NOTIFICATION_PENDING', adjustments: 2, tags: {} },
  locked: { stage: 'DASHBOARD_LOCKED' },
  adjusting: { adjustments: 3 },

  // The dashboard has something to say, or nothing
  weekend: { hasOffCycleTransactions: true },
  private: { isToShowPrivacyMessage: true },
  recent: { cycles: 2, hasNothingDue: true },
  unpaid: { hasFailedPayment: true },
  curious: { isTransactionDetailNew: true },
  nowidgets: { userWidgets: [] },
  saver: { userWidgets: ['7', '2', '6'] },
  newsaver: { cycles: 1, userWidgets: ['7'] },
  unrated: { isRated: false },
  unsubscribed: { subscriptions: 'none' },
  subscribed: { subscriptions: 'sparse' },

  // No tags, or as many as they can have
  untagged: { tags: {} },
  tagged: { tags: manyTags },

  // As many categories of their own as they can have, or none on offer
  crowded: { customCategories: manyCustomCategories },
  uncustomised: { customCategories: [], isOffPersonalizedCategories: true },

  // Little or nothing is without a category, or categories can't be kept for the future
  categorised: { uncategorised: { now: 0, before: 0 } },
  almostcategorised: { uncategorised: { now: 1, before: 4 } },
  onetime: { isOffReCategorization: true },

  // No budget, one for everything or some for categories: below, near and above their limits
  unbudgeted: { budgets: {} },
  newtobudgets: { budgets: {}, hasUsedBudgets: false },
  overall: { budgets: { overall: 0.5 } },
  nearlimit: { budgets: { overall: 0.95 } },
  overlimit: { budgets: { overall: 1.2 } },
  bycategory: { budgets: { byCategory: [0.5, 0.95, 1.2] } },
  itemised: { budgets: { byCategory: [0.3, 0.5, 0.7, 0.95, 1.2] } },

  // Changes are refused, never end, or are made for a half of the transactions
  refused: { commands: 'refused' },
  endless: { commands: 'endless' },
  partial: { commands: 'partial' },

  // The consent ends soon, has ended, or is being renewed and holds some seconds later
  expiring: { consent: { status: 'Active', days: 3 } },
  expired: { consent: { status: 'Inactive', days: -12 } },
  renewing: { consent: { status: 'Loading', days: 90 } },
};
