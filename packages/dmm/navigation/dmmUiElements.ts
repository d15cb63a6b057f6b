import { namePages } from '@vantor/core/navigation';
import { HeaderBase, HeaderGoBack } from '#components/header/HeaderBase.tsx';
import type { DmmRoute } from './DmmParamList.ts';
import { DMMPaths as Paths } from './DMMPaths.ts';
import { pages } from './pages.ts';

const pagesAt = <Name extends string>(routes: Readonly<Record<Name, DmmRoute>>) => namePages(pages, routes);

/** The flow's pages by area. */
export const dmmUiElements = {
  dashboard: pagesAt({ DashboardPage: Paths.DMM_DASHBOARD, DetailsViewPage: Paths.DMM_DETAILS_VIEW }),
  feedback: pagesAt({ FeedbackPage: Paths.DMM_FEEDBACK }),
  setup: pagesAt({
    AccountsPage: Paths.DMM_SETUP_ACCOUNTS,
    CreateAccountPage: Paths.DMM_SETUP_CREATE_ACCOUNT,
    InterstitialPage: Paths.DMM_SETUP_INTERSTITIAL,
    MonthlyCycleCalendarPage: Paths.DMM_SETUP_DATE,
    OnboardingStoriesPage: Paths.DMM_SETUP_ON_BOARDING,
    SetupTransitionPage: Paths.DMM_SETUP_TRANSITION,
    TransitionDelayPage: Paths.DMM_SETUP_TRANSITION_DELAY,
  }),
  shared: { components: { HeaderBase, HeaderGoBack } },
  settings: pagesAt({
    FaqsSearchPage: Paths.DMM_SETTINGS_FAQS,
    MonthlyCycleSettingsPage: Paths.DMM_SETTINGS_DATE,
    UpcomingPaymentSettingsPage: Paths.DMM_SETTINGS_UPCOMING_PAYMENT,
  }),
  categorization: pagesAt({
    AssignCategoryPage: Paths.DMM_ASSIGN_CATEGORY,
    CategorizationConclusionPage: Paths.DMM_CATEGORIZATION_CONCLUSION,
    CategorizationEmptyStatePage: Paths.DMM_CATEGORIZATION_EMPTY_STATE,
    UncategorizedTransactionsSelectionPage: Paths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION,
  }),
  accounts: pagesAt({ AccountsPage: Paths.DMM_SETUP_ACCOUNTS, AccountsSettingsPage: Paths.DMM_SETTINGS_ACCOUNTS }),
  transactions: pagesAt({
    AdvancedFilters: Paths.DMM_ADVANCED_FILTERS,
    ChangeTransactionCyclePage: Paths.DMM_CHANGE_TRANSACTION_CYCLE,
    OffCycleTransactionsPage: Paths.DMM_TRANSACTIONS_OFF_CYCLE,
    TransactionDetailPage: Paths.DMM_TRANSACTION_DETAIL,
    TransactionsListPage: Paths.DMM_TRANSACTIONS_LIST,
    TransactionsListSelectedPage: Paths.DMM_TRANSACTIONS_LIST_SELECTED_PAGE,
  }),
  categoryDetail: pagesAt({ CategoryDetailPage: Paths.DMM_CATEGORY_DETAIL }),
  changeTransactionCycle: pagesAt({ ChangeTransactionCyclePage: Paths.DMM_CHANGE_TRANSACTION_CYCLE }),
  categories: pagesAt({
    EditCategoryPage: Paths.DMM_EDIT_CATEGORY,
    EditCustomCategoriesPage: Paths.DMM_EDIT_CUSTOM_CATEGORIES,
    NewCategoryIconPage: Paths.DMM_NEW_CATEGORY_ICON,
    NewCategoryNamePage: Paths.DMM_NEW_CATEGORY_NAME,
  }),
  walkthrough: pagesAt({ WalkthroughPage: Paths.DMM_DASHBOARD_WALKTHROUGH }),
};
