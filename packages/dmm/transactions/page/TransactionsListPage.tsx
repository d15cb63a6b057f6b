import { Box } from '@component-factory/base';
import { ContainerWhiteGrow, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { TransactionsListData } from '../list/TransactionsListData.tsx';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';
import { MultipleSelectionToolbox } from './toolbox/MultipleSelectionToolbox.tsx';
import { useRemainingFilters } from './useRemainingFilters.ts';

const { clearAllSelectedTransactions, selectPrimaryTransactions, updateSelectionMode } = DMMActions.transactions;

const CLEARED: TransactionFilters = {
  cycleIds: [],
  categoryIds: [],
  tagIds: [],
  accountIds: [],
  amount: {},
  dates: { startDate: '', endDate: '' },
};

/** The selection lasts as long as the page, by whatever way it is left. */
const useEndSelection = () => {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      dispatch(clearAllSelectedTransactions());
      dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
    },
    [dispatch],
  );
};

const Content = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_TRANSACTIONS_LIST>();
  const isSelecting = useSelector(selectIsSelecting);
  useEndSelection();
  const { filters: openedWith, ...options } = params ?? {};
  const filters = useRemainingFilters(openedWith);
  return (
    <>
      <Box sx={{ bg: isSelecting ? undefined : 'color_01.50' }} styles={{ flexDirection: 'column', zIndex: 1 }}>
        <HeaderBase iconLeft title={t('DMM.transactions.title')} />
      </Box>
      <TransactionsListData
        dataProps={{ searchId: TransactionsSearchIds.TransactionsListFull, cycleType: 'all', filters, showMonthStatistics: true }}
        listProps={{
          ...options,
          showSearchHighlights: true,
          onSelectTransactions: (transactionIds, isSelected) => dispatch(selectPrimaryTransactions({ transactionIds, isSelected })),
          onCleanFilters: () => navigate(DMMPaths.DMM_TRANSACTIONS_LIST, { ...params, filters: { ...filters, ...CLEARED } }),
        }}
      />
      <MultipleSelectionToolbox />
    </>
  );
};

/** Turns darker while transactions are being selected. */
const SelectionBackground = ({ children }: { children: ReactNode }) => {
  const { color_01: colors } = useDesignSystemTheme().colorPalette;
  const color = colors[useSelector(selectIsSelecting) ? 70 : 50];
  const background = useAnimatedStyle(() => ({ backgroundColor: withTiming(color) }));
  return <Animated.View style={[styles.page, background]}>{children}</Animated.View>;
};

const TransactionsListPageTvq = () => (
  <SelectionBackground>
    <ContainerWhiteGrow disableSafeAreaBottom backgroundColor="transparent">
      <Content />
    </ContainerWhiteGrow>
  </SelectionBackground>
);
const TransactionsListPageQx = () => (
  <ContainerWhiteGrow disableSafeAreaBottom>
    <Content />
  </ContainerWhiteGrow>
);

/** All of the customer's transactions: to search, to filter, and to change several at once. */
export const TransactionsListPage = withMultiApp({ tvq: TransactionsListPageTvq, qx: TransactionsListPageQx });

const styles = StyleSheet.create({ page: { flex: 1 } });
