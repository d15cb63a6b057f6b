import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Target } from '@vantor/core/navigation';
import type { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import type { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import type { PersonalizedCategoryIcon } from '#service/replies/categories.ts';
import type { DmmInitialContext } from '#state/base/types.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';
import type { UpcomingPayment } from '#state/payments/types.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import type { DmmSubscription } from '#state/subscriptions/types.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import type { DMMPaths as Paths } from './DMMPaths.ts';

/** Transactions without a category, of some cycles or, when `transactionExpanded` is set, of all. */
interface UncategorizedTransactions {
  cycleIds?: string[];
  transactionExpanded?: boolean;
}

/** The pages of the first use, which lie together above the dashboard. */
export type SetupParamList = {
  [Paths.DMM_SETUP_ON_BOARDING]: undefined;
  [Paths.DMM_SETUP_INTERSTITIAL]: undefined;
  [Paths.DMM_SETUP_ACCOUNTS]: undefined;
  [Paths.DMM_SETUP_TRANSITION]: undefined;
  [Paths.DMM_SETUP_DATE]: undefined;
  [Paths.DMM_SETUP_CREATE_ACCOUNT]: undefined;
  [Paths.DMM_SETUP_TRANSITION_DELAY]: undefined;
};

/** Each page of the flow with what it is opened with. */
export type DmmParamList = SetupParamList & {
  /** With the setup's page to begin with. */
  [Paths.DMM_SETUP_ON_BOARDING_NAVIGATION]: NavigatorScreenParams<SetupParamList> | undefined;

  // The dashboard and its help
  [Paths.DMM_DASHBOARD]:
    | {
        /** The host's code of the part of the flow that it opened. */
        subFlow?: string;
        /** Budgets were presented to the customer during this visit. */
        isBudgetsPromotionSeen?: boolean;
      }
    | undefined;
  [Paths.DMM_DASHBOARD_WALKTHROUGH]: undefined;
  [Paths.DMM_FEEDBACK]: undefined;
  [Paths.DMM_DETAILS_VIEW]: { detailsViewMode: DetailsViewMode };
  [Paths.DMM_MONTH_COMPARATOR]: undefined;
  /** With a day of its calendar, as an ISO text. */
  [Paths.DMM_GENERAL_VIEW_DETAIL_RECEIVED]: { selectedDay?: string } | undefined;

  // Settings
  [Paths.DMM_SETTINGS_ACCOUNTS]: undefined;
  [Paths.DMM_SETTINGS_DATE]: undefined;
  [Paths.DMM_SETTINGS_UPCOMING_PAYMENT]: undefined;
  [Paths.DMM_SETTINGS_FAQS]: undefined;
  [Paths.DMM_CUSTOM_ACTIVITY]: undefined;
  [Paths.DMM_CUSTOM_BUDGET_WIDGET_ORDER]: undefined;

  // Categories
  [Paths.DMM_CATEGORY_DETAIL]: { categoryId: string; currentVisualizationMode?: VisualizationMode };
  [Paths.DMM_EDIT_CUSTOM_CATEGORIES]: undefined;
  [Paths.DMM_EDIT_CATEGORY]: { category: PersonalizedCategory };
  /** For a new category of a group, or for the one that is being edited. */
  [Paths.DMM_NEW_CATEGORY_ICON]: {
    categoryType?: CategoryGroup;
    categoryName?: string;
    isFromEdit?: boolean;
    category?: PersonalizedCategory;
  };
  [Paths.DMM_NEW_CATEGORY_NAME]: { categoryItem: PersonalizedCategoryIcon; categoryType?: CategoryGroup; categoryName?: string };

  // Categories for transactions
  [Paths.DMM_ASSIGN_CATEGORY]:
    | (UncategorizedTransactions & {
        transactionId?: string;
        /** Only the transactions of that day, an ISO text. */
        date?: string;
        /** Set when the host opened the flow for this. */
        initialContext?: DmmInitialContext;
        /** Opened from a card that speaks of one transaction. */
        isCaroussel?: boolean;
        shouldGoToConclusionAfterCategorization?: boolean;
      })
    | undefined;
  [Paths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION]: UncategorizedTransactions & { showResultsHeader: boolean };
  /** With the ids of the transactions that were worked through. */
  [Paths.DMM_CATEGORIZATION_CONCLUSION]: { allTransactions?: string[] } | undefined;
  [Paths.DMM_CATEGORIZATION_EMPTY_STATE]: undefined;

  // Transactions
  [Paths.DMM_TRANSACTIONS_LIST]:
    | {
        filters?: TransactionFilters;
        /** An ISO text. */
        dayFilter?: string;
        externalEmptyState?: string;
        disableScroll?: boolean;
        autoFocusOnSearch?: boolean;
      }
    | undefined;
  [Paths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE]: undefined;
  [Paths.DMM_ADVANCED_FILTERS]: { filters?: TransactionFilters; cycleIds?: string[] };
  /** With its id, or with a sample that isn't in the store. */
  [Paths.DMM_TRANSACTION_DETAIL]: { transactionId?: string; mockedTransaction?: DmmTransaction };
  /** Without a transaction, for those that are selected. */
  [Paths.DMM_CHANGE_TRANSACTION_CYCLE]: { transaction?: DmmTransaction } | undefined;
  [Paths.DMM_TRANSACTIONS_OFF_CYCLE]: { currentCycleId: string };
  /** Without transactions, for those that are selected. */
  [Paths.DMM_ADD_TAGS]:
    | { transactions?: DmmTransaction[]; goBackToTransactionDetail?: boolean; remove?: boolean; initialContext?: DmmInitialContext }
    | undefined;
  [Paths.DMM_EDIT_TAGS]: undefined;

  // What the dashboard's widgets open
  [Paths.DMM_PERFORMANCE_DETAIL]: undefined;
  [Paths.DMM_SAVED_INVESTED_DETAIL]: undefined;
  [Paths.DMM_SAVED_INVESTED_EMPTY_STATE]: undefined;
  [Paths.DMM_SPENDING_TOP_DETAIL]: undefined;
  [Paths.DMM_SPENDING_TOP_EMPTY_STATE]: undefined;
  [Paths.DMM_SUBSCRIPTIONS_LIST]: undefined;
  [Paths.DMM_SUBSCRIPTION_DETAIL]: { subscription: DmmSubscription };
  [Paths.DMM_SUBSCRIPTION_EMPTY_STATE]: undefined;
  /** With a day of its calendar, as an ISO text; for a budget, with the payments of all accounts, whichever the dashboard shows. */
  [Paths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS]: { selectedDay?: string; isForBudget?: boolean } | undefined;
  [Paths.DMM_UPCOMING_PAYMENT_DETAIL]: { upcomingPaymentDetail: UpcomingPayment };

  // Budgets
  [Paths.DMM_BUDGETS_ONBOARDING]: undefined;
  [Paths.DMM_CREATE_GENERAL_BUDGET]: undefined;
  [Paths.DMM_CREATE_BUDGET_BY_CATEGORY]: undefined;
  /** Without a cycle, for the one in progress. */
  [Paths.DMM_BUDGET_DETAIL]: { cycleId?: string } | undefined;
  /** To share the whole budget out among categories. */
  [Paths.DMM_EDIT_BUDGET_BY_CATEGORY]: { distribute?: boolean } | undefined;
};

export type DmmRoute = keyof DmmParamList;
/** A page with what it is opened with: `navigate(...target)`. */
export type DmmTarget = Target<DmmParamList>;
