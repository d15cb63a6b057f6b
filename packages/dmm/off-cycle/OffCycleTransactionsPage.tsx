import { Box, type TypographyAppearance, useHandler } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { ContainerWhiteGrow, createLook, useDesignSystemTheme, useMonthShort } from '@vantor/core/screen-kit';
import { getUTCDate } from '@vantor/core/utilities';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { DMMActions } from '#state/actions.ts';
import { getAllCycleIds } from '#state/cycles/selectors.ts';
import type { ContextCycle } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectFlashOffCycleTransactionList, selectOffCycleTransactions } from '#state/transactions/selectors.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { TransactionsList } from '#transactions/list/TransactionsList.tsx';
import type { ScrollHandler } from '#transactions/sections/TransactionsListSectionsProps.ts';
import { DETAIL_TITLE_HEIGHT, OPACITY_TRAVEL } from '#widgets/saved-invested/constants.ts';
import { OffCycleTransactionHeader } from './OffCycleTransactionHeader.tsx';
import { OffCycleTransactionsFooter } from './OffCycleTransactionsFooter.tsx';
import { Title } from './Title.tsx';
import { useCycle } from './useCycle.ts';
import { useMarkViewed } from './useMarkViewed.ts';
import { useMoveToCycle } from './useMoveToCycle.ts';

const { clearAllSelectedTransactions, selectSecondaryTransactions } = DMMActions.transactions;

interface Look {
  /** A shade of grey. */
  backgroundShade: 50 | 70;
  subTitle: Record<'baseAppearance' | 'tagsAppearance', TypographyAppearance>;
}

/** Scrolled so far, the small title has taken the place of the large one. */
const TITLES_CHANGED = DETAIL_TITLE_HEIGHT + OPACITY_TRAVEL;

/** Ends a visit in which there is nothing to do; else begins and ends the choice. A single transaction needs none. */
const useVisit = () => {
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const markViewed = useMarkViewed();
  const store = useStore<DmmRootState>();
  // They stay on the page while it is left.
  const [{ transactions, rows }] = useState(() => ({
    transactions: selectOffCycleTransactions(store.getState()),
    rows: selectFlashOffCycleTransactionList(store.getState()),
  }));
  const begin = useEffectEvent(() => {
    if (transactions.length === 0) {
      markViewed();
      goBack();
    }
    const chosen = transactions.length === 1 ? transactions.filter((transaction) => !isFixed(transaction)) : [];
    dispatch(selectSecondaryTransactions({ transactionIds: chosen.map(({ id }) => id) }));
  });
  useEffect(() => {
    begin();
    return () => {
      dispatch(clearAllSelectedTransactions());
    };
  }, [dispatch]);
  return { rows, selectionMode: transactions.length > 1 ? SelectionBarMode.ACTIVE_SELECT_ALL : SelectionBarMode.INACTIVE };
};

const SubTitle = ({ cycle, month, ...look }: { cycle: ContextCycle; month: string } & Look['subTitle']) => {
  const { t } = useTranslation();
  const { toMonthShort } = useMonthShort();
  const { startDate, endDate } = cycle;
  return (
    <ComposableTypography
      text={t('DMM.offCycleTransactions.list.subtitle', {
        month,
        startDay: getUTCDate(startDate).getUTCDate(),
        startMonth: toMonthShort(startDate),
        endDay: getUTCDate(endDate).getUTCDate(),
        endMonth: toMonthShort(endDate),
      })}
      baseProps={{ appearance: look.baseAppearance }}
      tags={{ b: { appearance: look.tagsAppearance } }}
    />
  );
};

const useLook = createLook<Look>({
  tvq: {
    backgroundShade: 70,
    subTitle: { baseAppearance: 'body-75-02', tagsAppearance: 'body-75-04' },
  },
  qx: {
    backgroundShade: 50,
    subTitle: { baseAppearance: 'body-200-01', tagsAppearance: 'body-200-01' },
  },
});

/** The last cycle's last transactions, to be moved to the current one. */
export const OffCycleTransactionsPage = () => {
  const { backgroundShade, subTitle } = useLook();
  const dispatch = useDispatch();
  const { colorPalette } = useDesignSystemTheme();
  const { currentCycleId } = useRouteDMM<typeof DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE>().params;
  const { cycle, month } = useCycle(currentCycleId);
  const previousCycleId = useSelector(getAllCycleIds).find((cycleId) => cycleId !== currentCycleId) ?? '';
  const { rows, selectionMode } = useVisit();
  const { status, canMove, move } = useMoveToCycle({ contextCycleId: cycle?.contextId, cycleId: currentCycleId, previousCycleId });
  const scrollY = useSharedValue(0);
  const cycleIds = useMemo(() => [currentCycleId], [currentCycleId]);

  // A list that can't be scrolled as far changes the titles at its end.
  const followScroll: ScrollHandler = useHandler(({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    const isAtEnd = contentOffset.y > 0 && contentOffset.y >= contentSize.height - layoutMeasurement.height;
    scrollY.set(isAtEnd ? TITLES_CHANGED : contentOffset.y);
  });
  return (
    <ContainerWhiteGrow backgroundColor={colorPalette.color_01[backgroundShade]} disableSafeAreaBottom>
      <OffCycleTransactionHeader scrollY={scrollY} isMoving={status !== undefined} />
      <TransactionsList
        data={rows}
        cycleIds={cycleIds}
        selectionMode={selectionMode}
        isPrimarySelection={false}
        onSelectTransactions={(transactionIds, isSelected) => dispatch(selectSecondaryTransactions({ transactionIds, isSelected }))}
        headerAboveSearch
        searchBackgroundColor={`color_01.${backgroundShade}`}
        headerComponent={
          <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's6', mt: 's6', mb: 's5', gap: 's5' }}>
            <Title scrollY={scrollY} />
            {cycle && <SubTitle {...subTitle} cycle={cycle} month={month} />}
          </Box>
        }
        footerComponent={<View style={styles.belowRows} />}
        onScroll={followScroll}
      />
      <OffCycleTransactionsFooter month={month} status={status} canMove={canMove} onMove={move} />
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ belowRows: { height: 120 } });
