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

const DayHeader = ({ day, ...props }: { day: string } & Pick<SectionRowProps, 'index' | 'disableMultipleSelection'>) => {
  const { dateSeparator } = useDateSeparator();
  return <HeaderSection {...props} separator={dateSeparator(day)} />;
};

/** A month, a day or a transaction. */
export const SectionRow = ({ row, index, disableMultipleSelection, ...options }: SectionRowProps) => {
  switch (row.type) {
    case FlashTransactionItemType.MONTH:
      return <MonthSectionHeader {...row.data} />;
    case FlashTransactionItemType.DATE:
      return <DayHeader day={row.data} index={index} disableMultipleSelection={disableMultipleSelection} />;
    default:
      return <TransactionRowWithCallout {...options} transactionId={row.data.id} isFirst={row.isFirst} isLast={row.isLast} />;
  }
};
