/*
 * Frames a number with the theme's styles for a round composed element, in the size that the
 * button's icon would have.
 */
import { Box, type BoxProps, useThemeComponents } from '@component-factory/base';
import { nearestSize } from '#look/index.ts';
import type { ButtonLook } from './ButtonContainer.tsx';

type NumberCircleContainerProps = Omit<BoxProps, 'styles'> & ButtonLook & { iconContrastFill?: boolean };

/** The circle around a number; it widens for several digits. */
export const NumberCircleContainer = ({ variant, appearance, size, iconContrastFill = false, ...props }: NumberCircleContainerProps) => {
  const { roundButtonExpanded, composedElement } = useThemeComponents();
  if (!roundButtonExpanded || !composedElement) throw new Error('RoundButtonExpanded or ComposedElement theme missing');
  // Falls back on `xSmall` when no near size is found or its icon names none.
  const { size: side = 'xSmall' } = nearestSize(roundButtonExpanded.sizes, size)?.icon.composedIcon ?? {};
  // The fixed width is turned into a least width, so a long number can stretch the frame while a
  // short one leaves it as it was.
  const { width: minWidth, ...circle } = composedElement.shape.round.size[side].container.native.styles;
  // The flag has no effect on any appearance but `secondary`.
  const isFilled = appearance === 'secondary' && iconContrastFill;
  return (
    <Box
      {...props}
      styles={{
        ...circle,
        minWidth,
        alignItems: 'center',
        justifyContent: 'center',
        ...(isFilled && { backgroundColor: roundButtonExpanded.iconContrastVariant[variant].backgroundColor }),
      }}
    />
  );
};
