import { Box, type BoxHandle } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';
import type { PaymentProps } from './PaymentProps.ts';
import { UpcomingPaymentsElementEndContent } from './UpcomingPaymentsElementEndContent.tsx';
import { UpcomingPaymentsElementMiddleContent } from './UpcomingPaymentsElementMiddleContent.tsx';
import { UpcomingPaymentsElementStartContent } from './UpcomingPaymentsElementStartContent.tsx';

interface PaymentRowProps extends PaymentProps {
  onPress: () => void;
  /** Beside what a press on the row opens. */
  children?: ReactNode;
  ref?: Ref<BoxHandle>;
}

/** Amounts stand below each other, whether a menu follows them or not. */
const MENU_WIDTH = 24;

/** A payment in a list. */
export const PaymentRow = ({ onPress, children, ref, ...payment }: PaymentRowProps) => (
  <Box ref={ref} styles={{ width: '100%', alignItems: 'center' }} sx={{ bg: 'color_01.50', br: 'micro', pr: 's6' }}>
    <Box
      styles={{ flex: 1, alignItems: 'center' }}
      sx={{ gap: 's6', pl: 's6', pv: 's6' }}
      accessibility={{ accessibilityRole: 'button' }}
      onPress={onPress}
    >
      <UpcomingPaymentsElementStartContent {...payment} />
      <UpcomingPaymentsElementMiddleContent {...payment} />
      <UpcomingPaymentsElementEndContent {...payment} />
    </Box>
    <Box styles={{ width: MENU_WIDTH, justifyContent: 'flex-end' }}>{children}</Box>
  </Box>
);
