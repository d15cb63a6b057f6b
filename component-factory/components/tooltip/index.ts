export { Tooltip, type TooltipProps } from './Tooltip.tsx';
export { useTooltipContext } from './TooltipContext.ts';
