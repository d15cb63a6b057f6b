import { Box } from '@component-factory/base';
import { Alert, CoachMark, Typography, type TypographyProps } from '@component-factory/components';
import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { InfoIconTooltip } from '#components/info/InfoIconTooltip.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getCurrentCategoryBudgets, getIsToShowCoachMark } from '#state/budgets/selectors.ts';
import { selectBudgetAggregate, selectDueAmount, selectDuePayments, selectPaymentsState } from '../../figures/selectors.ts';
import { useTotalBudgetAmount } from '../../figures/useTotalBudgetAmount.ts';
import { BudgetGraph } from '../../graph/BudgetGraph.tsx';
import { OverviewAmount, OverviewCard, OverviewDescription } from '../cards/OverviewCard.tsx';

const { detailBudgetCurrentCycle, detailGeneralBudgetCurrentCycle } = DmmFirebaseActionEventsCreators;

const useDisclaimerLook = createLook<TypographyProps>({
  tvq: { appearance: 'body-75-02' },
  qx: { appearance: 'body-100-01', colorToken: 'secondary-02-light' },
});

/** What is still to be paid in the current cycle, with a word on why it counts as spent. */
export const UpcomingPaymentsSection = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { totalBudgetAmount } = useTotalBudgetAmount();
  const spent = useSelector(selectBudgetAggregate)?.spentAmount ?? 0;
  const upcomingAmount = useSelector(selectDueAmount);
  const { length } = useSelector(selectDuePayments);
  const isIncomplete = useSelector(selectPaymentsState) === RequestState.ERROR;
  const events = useSelector(getCurrentCategoryBudgets).length > 0 ? detailBudgetCurrentCycle : detailGeneralBudgetCurrentCycle;
  const drawer = useRef<DrawerHandle>(null);
  const [isExplained, setIsExplained] = useState(useSelector(getIsToShowCoachMark));

  const disclaimerLook = useDisclaimerLook();
  const disclaimer = t('DMM.budgets.generalBudgetDetail.disclaimer');
  const explanation = t('DMM.budgets.generalBudgetDetail.coachMark');
  const explain = () => {
    events.tooltip();
    drawer.current?.show();
  };
  const open = () => {
    navigate(DMMPaths.DMM_GENERAL_VIEW_DETAIL_UPCOMING_PAYMENTS, { isForBudget: true });
    events.cardUpcomingPayments();
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's5' }}>
      <OverviewCard
        icon={
          <BudgetGraph
            isUpcoming
            size={40}
            gap={1}
            stroke={4}
            spent={spent}
            totalAmount={totalBudgetAmount}
            upcomingAmount={upcomingAmount}
          />
        }
        value={<OverviewAmount amount={upcomingAmount ?? Number.NaN} />}
        description={
          upcomingAmount === undefined
            ? t('DMM.dashboard.generalView.activity.widgets.schedulePayments.title')
            : t('DMM.budgets.generalBudgetDetail.nUpcomingPayments', { value: length })
        }
        info={!isExplained && <InfoIconTooltip size="xxSmall" onInfoIconPress={explain} />}
        onPress={open}
      />
      {isExplained && (
        <CoachMark
          variant="light"
          width="100%"
          arrowPlacement="topStart"
          description={explanation}
          onCloseButtonPress={() => setIsExplained(false)}
        />
      )}
      {isIncomplete && (
        <Alert type="warning" words={disclaimer}>
          <Typography {...disclaimerLook}>{disclaimer}</Typography>
        </Alert>
      )}
      <Drawer ref={drawer} dialog={{ label: explanation }}>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pb: 's9' }}>
          <OverviewDescription>{explanation}</OverviewDescription>
        </Box>
      </Drawer>
    </Box>
  );
};
