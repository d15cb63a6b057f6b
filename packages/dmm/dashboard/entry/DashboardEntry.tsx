import { useAwaitAdjustments } from './useAwaitAdjustments.ts';
import { useHandleNativeUi } from './useHandleNativeUi.ts';
import { useRedirectUserInitialPage } from './useRedirectUserInitialPage.ts';
import { useResetSelectionGraphOnFocus } from './useResetSelectionGraphOnFocus.ts';
import { useSettleOnFocus } from './useSettleOnFocus.ts';
import { useStartWalkthrough } from './useStartWalkthrough.ts';

/** What the dashboard does by itself when it comes to the front; drawn apart from its sections, which needn't be drawn again for it. */
export const DashboardEntry = () => {
  useResetSelectionGraphOnFocus();
  useSettleOnFocus();
  useRedirectUserInitialPage();
  useHandleNativeUi();
  useStartWalkthrough();
  useAwaitAdjustments();
  return null;
};
