import { Box, type BoxHandle } from '@component-factory/base';
import { Checkbox, useActionLabels } from '@component-factory/components';
import { NavMoreV } from '@component-factory/icons/aurelle';
import { MobileVerticalDots } from '@component-factory/icons/solenne';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { Ref } from 'react';
import { View } from 'react-native';
import { BoxLight } from '#components/light/BoxLight.tsx';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '../isFixed.ts';

interface TransactionEndContentProps {
  transaction: DmmTransaction;
  /** Absent unless transactions are being selected. */
  isSelected?: boolean;
  /** Opens the transaction's actions. */
  onPressCallout: () => void;
  onPressCheckbox: () => void;
  checkboxRef?: Ref<BoxHandle>;
}

/** The row itself offers this to a screen reader; on a page, the keyboard needs it. */
const OFFERED_BY_ROW = { accessibilityElementsHidden: true, importantForAccessibility: 'no-hide-descendants' } as const;

/** While transactions are being selected, the row is the checkbox for the keyboard too. */
const PICTURE = { ...OFFERED_BY_ROW, 'aria-hidden': true, tabIndex: -1 } as const;

/** A wide touch area. */
const FULL_HEIGHT = { alignSelf: 'stretch', justifyContent: 'center' } as const;

/** Of the button that opens the transaction's actions; the one that closes them takes its place. */
export const useCalloutLook = createLook({
  tvq: { Glyph: NavMoreV.Fill, size: 'xSmall' },
  qx: { Glyph: MobileVerticalDots.Fill, size: 'xxSmall' },
} as const);

/** Opens a transaction's actions, or ticks it while transactions are being selected. */
export const TransactionEndContent = ({
  transaction,
  isSelected,
  onPressCallout,
  onPressCheckbox,
  checkboxRef,
}: TransactionEndContentProps) => {
  const { Glyph, size } = useCalloutLook();
  const { more } = useActionLabels();
  const { container: side, touchTarget } = useDesignSystemTheme().elementSize[size];
  const isBlocked = isFixed(transaction);
  if (isSelected !== undefined) {
    return (
      <BoxLight ref={checkboxRef} native={PICTURE} sx={{ ph: 's2' }} styles={FULL_HEIGHT} onPress={onPressCheckbox}>
        <Checkbox size="xSmall" checked={isSelected} status={isBlocked ? 'disabled' : 'default'} tabIndex={-1} onPress={onPressCheckbox} />
      </BoxLight>
    );
  }
  return (
    <View {...OFFERED_BY_ROW}>
      <Box
        hitSlop={touchTarget}
        accessibility={{
          accessibilityRole: 'button',
          accessibilityLabel: `${more}: ${transaction.description}`,
          accessibilityState: { disabled: isBlocked },
        }}
        onPress={onPressCallout}
      >
        <Glyph size={side} fill={isBlocked ? 'color_01.200' : 'color_01.400'} />
      </Box>
    </View>
  );
};
