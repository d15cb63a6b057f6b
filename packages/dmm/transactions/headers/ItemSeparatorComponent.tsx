import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { type FlashTransactionItem, FlashTransactionItemType } from '#state/transactions/FlashTransactionItem.ts';

interface ItemSeparatorProps {
  leadingItem?: FlashTransactionItem;
  trailingItem?: FlashTransactionItem;
}

const isTransaction = (row?: FlashTransactionItem) => row?.type === FlashTransactionItemType.TRANSACTION;

const ItemSeparatorQx = ({ leadingItem, trailingItem }: ItemSeparatorProps) =>
  isTransaction(leadingItem) && isTransaction(trailingItem) ? (
    <Box sx={{ ph: 's6' }}>
      <DividerLine backgroundColor="color_01.70" />
    </Box>
  ) : null;

/** The second brand draws a line between two transactions of a day. */
export const ItemSeparatorComponent = withMultiApp<ItemSeparatorProps>({ tvq: () => null, qx: ItemSeparatorQx });
