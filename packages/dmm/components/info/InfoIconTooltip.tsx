import { ComposedElement, type ComposedElementProps, useActionLabels } from '@component-factory/components';
import { TooltipIcon } from '@component-factory/icons/aurelle';
import { TooltipIcon as TooltipIconQx } from '@component-factory/icons/solenne';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';

export type InfoIconTooltipProps = Omit<ComposedElementProps, 'onPress'> & { onInfoIconPress?: () => void };

const useLook = createLook({
  tvq: { source: TooltipIcon.Fill, shade: 200, size: 'xSmall' },
  qx: { source: TooltipIconQx.Fill, shade: 100, size: 'xxSmall' },
} as const);

/** Opens an explanation. */
export const InfoIconTooltip = ({ onInfoIconPress, ...props }: InfoIconTooltipProps) => {
  const { source, shade, size } = useLook();
  const { borderRadius, colorPalette } = useDesignSystemTheme();
  const { info } = useActionLabels();
  const color = colorPalette.color_01[shade];
  return (
    <ComposedElement
      size={size}
      icon={{ source, svgProps: { fill: color } }}
      container={{ styles: { borderWidth: borderRadius.pico, borderColor: color } }}
      accessibility={onInfoIconPress && { accessibilityLabel: info }}
      onPress={onInfoIconPress}
      {...props}
    />
  );
};
