import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Animations } from '#components/animations/Animations.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { BottomSheetModrawer } from './BottomSheetModrawer.tsx';
import { usePromotion } from './usePromotion.ts';

interface BrandProps {
  getAnimation: typeof Animations.getModrawerBudgetsTvq;
}

const { generalView } = DmmFirebaseActionEventsCreators;

/** Milliseconds in which the sheet leaves. */
const EXIT = 500;

const ModrawerBudgetCore = ({ getAnimation }: BrandProps) => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { isVisible, settle } = usePromotion();

  const leave = (report: () => void) => () => {
    settle();
    report();
  };
  const create = leave(generalView.createModrawer);
  return (
    <BottomSheetModrawer
      title={t('DMM.budgets.modrawer.title')}
      subtitle={t('DMM.budgets.modrawer.subtitle')}
      primaryButtonLabel={t('DMM.budgets.modrawer.button')}
      lottie={{ animationData: getAnimation(), width: 250, height: 100 }}
      isVisible={isVisible}
      onPressClose={leave(generalView.closeModrawer)}
      onPressPrimaryButton={() => {
        create();
        setTimeout(() => navigate(DMMPaths.DMM_BUDGETS_ONBOARDING), EXIT);
      }}
      onSwipeToDismiss={leave(generalView.swipeModrawer)}
    />
  );
};

const ModrawerBudgetTvq = () => <ModrawerBudgetCore getAnimation={Animations.getModrawerBudgetsTvq} />;
const ModrawerBudgetQx = () => <ModrawerBudgetCore getAnimation={Animations.getModrawerBudgetsQx} />;

/** Presents budgets to the customer, once, above the dashboard. */
export const ModrawerBudget = withMultiApp({ tvq: ModrawerBudgetTvq, qx: ModrawerBudgetQx });
