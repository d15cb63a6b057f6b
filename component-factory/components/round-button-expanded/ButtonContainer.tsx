/*
 * Gives the pressable body of an expandable button its colours, measures, direction and place. It
 * takes the theme from context and throws when the button's entry is absent. The caller supplies
 * the status that picks the colours.
 */
import {
  type BoxProps,
  type ElementSizeKey,
  type RoundButtonExpandedAppearance,
  type RoundButtonExpandedStatus,
  type RoundButtonExpandedVariant,
  type StyleRecord,
  Touchable,
  useTheme,
} from '@component-factory/base';
import { nearestSize } from '#look/index.ts';

export type ButtonLook = {
  variant: RoundButtonExpandedVariant;
  appearance: RoundButtonExpandedAppearance;
  size: ElementSizeKey;
};
export type ButtonPlace = {
  /** The side to which the button grows. */
  expandDirection?: 'toLeft' | 'toRight';
  /**
   * Takes the button out of the flow and gives it a shadow, even when `shadow` is false.
   */
  floating?: boolean;
  shadow?: boolean;
  /** Where a floating button stands. */
  positions?: StyleRecord;
};
type ButtonContainerProps = Omit<BoxProps, 'styles'> & ButtonLook & ButtonPlace & { status: RoundButtonExpandedStatus };

/** The pill that is pressed. */
export const ButtonContainer = ({
  variant,
  appearance,
  status,
  size,
  expandDirection,
  floating = false,
  shadow = false,
  positions,
  ...props
}: ButtonContainerProps) => {
  const theme = useTheme();
  const record = theme?.components.roundButtonExpanded;
  if (!record) throw new Error('RoundButtonExpanded theme missing');
  // `own` is what remains of the theme's container styles without the two colours. A raised button
  // gets the shadow token in place of these, not on top of them.
  const { backgroundColor, borderColor, ...own } = record.variants[variant][appearance][status].buttonContainer;
  // The order decides who wins: `positions` may override the measures of the size, but not the
  // colours or `position` after it.
  return (
    <Touchable
      {...props}
      styles={{
        flexDirection: expandDirection === 'toRight' ? 'row-reverse' : 'row',
        ...nearestSize(record.sizes, size)?.buttonContainer,
        ...positions,
        backgroundColor,
        borderColor,
        position: floating ? 'absolute' : 'relative',
        ...(floating || shadow ? theme.shadows.tokens.shadow_01 : own),
      }}
    />
  );
};
