import { Box, useScreenDimensions } from '@component-factory/base';
import { Tooltip } from '@component-factory/components';

export type HelpTooltipProps = { title: string; description: string };

/** Opens under the pointer. */
export const HelpTooltip = ({ title, description }: HelpTooltipProps) => {
  const { width } = useScreenDimensions();
  return (
    <Tooltip
      triggerMode="hover"
      containerSize={{ width: Math.min(340, 0.7 * width) }}
      content={
        <Tooltip.Container>
          <Tooltip.Title>{title}</Tooltip.Title>
          <Tooltip.Description>{description}</Tooltip.Description>
        </Tooltip.Container>
      }
    >
      <Box sx={{ ml: 'micro' }}>
        <Tooltip.Trigger />
      </Box>
    </Tooltip>
  );
};
