import type { BoxHandle, ElementSizeKey, IconForm } from '@component-factory/base';
import { Checkbox, useActionLabels } from '@component-factory/components';
import { NavMoreV } from '@component-factory/icons/aurelle';
import { MobileVerticalDots } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { Ref } from 'react';
import { useSelector } from 'react-redux';
import { BoxLight } from '#components/light/BoxLight.tsx';
import { ComposedElementLight } from '#components/light/ComposedElementLight.tsx';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExcludedBySystem } from '../isExcludedBySystem.ts';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';

export interface TransactionEndContentProps {
  transaction: DmmTransaction;
  isSelected: boolean;
  /** Opens the transaction's actions. */
  onPressCallout: () => void;
  onPressCheckbox: () => void;
  checkboxRef?: Ref<BoxHandle>;
}

interface BrandProps {
  iconRightSource: IconForm;
  iconRightSize: ElementSizeKey;
}

/** The row itself offers this to a screen reader; on a page, the keyboard needs it. */
const OFFERED_BY_ROW = { accessibilityElementsHidden: true, importantForAccessibility: 'no-hide-descendants' } as const;

/** While transactions are being selected, the row is the checkbox for the keyboard too. */
const PICTURE = { ...OFFERED_BY_ROW, 'aria-hidden': true, tabIndex: -1 } as const;

/** A wide touch area. */
const FULL_HEIGHT = { alignSelf: 'stretch', justifyContent: 'center' } as const;

const TransactionEndContentCore = (props: TransactionEndContentProps & BrandProps) => {
  const { transaction, isSelected, onPressCallout, onPressCheckbox, iconRightSource, iconRightSize } = props;
  const { more } = useActionLabels();
  const isFixed = isExcludedBySystem(transaction);
  if (useSelector(selectIsSelecting)) {
    return (
      <BoxLight ref={props.checkboxRef} native={PICTURE} sx={{ ph: 's2' }} styles={FULL_HEIGHT} onPress={onPressCheckbox}>
        <Checkbox size="xSmall" checked={isSelected} status={isFixed ? 'disabled' : 'default'} tabIndex={-1} onPress={onPressCheckbox} />
      </BoxLight>
    );
  }
  return (
    <BoxLight native={OFFERED_BY_ROW}>
      <ComposedElementLight
        size={iconRightSize}
        icon={{ source: iconRightSource }}
        fill={isFixed ? 'color_01.200' : 'color_01.400'}
        accessibility={{ accessibilityLabel: `${more}: ${transaction.description}`, accessibilityState: { disabled: isFixed } }}
        onPress={onPressCallout}
      />
    </BoxLight>
  );
};

const TransactionEndContentTvq = (props: TransactionEndContentProps) => (
  <TransactionEndContentCore {...props} iconRightSource={NavMoreV.Fill} iconRightSize="xSmall" />
);
const TransactionEndContentQx = (props: TransactionEndContentProps) => (
  <TransactionEndContentCore {...props} iconRightSource={MobileVerticalDots.Fill} iconRightSize="xxSmall" />
);

/** Opens a transaction's actions, or ticks it while transactions are being selected. */
export const TransactionEndContent = withMultiApp({ tvq: TransactionEndContentTvq, qx: TransactionEndContentQx });
