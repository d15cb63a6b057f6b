import { animation, box, fill, group, line, moving, stroke } from '@component-factory/base/lottie';
import { spinner } from '@component-factory/base/theme';
import { once } from 'es-toolkit';
import { createBankLogos } from './bankLogos.ts';
import { createModrawerBudgets, createOnboardingBudgets } from './budgets.ts';
import { createCategoriesEmptyState, createEmptyState, createWideEmptyState } from './emptyStates.ts';
import { createLoadingChart } from './loadingChart.ts';
import { createSetupNotification, createSetupPreparing, createSetupSorting } from './setup.ts';
import { aurelle, solenne } from './shapes.ts';

const GREY = '#A5ACB7';
const BLUE = '#115E82';
const CARD_GREY = '#F3F4F6';
const SETUP_CANVAS = { width: 150, height: 100 };
const WIDE_SETUP_CANVAS = { width: 275, height: 150 };

/** A button whose arrow points down to what follows. */
const createAnchorButton = () =>
  animation(
    { width: 48, height: 48, frames: 90 },
    group(
      { at: moving({ 0: [0, -3], 45: [0, 4], 90: [0, -3] }) },
      line([-8, 1], [0, 9], [8, 1]),
      line([0, -10], [0, 9]),
      stroke(aurelle.white, 3),
    ),
    group({}, box(48, 48, 24), fill(aurelle.brand)),
  );

/** The flow's animations, each drawn when it is first asked for. */
export const Animations = {
  getLoadingChart: once(createLoadingChart),
  getLoadingChartAndroid: once(createLoadingChart),
  getLoadingMagenta: once(() => spinner(aurelle.brand)),
  getLoadingBlue: once(() => spinner(BLUE)),
  getLoadingGrey: once(() => spinner(GREY)),
  getLoading: once(() => spinner(GREY)),
  getLoadingCircularCerise: once(() => spinner(aurelle.brand)),
  getLoadingCircularBlue: once(() => spinner(BLUE)),
  getAnchorButton: once(createAnchorButton),
  getEmptyStateIconTvq: once(() => createEmptyState(aurelle)),
  getEmptyStateIconQx: once(() => createWideEmptyState(solenne)),
  getLogoBanksGreyBGTvq: once(() => createBankLogos(aurelle, CARD_GREY)),
  getLogoBanksWhiteBGTvq: once(() => createBankLogos(aurelle, aurelle.white)),
  getLogoBanksWhiteBgQx: once(() => createBankLogos(solenne, solenne.white)),
  getModrawerBudgetsTvq: once(() => createModrawerBudgets(aurelle)),
  getModrawerBudgetsQx: once(() => createModrawerBudgets(solenne)),
  getOnboardingBudgetsTvq: once(() => createOnboardingBudgets(aurelle)),
  getOnboardingBudgetsQx: once(() => createOnboardingBudgets(solenne)),
  getCategoriesEmptyStateIconTvq: once(() => createCategoriesEmptyState(aurelle, 100)),
  getCategoriesEmptyStateIconQx: once(() => createCategoriesEmptyState(solenne, 200)),
  getSetupSortingTvq: once(() => createSetupSorting(aurelle, SETUP_CANVAS)),
  getSetupSortingQx: once(() => createSetupSorting(solenne, WIDE_SETUP_CANVAS)),
  getSetupNotificationTvq: once(() => createSetupNotification(aurelle, SETUP_CANVAS)),
  getSetupNotificationQx: once(() => createSetupNotification(solenne, WIDE_SETUP_CANVAS)),
  getSetupPreparingTvq: once(() => createSetupPreparing(aurelle, SETUP_CANVAS)),
  getSetupPreparingQx: once(() => createSetupPreparing(solenne, WIDE_SETUP_CANVAS)),
} as const;
