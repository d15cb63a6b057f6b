import { Box, type TypographyAppearance } from '@component-factory/base';
import { createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { Animations } from '#components/animations/Animations.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';
import { getCurrentBudget } from '#state/budgets/selectors.ts';
import { CreateBudgetDrawer } from '../create/CreateBudgetDrawer.tsx';
import { useOfferBudget } from '../create/useOfferBudget.ts';

interface Look {
  animation: typeof Animations.getModrawerBudgetsTvq;
  text: TypographyAppearance;
  bold: TypographyAppearance;
}

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.budgets';
const useLook = createLook<Look>({
  tvq: { animation: Animations.getModrawerBudgetsTvq, text: 'body-100-02', bold: 'body-100-04' },
  qx: { animation: Animations.getModrawerBudgetsQx, text: 'body-100-01', bold: 'body-100-02' },
});

/** Stands where there is no budget to show. Without one for the current cycle either, it invites the customer to make one. */
export const NoBudget = () => {
  const { t } = useTranslation();
  const { animation, text, bold } = useLook();
  const drawer = useRef<DrawerHandle>(null);
  const offer = useOfferBudget(() => drawer.current?.show());
  const create = useSelector(getCurrentBudget) ? undefined : offer;
  return (
    <Box styles={{ flexDirection: 'column', flexGrow: 1, justifyContent: 'center' }} sx={{ gap: 's8' }}>
      <EmptyStateBase
        sx={{ flexGrow: 0, gap: 's6' }}
        animation={{ animationData: animation(), width: 210, height: 150 }}
        textBlock={{
          text: t(`${TEXTS}.${create ? 'emptyStateTitle' : 'emptyText'}`),
          baseProps: { appearance: text },
          boldProps: { appearance: bold },
        }}
      />
      {create && (
        <ButtonApp fixedWidth onPress={create}>
          {t(`${TEXTS}.emptyStateButton`)}
        </ButtonApp>
      )}
      <CreateBudgetDrawer drawerRef={drawer} removeIntermediateRoutesOnNavigate />
    </Box>
  );
};
