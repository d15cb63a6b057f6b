import { Box, type ColorValue, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { ComposableTypography, Lottie, type LottieProps, Typography } from '@component-factory/components';
import { createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { Animations } from '#components/animations/Animations.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { CreateBudgetDrawer } from '../create/CreateBudgetDrawer.tsx';
import { useOfferBudget } from '../create/useOfferBudget.ts';

interface EmptyStateProps {
  isLoading: boolean;
}

interface Look {
  getAnimation: () => LottieProps['animationData'];
  buttonBackgroundColor: ColorValue;
  defaultAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
  /** Of the button's text on a narrow screen. */
  buttonAppearance: TypographyAppearance;
}

const HEIGHT = 245;
const WIDE_SCREEN = 375;

const useLook = createLook<Look>({
  tvq: {
    getAnimation: Animations.getModrawerBudgetsTvq,
    buttonBackgroundColor: 'color_02.100',
    defaultAppearance: 'microcopy-100-02',
    boldAppearance: 'microcopy-100-04',
    buttonAppearance: 'microcopy-50-02',
  },
  qx: {
    getAnimation: Animations.getModrawerBudgetsQx,
    buttonBackgroundColor: 'color_03.100',
    defaultAppearance: 'microcopy-100-01',
    boldAppearance: 'microcopy-100-03',
    buttonAppearance: 'microcopy-75-01',
  },
});

/** Invites the customer to create a budget, where that can be done. */
export const EmptyState = ({ isLoading }: EmptyStateProps) => {
  const { getAnimation, buttonBackgroundColor, ...look } = useLook();
  const { t } = useTranslation();
  const { width } = useScreenDimensions();
  const drawer = useRef<DrawerHandle>(null);
  const offer = useOfferBudget(() => drawer.current?.show());
  const create = () => {
    DmmFirebaseActionEventsCreators.generalView.createBudget();
    offer?.();
  };
  return (
    <>
      <DashboardCardWidget height={HEIGHT} isLoading={isLoading}>
        <Box styles={{ flexDirection: 'column', flexGrow: 1, alignItems: 'center', justifyContent: 'space-between' }}>
          <Lottie animationData={getAnimation()} width={140} height={100} />
          <ComposableTypography
            text={t(`DMM.dashboard.generalView.activity.widgets.budgets.${offer ? 'emptyStateTitle' : 'emptyText'}`)}
            textAlign="center"
            baseProps={{ appearance: look.defaultAppearance }}
            tags={{ b: { appearance: look.boldAppearance, fontWeight: 'strong' } }}
          />
          {offer && (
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
