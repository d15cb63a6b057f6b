import { useHandler } from '@component-factory/base';
import { AlertSimple } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, usePreventBack } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { SelectionBarMode } from '#constants/SelectionBarMode.ts';
import { areArraysEqualIgnoringOrder } from '#filters/areFiltersEqual.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { NONE } from '#state/none.ts';
import { getSelectedTransactionSecondarySelectionIds, selectFlashTransactionSelectedList } from '#state/transactions/selectors.ts';
import { TransactionsList } from '../list/TransactionsList.tsx';

const { selectSecondaryTransactions, updateSelectionMode } = DMMActions.transactions;

/** Reviews the selected transactions: an operation changes only those that stay ticked. */
export const TransactionsListSelectedPage = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const rows = useSelector(selectFlashTransactionSelectedList);
  const tickedIds = useSelector(getSelectedTransactionSecondarySelectionIds);
  const [tickedBefore] = useState(tickedIds);
  const count = tickedIds.length;

  const close = () => {
    goBack();
    dispatch(updateSelectionMode(SelectionBarMode.ACTIVE_CANCEL)); // gives the list below its way back to the search
  };
  const discard = useHandler(() => {
    close();
    dispatch(selectSecondaryTransactions({ transactionIds: tickedBefore }));
  });
  usePreventBack({ onBackAction: discard });
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.selectTransactions(), []));
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <HeaderBase
        iconLeft
        title={t(`DMM.uncategorizedTransactionsSelection.${count === 1 ? 'header_one' : 'header_other'}`, { count })}
        onPressLeft={discard}
      />
      <TransactionsList
        hideSearchOnScroll
        data={rows}
        cycleIds={NONE}
        isPrimarySelection={false}
        onSelectTransactions={(transactionIds, isSelected) => dispatch(selectSecondaryTransactions({ transactionIds, isSelected }))}
        footerComponent={<View style={{ height: count === 0 ? 220 : 100 }} />}
      />
      <FooterButtons
        primaryButton={{
          label: t('DMM.uncategorizedTransactionsSelection.confirmButton'),
          isButtonDisabled: count === 0 || areArraysEqualIgnoringOrder(tickedIds, tickedBefore),
          onPress: close,
        }}
      />
      {count === 0 && (
        <View style={styles.disclaimer}>
          <AlertSimple severity="warning" text={t('DMM.uncategorizedTransactionsSelection.disclaimer')} />
        </View>
      )}
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ disclaimer: { position: 'absolute', bottom: 110, left: '5%', width: '90%' } });
