import type { BoxHandle, ColorValue, ElementSizeKey, IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { NavMoreV } from '@component-factory/icons/aurelle';
import { MobileVerticalDots } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import type { Ref } from 'react';
import type { PaymentProps } from './PaymentProps.ts';
import { PaymentRow } from './PaymentRow.tsx';

interface ForecastElementProps extends PaymentProps {
  handlePress: () => void;
  /** The button beside the amount; by default it looks like a menu. */
  contextOps: { label: string; handlePress: () => void; icon?: { source: IconForm; size?: ElementSizeKey } };
  reference?: Ref<BoxHandle>;
}

const useLook = createLook<{ menu: IconForm; fill: ColorValue }>({
  tvq: { menu: NavMoreV.Fill, fill: 'color_01.200' },
  qx: { menu: MobileVerticalDots.Fill, fill: 'color_01.100' },
});

/** A payment that is estimated from what the customer usually pays. */
export const ForecastElement = ({ handlePress, contextOps, reference, ...payment }: ForecastElementProps) => {
  const { menu, fill } = useLook();
  const { source = menu, size = 'small' } = contextOps.icon ?? {};
  return (
    <PaymentRow {...payment} ref={reference} onPress={handlePress}>
      <ComposedElement
        mode="inner"
        size={size}
        icon={{ source }}
        fill={fill}
        accessibility={{ accessibilityLabel: contextOps.label }}
        onPress={contextOps.handlePress}
      />
    </PaymentRow>
  );
};
