import type { ElementSizeKey, IconForm, PlainColor } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps, useActionLabels } from '@component-factory/components';
import { TooltipIcon } from '@component-factory/icons/aurelle';
import { TooltipIcon as TooltipIconQx } from '@component-factory/icons/solenne';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';

export type InfoIconTooltipProps = Omit<ComposedElementProps, 'onPress'> & { onInfoIconPress?: () => void };

type CoreProps = InfoIconTooltipProps & { source: IconForm; color: PlainColor; size: ElementSizeKey };

const InfoIconTooltipCore = ({ source, color, onInfoIconPress, ...props }: CoreProps) => {
  const { borderRadius } = useDesignSystemTheme();
  const { info } = useActionLabels();
  return (
    <ComposedElement
      icon={{ source, svgProps: { fill: color } }}
      container={{ styles: { borderWidth: borderRadius.pico, borderColor: color } }}
      accessibility={onInfoIconPress && { accessibilityLabel: info }}
      onPress={onInfoIconPress}
      {...props}
    />
  );
};

const InfoIconTooltipTvq = (props: InfoIconTooltipProps) => {
  const { color_01 } = useDesignSystemTheme().colorPalette;
  return <InfoIconTooltipCore size="xSmall" {...props} source={TooltipIcon.Fill} color={color_01[200]} />;
};
const InfoIconTooltipQx = (props: InfoIconTooltipProps) => {
  const { color_01 } = useDesignSystemTheme().colorPalette;
  return <InfoIconTooltipCore size="xxSmall" {...props} source={TooltipIconQx.Fill} color={color_01[100]} />;
};

/** Opens an explanation. */
export const InfoIconTooltip = withMultiApp({ tvq: InfoIconTooltipTvq, qx: InfoIconTooltipQx });
