import type { IconForm, SxColor } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

interface CompartmentRightIconProps {
  /** What it stands for. */
  label?: string;
  icon?: IconForm;
  text?: string;
  color?: SxColor;
  containerColor?: SxColor;
}

const useLook = createLook({ tvq: { size: 'small', offset: 8 }, qx: { size: 'xSmall', offset: 10 } } as const);

/** An icon or a short text in the picture's corner. */
export const CompartmentRightIcon = ({ label, icon, text, color, containerColor }: CompartmentRightIconProps) => {
  const { size, offset } = useLook();
  return (
    <ComposedElement
      size={size}
      icon={icon && { source: icon }}
      text={{ content: text, props: { sx: { color } } }}
      fill={color}
      accessibility={label ? { accessibilityRole: 'image', accessibilityLabel: label } : undefined}
      sx={{ position: 'absolute', top: offset, right: offset, bg: containerColor }}
    />
  );
};
