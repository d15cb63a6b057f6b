import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { getAccountsFilteredSelected } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectSecondarySelectedTransactionLength, selectUncategorizedTransactionsByCycleCount } from '#state/transactions/selectors.ts';
import { TransactionsListData } from '#transactions/list/TransactionsListData.tsx';
import { TransactionsOfPreviousCyclesCard } from '../conclusion/TransactionsOfPreviousCyclesCard.tsx';

const { clearAllSelectedTransactions, selectSecondaryTransactions, updateSelectionMode } = DMMActions.transactions;
const events = DmmFirebaseActionEventsCreators.selectTransactions;

const useParams = () => useRouteDMM<typeof DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION>().params;

const UncategorizedTransactionsSelectionHeader = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const count = useSelector(selectSecondarySelectedTransactionLength);
  const discard = () => {
    goBack();
    dispatch(clearAllSelectedTransactions());
  };
  usePreventBack({ onBackAction: discard });
  return (
    <HeaderBase
      iconLeft
      title={t(`DMM.uncategorizedTransactionsSelection.${count === 1 ? 'header_one' : 'header_other'}`, { count })}
      onPressLeft={discard}
    />
  );
};

/** Widens the list to all cycles. */
const OtherCycles = () => {
  const { navigate } = useDmmNavigation();
  const params = useParams();
  const { cycleIds, transactionExpanded } = params;
  const count = useSelector(
    (state: DmmRootState) =>
      selectUncategorizedTransactionsByCycleCount(state, {}) - selectUncategorizedTransactionsByCycleCount(state, { cycleIds }),
  );
  if (count <= 0 || transactionExpanded) return null;
  const expand = () => {
    events.categorizeNow();
    navigate(DMMPaths.DMM_UNCATEGORIZED_TRANSACTIONS_SELECTION, { ...params, transactionExpanded: true });
  };
  return (
    <View style={{ paddingTop: 24 }}>
      <TransactionsOfPreviousCyclesCard nrOfUncategorizedTransactions={count} onPress={expand} />
    </View>
  );
};

const UncategorizedTransactionsSelectionList = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useDmmNavigation();
  const { cycleIds, transactionExpanded } = useParams();
  const isEmpty = useSelector(selectSecondarySelectedTransactionLength) === 0;
  const accountIds = useSelector(getAccountsFilteredSelected);
  const filters = { categoryIds: [UN_CATEGORIZED_ID], accountIds: accountIds.length > 0 ? accountIds : undefined };

  const confirm = () => {
    events.confirm();
    navigate(DMMPaths.DMM_ASSIGN_CATEGORY, { cycleIds, transactionExpanded });
  };
  return (
    <>
      <TransactionsListData
        dataProps={{
          searchId: TransactionsSearchIds.UncategorizedTransactionsSelectionList,
          cycleType: transactionExpanded ? 'all' : 'specific',
          cycleIds: transactionExpanded ? undefined : cycleIds,
          filters,
        }}
        listProps={{
          initialFiltersForFullPage: filters,
          isPrimarySelection: false,
          selectionMode: SelectionBarMode.ACTIVE_SELECT_ALL,
          onSelectTransactions: (transactionIds, isSelected) => dispatch(selectSecondaryTransactions({ transactionIds, isSelected })),
          onPressSelectAll: () => events.selectAll(),
          footerComponent: (
            <>
              <OtherCycles />
              <View style={{ height: 100 }} />
            </>
          ),
        }}
      />
      <FooterButtons
        primaryButton={{
          label: t('DMM.uncategorizedTransactionsSelection.confirmButton'),
          isButtonDisabled: isEmpty,
          onPress: confirm,
        }}
      />
    </>
  );
};

/** Picks, among the transactions without a category, those that get one together. */
export const UncategorizedTransactionsSelectionPage = () => {
  const dispatch = useDispatch();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.selectTransactions(), []));
  useEffect(
    () => () => {
      dispatch(updateSelectionMode(SelectionBarMode.INACTIVE));
    },
    [dispatch],
  );
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <UncategorizedTransactionsSelectionHeader />
      <UncategorizedTransactionsSelectionList />
    </ContainerWhiteGrow>
  );
};
