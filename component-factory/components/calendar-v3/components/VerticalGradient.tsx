import { LinearGradient } from '#linear-gradient/index.ts';
import { useCalendarTheme } from './useCalendarTheme.ts';

/** Lets a scrolling list fade out at one of its edges. */
export const VerticalGradient = ({ placement }: { placement: 'top' | 'bottom' }) => {
  const { angle, defaultStyles, ...edges } = useCalendarTheme().weekDaysLabels.gradient;
  const { colors, style } = edges[placement];
  return <LinearGradient angle={angle} colors={colors} style={{ ...defaultStyles, ...style }} pointerEvents="none" />;
};
