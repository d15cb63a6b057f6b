/*
 * Draws the design system's expandable button under a theme of its own: the current theme with the
 * entry for this button replaced. The theme reaches the button through context, so whatever is
 * drawn inside it sees the replaced entry too.
 */
import { ThemeContext } from '@component-factory/base';
import { RoundButtonExpanded, type RoundButtonExpandedProps } from '@component-factory/components';
import { useMemo } from 'react';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { useRoundButtonExpandedTheme } from './useRoundButtonExpandedTheme.ts';

export type CoreRoundButtonExpandedProps = RoundButtonExpandedProps & {
  /** How long the label takes to come out, in milliseconds. */
  animationTime?: number;
};

/** The design system's button in the screens' own look. */
export const CoreRoundButtonExpanded = ({
  mode = 'collapsed',
  expandDirection = 'toRight',
  animationTime,
  positions,
  ...props
}: CoreRoundButtonExpandedProps) => {
  const theme = useDesignSystemTheme();
  const look = useRoundButtonExpandedTheme();
  const dressed = useMemo(() => {
    // An `animationTime` of 0 counts as none here and takes the duration of the look.
    const animation = { ...look.animation, duration: animationTime || look.animation.duration };
    return { ...theme, components: { ...theme.components, roundButtonExpanded: { ...look, animation } } };
  }, [theme, look, animationTime]);
  // `positions` has an effect just for a floating button; another stays in the flow of its screen.
  return (
    <ThemeContext value={dressed}>
      <RoundButtonExpanded {...props} mode={mode} expandDirection={expandDirection} positions={props.floating ? positions : undefined} />
    </ThemeContext>
  );
};
