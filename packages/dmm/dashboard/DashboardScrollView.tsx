/*
 * Wraps the dashboard's content in a scroll view that keeps clear of header and bottom bar and can
 * ask for the figures again. The Redux store decides whether a pull is possible: the selected
 * cycle must be the current one and no refresh may be running. A pull dispatches one request for
 * the accounts in the filter, and scrolling stays locked while the store reports the refresh. The
 * parent owns the scroll object, whose ref and measured height are filled in here.
 */
import { Platform, useSafeAreaInsets } from '@component-factory/base';
import type { ParentScrollView } from '@vantor/core/widgets';
import type { ReactNode } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { MENU_HEIGHT } from '#constants/limits.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { getCurrentCycleId, getRefreshingDMM, getSelectedCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

const selectIsCurrentCycle = (state: DmmRootState) => getSelectedCycleId(state) === getCurrentCycleId(state);
const selectBarHeight = ({ appState }: DmmRootState) => appState.interface.nativeBottomBarHeight ?? 0;

/** The content begins under the page's header and ends above the host's bottom bar. */
const useInsets = () => {
  const { top, bottom } = useSafeAreaInsets();
  // The larger of the two counts, not their sum: an inset of 34 and a bar of 80 give 80. The
  // selector is a hook inside an argument, so this line must run on every render.
  return { paddingTop: top + MENU_HEIGHT, paddingBottom: Math.max(bottom, useSelector(selectBarHeight)) };
};

/** The dashboard's scroll view. Pulled down in the current cycle, it loads the figures anew; their places show that they load. */
export const DashboardScrollView = ({ scroll, children }: { scroll: ParentScrollView; children: ReactNode }) => {
  const dispatch = useDispatch();
  const isRefreshing = useSelector(getRefreshingDMM);
  const filterAccountIds = useSelector(getAccountsFilteredSelected);
  const isCurrentCycle = useSelector(selectIsCurrentCycle);
  const refresh = () => {
    // A second pull during a refresh is dropped, so requests don't pile up.
    if (!isRefreshing) dispatch(DMMActions.global.getDmmRequest({ showLoading: true, filterAccountIds }));
  };
  // An iPhone can't disable the control.
  const canPull = isCurrentCycle || !Platform.is('ios');
  return (
    <Animated.ScrollView
      ref={scroll.scrollView}
      scrollEnabled={!isRefreshing}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      overScrollMode="always"
      contentInsetAdjustmentBehavior="never"
      refreshControl={canPull ? <RefreshControl refreshing={false} enabled={isCurrentCycle} onRefresh={refresh} /> : undefined}
      onLayout={({ nativeEvent }) => scroll.scrollHeight.set(nativeEvent.layout.height)}
      contentContainerStyle={[styles.content, useInsets()]}
    >
      {children}
    </Animated.ScrollView>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
