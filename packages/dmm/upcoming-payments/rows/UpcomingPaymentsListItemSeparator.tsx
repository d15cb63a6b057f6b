import { Box } from '@component-factory/base';
import { DividerLine } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { UpcomingPayment } from '#state/payments/types.ts';

interface UpcomingPaymentsListItemSeparatorProps {
  /** What stands above: a payment, or the name of its day. */
  leadingItem?: UpcomingPayment | string;
}

const UpcomingPaymentsListItemSeparatorTvq = (_props: UpcomingPaymentsListItemSeparatorProps) => null;
const UpcomingPaymentsListItemSeparatorQx = ({ leadingItem }: UpcomingPaymentsListItemSeparatorProps) =>
  typeof leadingItem === 'string' ? null : (
    <Box styles={{ width: '100%' }} sx={{ ph: 's6' }}>
      <DividerLine backgroundColor="color_01.70" />
    </Box>
  );

/** Between two rows, if the brand draws a line there. */
export const UpcomingPaymentsListItemSeparator = withMultiApp({
  tvq: UpcomingPaymentsListItemSeparatorTvq,
  qx: UpcomingPaymentsListItemSeparatorQx,
});
