/*
 * Draws a pressable icon with an optional halo behind it and a count on top. The responsive look
 * is laid over the properties first; then the touch state and the selected property become one
 * status, which picks the colours of the icon, its container and the halo. The halo's own state
 * only moves forward, from unseen to appearing, so once drawn it stays mounted and can fade out as
 * well as in.
 */
import { Box, type IconButtonStatus, type InteractionStatus, mergeFn, withTheme, type WithTheme } from '@component-factory/base';
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { ComposedElement } from '#composed-element/index.ts';
import { useControlStatus } from '#control-status/index.ts';
import { Badge } from './Badge.tsx';
import { Halo } from './Halo.tsx';
import type { IconButtonProps } from './types.ts';
import { useResponsiveIconButtonSx } from './useResponsiveIconButtonSx.ts';

type Touch = [event: GestureResponderEvent];

/**
 * The default applies only when selected is undefined. With an explicit false a pressed button
 * falls through to "default", as "pressed" is neither hover nor focus.
 */
const statusOf = (touched: InteractionStatus, selected = touched === 'pressed'): IconButtonStatus => {
  // Selection is tested first, so a selected button keeps its look while it is hovered or focused.
  if (selected) return 'selected';
  return touched === 'hover' || touched === 'focused' ? 'hover' : 'default';
};

const ThemedIconButton = ({ theme, sx, ...given }: IconButtonProps & { theme: WithTheme<'iconButton'> }) => {
  // The defaults are applied after the merge, so they fill only what neither the responsive styles
  // nor the properties give.
  const {
    iconSource,
    appearance = 'primary-100',
    size = 'small',
    variant = 'light',
    styles,
    ...props
  } = useResponsiveIconButtonSx(sx, given);
  const { iconButton, core } = theme;
  const look = iconButton.appearance;
  // The container's side serves as the button's width and height and as the halo's diameter; the
  // touch target goes to hitSlop apart from it.
  const { container: side, touchTarget } = core.elementSize[size];

  const { status: touched, handlers } = useControlStatus();
  const status = statusOf(touched, props.selected);
  const isActive = status !== 'default';
  // Most buttons are never touched: the halo is drawn from the first touch on.
  const [halo, setHalo] = useState(isActive ? 'there' : 'unseen');
  // Setting state while drawing makes React draw again at once, before the children, so the halo
  // mounts with its fade-in. The test for "unseen" ends this after one round. A button that is
  // active at its first draw starts as "there" and gets its halo without a fade.
  if (isActive && halo === 'unseen') setHalo('appearing');

  // The merged touch handlers must come after the spread, or the bare ones would replace them and
  // the caller's would not run. While the button is inactive the halo keeps the "selected" colour,
  // so it still has one as it fades out.
  return (
    <Box
      {...handlers}
      ref={props.ref}
      testID={props.testID}
      hitSlop={touchTarget}
      accessibility={{ accessibilityRole: 'button', ...props.accessibility }}
      onPress={props.onPress}
      onTouchStart={mergeFn<Touch>(handlers.onTouchStart, props.onTouchStart)}
      onTouchEnd={mergeFn<Touch>(handlers.onTouchEnd, props.onTouchEnd)}
      styles={{ position: 'relative', zIndex: 0, width: side, height: side, overflow: 'visible', ...styles }}
    >
      {halo !== 'unseen' && (
        <Halo
          isShown={isActive}
          appears={halo === 'appearing'}
          side={side}
          scale={iconButton.sizes[size as 'small']?.scale ?? 1}
          color={look.outerContainerProps[variant][isActive ? status : 'selected'][appearance].backgroundColor}
          duration={iconButton.opacityAnimation}
        />
      )}
      <ComposedElement
        size={size}
        mode={props.mode ?? look.iconMode[appearance]}
        container={{ styles: { ...look.innerContainerProps[status][appearance], zIndex: 0 } }}
        icon={{ source: iconSource, svgProps: look.iconProps[variant][status][appearance] }}
      />
      {Boolean(props.notifications?.quantity) && (
        <Badge theme={iconButton.badge} quantity={props.notifications?.quantity ?? 0} size={size} />
      )}
    </Box>
  );
};

/** A glyph that can be pressed. */
export const IconButton = withTheme('iconButton')(ThemedIconButton);
