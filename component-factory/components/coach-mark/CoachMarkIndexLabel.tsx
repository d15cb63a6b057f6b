import { type CoachMarkVariant, Text, withTheme, type WithTheme } from '@component-factory/base';

type CoachMarkIndexLabelProps = { label?: string; placement: 'header' | 'footer'; variant: CoachMarkVariant };

/** The step of a tour, where the brand shows it. */
export const CoachMarkIndexLabel = withTheme('coachMark')(({
  theme: { coachMark },
  label,
  placement,
  variant,
}: CoachMarkIndexLabelProps & { theme: WithTheme<'coachMark'> }) => {
  const { placement: shownIn, ...look } = coachMark.size.indexLabel;
  if (!label || placement !== shownIn) return null;
  return (
    <Text {...look} {...coachMark.variant[variant].idxLabel}>
      {label}
    </Text>
  );
});
