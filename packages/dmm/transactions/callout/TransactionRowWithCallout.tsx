import type { BoxHandle, ElementSizeKey } from '@component-factory/base';
import { memo, type ReactNode, type RefObject, useMemo, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { selectSearchTransactionsById } from '#state/transactions/selectors.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { useTransactionList } from '../context/TransactionListContext.ts';
import { isFixed } from '../isFixed.ts';
import { Transaction } from '../rows/Transaction.tsx';
import type { TransactionItem } from '../rows/TransactionItem.ts';
import { TransactionActionsCallout } from './TransactionActionsCallout.tsx';
import { useTransactionPresses } from './useTransactionPresses.ts';

export interface TransactionRowOptions {
  iconSize?: ElementSizeKey;
  /** Marked in the row. */
  searchText?: string;
  /** The list is a preview. */
  isDashboard?: boolean;
  /** Told of a press on the box of a transaction that can't be selected. */
  onPress?: (transaction: DmmTransaction, checkbox: RefObject<BoxHandle | null>) => void;
}

/** The actions that were opened last. */
interface Callout {
  /** A list gives its rows to other transactions. */
  transactionId: string;
  /** Absent once they have gone. */
  highlight?: ReactNode;
  visible: boolean;
}

const Row = ({ item, iconSize, searchText, isDashboard = false, onPress }: TransactionRowOptions & { item: TransactionItem }) => {
  const { data: transaction } = item;
  const anchor = useRef<BoxHandle>(null);
  const checkbox = useRef<BoxHandle>(null);
  const [callout, setCallout] = useState<Callout>();
  const list = useTransactionList();
  const { isSelected, toggle, press, longPress } = useTransactionPresses({
    transaction,
    isDashboard,
    explain: () => onPress?.(transaction, checkbox),
  });

  const close = () => setCallout((open) => open && { ...open, visible: false });
  const toggleCallout = (highlight?: ReactNode) => {
    if (!highlight) return close();
    if (isFixed(transaction)) return undefined;
    list.value.handleOnPressCallout();
    return setCallout({ transactionId: transaction.id, highlight, visible: true });
  };
  return (
    <>
      <Transaction
        item={item}
        isSelected={isSelected}
        iconSize={iconSize}
        searchText={searchText}
        calloutRef={callout && anchor} // a row that can be measured costs more
        checkboxRef={checkbox}
        onPressElem={press}
        onLongPressElem={longPress}
        onPressCheckbox={toggle}
        onPressCallout={toggleCallout}
      />
      {callout?.highlight && callout.transactionId === transaction.id && (
        <TransactionActionsCallout
          transaction={transaction}
          boxRef={anchor}
          highlight={callout.highlight}
          visible={callout.visible}
          close={close}
          onClosed={() => setCallout((open) => open && { ...open, highlight: undefined })}
        />
      )}
    </>
  );
};

interface TransactionRowWithCalloutProps extends TransactionRowOptions {
  transactionId: string;
  /** Of its day. */
  isFirst: boolean;
  isLast: boolean;
}

/** A transaction in a list, with what can be done with it. */
export const TransactionRowWithCallout = memo(({ transactionId, isFirst, isLast, ...options }: TransactionRowWithCalloutProps) => {
  const data = useSelector((state: DmmRootState) => selectSearchTransactionsById(state, transactionId));
  const item = useMemo(() => data && { type: FlashTransactionItemType.TRANSACTION, data, isFirst, isLast }, [data, isFirst, isLast]);
  return item && <Row {...options} item={item} />;
});
