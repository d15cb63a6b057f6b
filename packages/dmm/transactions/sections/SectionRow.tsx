import { useDateSeparator } from '@vantor/core/screen-kit';
import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';
import { TransactionRowWithCallout, type TransactionRowOptions } from '../callout/TransactionRowWithCallout.tsx';
import { HeaderSection } from '../headers/HeaderSection.tsx';
import { MonthSectionHeader } from '../headers/MonthSectionHeader.tsx';

interface SectionRowProps extends TransactionRowOptions {
  row: FlashTransactionItem;
  /** In a preview. */
  index?: number;
  disableMultipleSelection?: boolean;
}

/** A month, a day or a transaction. */
export const SectionRow = ({ row, index, disableMultipleSelection, ...options }: SectionRowProps) => {
  const { dateSeparator } = useDateSeparator();
  switch (row.type) {
    case FlashTransactionItemType.MONTH:
      return <MonthSectionHeader {...row.data} />;
    case FlashTransactionItemType.DATE:
      return <HeaderSection separator={dateSeparator(row.data)} index={index} disableMultipleSelection={disableMultipleSelection} />;
    default:
      return <TransactionRowWithCallout {...options} transactionId={row.data.id} isFirst={row.isFirst} isLast={row.isLast} />;
  }
};
