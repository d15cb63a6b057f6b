import type { DmmOpenBankingAccountStatus, GetDmmAction, WidgetType } from './contracts.ts';

/** What differs from a customer who has used the finance manager for some time. */
export interface Start {
  stage?: GetDmmAction;
  /** How many replies tell that the server is still at work before the dashboard comes. */
  adjustments?: number;
  hasOffCycleTransactions?: boolean;
  isToShowPrivacyMessage?: boolean;
  /** One of the upcoming payments couldn't be read. */
  hasFailedPayment?: boolean;
  userWidgets?: WidgetType[];
  tags?: Readonly<Record<string, string>>;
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
  hasFailedPayment: false,
  userWidgets: ['ban|1', '2', '8', '4', '5', '3', '6'],
  tags: { ferias: 'Férias', leonor: 'Leonor', trabalho: 'Trabalho', prendas: 'Prendas' },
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
  unpaid: { hasFailedPayment: true },
  nowidgets: { userWidgets: [] },
  untagged: { tags: {} },

  // Changes are refused, never end, or are made for a half of the transactions
  refused: { commands: 'refused' },
  endless: { commands: 'endless' },
  partial: { commands: 'partial' },

  // The consent ends soon, has ended, or is being renewed and holds some seconds later
  expiring: { consent: { status: 'Active', days: 3 } },
  expired: { consent: { status: 'Inactive', days: -12 } },
  renewing: { consent: { status: 'Loading', days: 90 } },
};
