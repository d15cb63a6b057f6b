import type { IconForm, SxColor } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

interface CompartmentRightIconProps {
  icon?: IconForm;
  text?: string;
  color?: SxColor;
  containerColor?: SxColor;
}

const useLook = createLook({ tvq: { size: 'small', offset: 8 }, qx: { size: 'xSmall', offset: 10 } } as const);

/** An icon or a short text in the picture's corner. */
export const CompartmentRightIcon = ({ icon, text, color, containerColor }: CompartmentRightIconProps) => {
  const { size, offset } = useLook();
  return (
    <ComposedElement
      size={size}
      icon={icon && { source: icon }}
      text={{ content: text, props: { sx: { color } } }}
      fill={color}
      sx={{ position: 'absolute', top: offset, right: offset, bg: containerColor }}
    />
  );
};
