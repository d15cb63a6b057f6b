import { NativeBridgeNavigation, NativeModuleFirebaseEvents } from '@vantor/core/bridges';
import { NativeAppFlow } from '@vantor/core/config';
import { CustomModal } from '@vantor/core/screen-kit';
import { InterfaceActions } from '@vantor/core/state';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMM_PROPERTY_NAME } from '#constants/DMM_PROPERTY_NAME.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getIsDmmFirstUsageAfterSetup, getRefreshingDMM } from '#state/base/selectors.ts';

type DmmFlowProps = {
  additionalProps?: { dmm?: { accountId?: string; transactionId?: string; contextId?: string }; bottomBarHeight?: number };
  /** The host's code of a part of the flow; without one the whole flow opens. */
  subFlow?: string;
};

const LockedDashboardModal = () => {
  const { t } = useTranslation();
  return (
    <CustomModal
      visible
      title={t('DMM.errorModal.removeUntitledAccounts.title')}
      description={t('DMM.errorModal.removeUntitledAccounts.subtitle')}
      primaryButton={{
        label: t('DMM.errorModal.removeUntitledAccounts.button'),
        onPress: () => void NativeBridgeNavigation.goToAccountsTab(),
      }}
    />
  );
};

/** The finance manager: asks for what the chosen part of it needs. */
export const DmmFlow = ({ additionalProps, subFlow }: DmmFlowProps) => {
  const dispatch = useDispatch();
  const action = useSelector(getAction);
  const isFirstUsage = useSelector(getIsDmmFirstUsageAfterSetup);
  const isStarting = useSelector(getRefreshingDMM) && !action;

  const start = useEffectEvent(() => {
    const isToCategorize = subFlow === NativeAppFlow.DMM_ASSIGN_CATEGORY;
    const isToAddTags = subFlow === NativeAppFlow.DMM_ASSIGN_TAGS;
    const context = { accountId: '', transactionId: '', ...additionalProps?.dmm, isToCategorize, isToAddTags };
    if (isToCategorize) dispatch(DMMActions.categories.setupAssignCategoryRequest(context));
    else if (isToAddTags) dispatch(DMMActions.tags.setupAssignTagsRequest(context));
    else {
      const { bottomBarHeight } = additionalProps ?? {};
      if (bottomBarHeight) dispatch(InterfaceActions.setNativeBottomBarHeight(bottomBarHeight));
      dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
    }
  });
  useEffect(() => start(), []);

  useEffect(() => {
    if (isFirstUsage) void NativeModuleFirebaseEvents?.setUserPropertyAsync(DMM_PROPERTY_NAME, 'yes').catch(() => undefined);
  }, [isFirstUsage]);

  useEffect(() => {
    if (!isStarting) return undefined;
    dispatch(InterfaceActions.showLoading());
    return () => void dispatch(InterfaceActions.hideLoading());
  }, [dispatch, isStarting]);

  return action === GetDmmAction.DASHBOARD_LOCKED ? <LockedDashboardModal /> : null;
};
