import { Box, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { TransactionListSkeleton } from '@vantor/core/widgets';
import { MENU_HEIGHT, PREVIEW_TRANSACTIONS_NUMBER } from '#constants/limits.ts';

const SEARCH = 124;
const ROW = 88;

/** Placeholders: as many as a preview has rows, or as fill the page. */
export const TransactionsLoading = ({ preview = false }: { preview?: boolean }) => {
  const { height } = useScreenDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const rows = preview ? PREVIEW_TRANSACTIONS_NUMBER : Math.round((height - SEARCH - MENU_HEIGHT - top - bottom) / ROW);
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mb: preview ? 's8' : undefined }}>
      <TransactionListSkeleton rows={rows} />
    </Box>
  );
};
