import { NativeModuleFirebaseEvents } from '@vantor/core/bridges';
import { NativeAppFlow } from '@vantor/core/config';
import type { FlowProps } from '@vantor/core/flow';
import { CustomModal } from '@vantor/core/screen-kit';
import { InterfaceActions } from '@vantor/core/state';
import { noop, pick } from 'es-toolkit';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMM_PROPERTY_NAME } from '#constants/DMM_PROPERTY_NAME.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { goToAccounts } from '#setup/leaving/goToAccounts.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getIsDmmFirstUsageAfterSetup } from '#state/base/selectors.ts';
import type { DmmInitialContext } from '#state/base/types.ts';
import { GlobalToastComponent } from '#toasts/GlobalToastComponent.tsx';
import { ForecastExclusionOutcome } from '#upcoming-payments/exclusion/ForecastExclusionOutcome.tsx';
import { DMMNavigation } from './DMMNavigation.tsx';
import { useDmmNavigatorKey } from './useDmmNavigatorKey.ts';

const LockedDashboardModal = () => {
  const { t } = useTranslation();
  return (
    <CustomModal
      visible
      title={t('DMM.errorModal.removeUntitledAccounts.title')}
      description={t('DMM.errorModal.removeUntitledAccounts.subtitle')}
      primaryButton={{
        label: t('DMM.errorModal.removeUntitledAccounts.button'),
        onPress: goToAccounts,
      }}
    />
  );
};

/** Nothing hangs on what the host answers, if it answers at all. */
const markFirstUsage = async () => NativeModuleFirebaseEvents?.setUserPropertyAsync(DMM_PROPERTY_NAME, 'yes');

/** The finance manager: asks for what the chosen part of it needs, and shows its pages. */
export const DmmFlow = ({ additionalProps, subFlow }: Pick<FlowProps, 'additionalProps' | 'subFlow'>) => {
  const dispatch = useDispatch();
  const isLocked = useSelector(getAction) === GetDmmAction.DASHBOARD_LOCKED;
  const isFirstUsage = useSelector(getIsDmmFirstUsageAfterSetup);
  const navigatorKey = useDmmNavigatorKey();

  const named = additionalProps?.dmm;
  const initialContext = useMemo<DmmInitialContext>(
    () => ({
      accountId: '',
      transactionId: '',
      ...pick(named ?? {}, ['accountId', 'transactionId', 'contextId']),
      isToCategorize: subFlow === NativeAppFlow.DMM_ASSIGN_CATEGORY,
      isToAddTags: subFlow === NativeAppFlow.DMM_ASSIGN_TAGS,
    }),
    [named, subFlow],
  );

  const start = useEffectEvent(() => {
    if (initialContext.isToCategorize) dispatch(DMMActions.categories.setupAssignCategoryRequest(initialContext));
    else if (initialContext.isToAddTags) dispatch(DMMActions.tags.setupAssignTagsRequest(initialContext));
    else {
      const { bottomBarHeight } = additionalProps ?? {};
      if (bottomBarHeight) dispatch(InterfaceActions.setNativeBottomBarHeight(bottomBarHeight));
      dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
    }
  });
  useEffect(() => start(), []);

  useEffect(() => {
    if (isFirstUsage) markFirstUsage().catch(noop);
  }, [isFirstUsage]);

  if (isLocked) return <LockedDashboardModal />;
  return (
    <>
      <GlobalToastComponent />
      <ForecastExclusionOutcome />
      <DMMNavigation key={navigatorKey} subFlow={subFlow} initialContext={initialContext} />
    </>
  );
};
