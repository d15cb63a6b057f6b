import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Animations } from '#components/animations/Animations.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { BottomSheetModrawer } from './BottomSheetModrawer.tsx';
import { usePromotion } from './usePromotion.ts';

const { generalView } = DmmFirebaseActionEventsCreators;

/** Milliseconds in which the sheet leaves. */
const EXIT = 500;

const useAnimation = createLook({ tvq: Animations.getModrawerBudgetsTvq, qx: Animations.getModrawerBudgetsQx });

/** Presents budgets to the customer, once, above the dashboard. */
export const ModrawerBudget = () => {
  const getAnimation = useAnimation();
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
