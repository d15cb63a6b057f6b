import { Box, type ColorValue, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { ComposableTypography, Lottie, type LottieProps, Typography } from '@component-factory/components';
import { type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Animations } from '#components/animations/Animations.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getHasUsedBudgets } from '#state/budgets/selectors.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { budgetChoices } from '../create/budgetChoices.ts';
import { CreateBudgetDrawer } from '../create/CreateBudgetDrawer.tsx';

interface EmptyStateProps {
  isLoading: boolean;
}

interface BrandProps {
  animationData: LottieProps['animationData'];
  buttonBackgroundColor: ColorValue;
  defaultAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  /** Of the button's text on a narrow screen. */
  buttonAppearance: TypographyAppearance;
}

const HEIGHT = 245;
const WIDE_SCREEN = 375;

/** The first time, the way to a new budget leads through an introduction. */
const useCreateBudget = (openDrawer: () => void) => {
  const { navigate, canOpen } = useDmmNavigation();
  const hasUsedBudgets = useSelector(getHasUsedBudgets);
  const isOffered = hasUsedBudgets ? budgetChoices.some(({ route }) => canOpen(route)) : canOpen(DMMPaths.DMM_BUDGETS_ONBOARDING);
  if (!isOffered) return undefined;
  return () => {
    DmmFirebaseActionEventsCreators.generalView.createBudget();
    if (hasUsedBudgets) openDrawer();
    else navigate(DMMPaths.DMM_BUDGETS_ONBOARDING);
  };
};

const EmptyStateCore = ({ isLoading, animationData, buttonBackgroundColor, ...look }: EmptyStateProps & BrandProps) => {
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const drawer = useRef<DrawerHandle>(null);
  const create = useCreateBudget(() => drawer.current?.show());
  return (
    <>
      <DashboardCardWidget height={HEIGHT} isLoading={isLoading}>
        <Box styles={{ flexDirection: 'column', flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' }}>
          <Lottie animationData={animationData} width={140} height={100} />
          <ComposableTypography
            text={t(`DMM.dashboard.generalView.activity.widgets.budgets.${create ? 'emptyStateTitle' : 'emptyText'}`)}
            textAlign="center"
            baseProps={{ appearance: look.defaultAppearance }}
            tags={{ b: { appearance: look.boldAppearance, fontWeight: 'strong' } }}
          />
          {create && (
            <Box
              onPress={create}
              hitSlop={8}
              accessibility={{ accessibilityRole: 'button' }}
              sx={{ width: '100%', justifyContent: 'center', pv: 's4', br: 'large', bg: buttonBackgroundColor }}
            >
              <Typography appearance={width < WIDE_SCREEN ? look.buttonAppearance : 'microcopy-100-02'} colorToken="primary-dark">
                {t('DMM.dashboard.generalView.activity.widgets.budgets.emptyStateButton')}
              </Typography>
            </Box>
          )}
        </Box>
      </DashboardCardWidget>
      <CreateBudgetDrawer drawerRef={drawer} />
    </>
  );
};

const EmptyStateTvq = (props: EmptyStateProps) => (
  <EmptyStateCore
    {...props}
    animationData={Animations.getModrawerBudgetsTvq()}
    buttonBackgroundColor="color_02.100"
    defaultAppearance="microcopy-100-02"
    boldAppearance="microcopy-100-04"
    buttonAppearance="microcopy-50-02"
  />
);
const EmptyStateQx = (props: EmptyStateProps) => (
  <EmptyStateCore
    {...props}
    animationData={Animations.getModrawerBudgetsQx()}
    buttonBackgroundColor="color_03.100"
    defaultAppearance="microcopy-100-01"
    boldAppearance="microcopy-100-03"
    buttonAppearance="microcopy-75-01"
  />
);

/** Invites the customer to create a budget, where that can be done. */
export const EmptyState = withMultiApp({ tvq: EmptyStateTvq, qx: EmptyStateQx });
