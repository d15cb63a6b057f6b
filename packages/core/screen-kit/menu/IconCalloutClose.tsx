/*
 * Draws a labelled close button whose icon the caller may change in part; one brand fixes the
 * button's size.
 */
import type { ElementSizeKey, IconForm, SxColor } from '@component-factory/base';
import { ComposedElement, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { withMultiApp } from '#screen-kit/brand/index.ts';

export type IconCalloutCloseProps = {
  /**
   * This size is the width and height of the drawing, whereas iconSize is that of the button
   * around it.
   */
  icon?: { source?: IconForm; fill?: SxColor; size?: number };
  iconSize?: ElementSizeKey;
  onClose?: () => void;
};

const IconCalloutCloseCore = ({ icon, iconSize = 'medium', onClose }: IconCalloutCloseProps) => {
  // Each part falls back by itself: given only a fill, the icon keeps its source and its 24.
  const { source = NavClose.Outline, fill = 'color_01.400', size = 24 } = icon ?? {};
  const { close } = useActionLabels();
  return (
    <ComposedElement
      size={iconSize}
      icon={{ source, svgProps: { width: size, height: size } }}
      fill={fill}
      onPress={onClose}
      accessibility={{ accessibilityLabel: close }}
      sx={{ bg: 'color_01.50' }}
    />
  );
};

/**
 * Set after the spread, so a caller's iconSize has no effect here.
 */
const IconCalloutCloseQx = (props: IconCalloutCloseProps) => <IconCalloutCloseCore {...props} iconSize="medium" />;

/** Closes a menu. It stands over what opened it. */
export const IconCalloutClose = withMultiApp({ tvq: IconCalloutCloseCore, qx: IconCalloutCloseQx });
