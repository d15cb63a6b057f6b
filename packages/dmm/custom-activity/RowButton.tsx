import type { BoxHandle, IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import type { ComponentProps, Ref } from 'react';

type ElementProps = ComponentProps<typeof ComposedElement>;

interface RowButtonProps {
  source: IconForm;
  /** What it does, and with what. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  /** In a disc: it adds or removes the row. */
  disc?: 'light' | 'filled';
  ref?: Ref<BoxHandle>;
}

const useLook = createLook<Record<'bare' | 'light' | 'filled', ElementProps>>({
  tvq: {
    bare: { size: 'small', fill: 'color_02.100' },
    light: { size: 'xSmall', fill: 'color_02.100', sx: { bg: 'color_01.80' } },
    filled: { size: 'xSmall', fill: 'color_01.50', sx: { bg: 'color_02.100' } },
  },
  qx: {
    bare: { size: 'small', fill: 'color_01.500' },
    light: { size: 'small', fill: 'color_01.500', sx: { bg: 'color_01.70' } },
    filled: { size: 'small', fill: 'color_01.500' },
  },
});

/** A button at the end of a row. */
export const RowButton = ({ source, label, onPress, disabled = false, disc, ref }: RowButtonProps) => {
  const look = useLook()[disc ?? 'bare'];
  return (
    <ComposedElement
      {...look}
      ref={ref}
      icon={{ source }}
      fill={disabled && !disc ? 'color_01.100' : look.fill}
      disabled={disabled}
      accessibility={{ accessibilityLabel: label, accessibilityState: { disabled } }}
      onPress={onPress}
    />
  );
};
