/*
 * Shows a drawer that offers the next plan up and, once accepted, asks the native host to open
 * that plan's page. The plan in the store picks one of two entries, each with its own texts,
 * analytics event and opener. Accepting hands the opener to useAfterClosing and hides the drawer
 * through the parent's ref; the drawer's onCloseEnd then tells that hook when the closing is over.
 * Cancelling reports and hides, with nothing chosen.
 */
import { Box, Platform } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContinueButton, ConvertPxToNumber, Drawer, type DrawerHandle, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { CustomVaultsPlanType } from '#enums/CustomVaultsPlanType.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';

const DELAY = 150;
const events = NestraFirebaseActionEventsCreators.drawerPlansQX;

// Failures are told on the console already.
const NEXT_PLANS = {
  plus: {
    description: 'nestra.DrawerCreateGoalPlan.descriptionPlus',
    button: 'nestra.DrawerCreateGoalPlan.primaryButtonPlus',
    report: events.seePlanPlus,
    // The promise isn't awaited, so a rejection is swallowed here; otherwise it would surface as
    // an unhandled one.
    open: () => void NativeBridgeNavigation.goToQXPlusPage().catch(() => undefined),
  },
  premium: {
    description: 'nestra.DrawerCreateGoalPlan.descriptionPremium',
    button: 'nestra.DrawerCreateGoalPlan.primaryButtonPremium',
    report: events.seePlanPremium,
    open: () => void NativeBridgeNavigation.goToQXPremiumPage().catch(() => undefined),
  },
} as const;

/** Offers the plan that allows more goals. */
export const CreateGoalPlanDrawer = ({ ref }: { ref: RefObject<DrawerHandle | null> }) => {
  const { t } = useTranslation();
  const { s4, s7 } = useDesignSystemTheme().spacing;
  const { choose, onCloseEnd } = useAfterClosing(DELAY);
  const plan = useSelector(({ appState }: NestraRootState) => appState.nestra.customVaultsPlanInfo?.currentPlan);
  // Whatever isn't the free plan leads to premium, also a plan that isn't in the store yet
  // (undefined).
  const next = NEXT_PLANS[plan === CustomVaultsPlanType.PLAN_FREE ? 'plus' : 'premium'];
  const title = t('nestra.DrawerCreateGoalPlan.title');

  const seePlan = () => {
    next.report();
    // Noted before the drawer is told to hide, so that the opener is known by the time onCloseEnd
    // comes.
    choose(next.open);
    ref.current?.hide();
  };
  const cancel = () => {
    events.cancel();
    ref.current?.hide();
  };
  return (
    <Drawer ref={ref} bottomSafeArea={ConvertPxToNumber(Platform.is('ios') ? s4 : s7)} dialog={{ label: title }} onCloseEnd={onCloseEnd}>
      <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7' }}>
        <Typography appearance="subtitle-200-01" textAlign="center">
          {title}
        </Typography>
        <Typography appearance="subtitle-100-01" textAlign="center" sx={{ mt: 's6' }}>
          {t(next.description)}
        </Typography>
        <ContinueButton
          button={{ children: t(next.button), onPress: seePlan }}
          link={{
            children: t('nestra.DrawerCreateGoalPlan.secondaryButton'),
            variant: 'light',
            appearance: 'outline',
            onPress: cancel,
          }}
        />
      </Box>
    </Drawer>
  );
};
