import {
  Box,
  number,
  useDebouncedCallback,
  useDevice,
  useScreenDimensions,
  useSpringValue,
  useSwipe,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { clamp, noop } from 'es-toolkit';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type DrawerContextValue, useDrawerContext } from './DrawerContext.ts';

export type DrawerContentProps = DrawerContextValue & {
  /** Scrolls what the drawer can't show at once. */
  scroll?: boolean;
  children?: ReactNode;
};

const SCROLL_CONTENT_HEIGHT_SPRING_DELAY = 300;
const SCROLL_CONTENT_HEIGHT_SPRING_CONFIG = { tension: 260, friction: 32, clamp: true };
/** Milliseconds without scrolling after which the content counts as at rest. */
const SCROLL_REST = 1000;

/** Room that is lost goes when the drawer has moved; room that is won is there at once. */
const useMaxHeight = (room: number) => {
  const maxHeight = useSpringValue(room, { config: SCROLL_CONTENT_HEIGHT_SPRING_CONFIG });
  const last = useRef(room);
  useLayoutEffect(() => {
    const grows = room > last.current;
    last.current = room;
    void maxHeight.start({ to: room, delay: grows ? 0 : SCROLL_CONTENT_HEIGHT_SPRING_DELAY });
  }, [maxHeight, room]);
  return maxHeight;
};

const Content = ({ theme: { drawer }, scroll = false, children, ...own }: DrawerContentProps & { theme: WithTheme<'drawer'> }) => {
  const { defaults } = drawer;
  const { deviceFamily } = useDevice();
  const { height } = useScreenDimensions();
  const context = useDrawerContext(own);
  const { baseline = 0, size, safeArea = 0, handle = 'none', position = 'bottom', onSwipe, threshold = defaults.threshold } = context;
  const { spacing = defaults.spacing[deviceFamily], appearance = defaults.appearance } = context;
  const { padding, paddingTop } = drawer.spacings[spacing];

  const available = height - safeArea;
  const most = clamp(baseline + (size || available), 0, available);
  const handleHeight = handle === 'none' || position !== 'bottom' ? 0 : defaults.handleHeight;
  const bottomRoom = position === 'bottom' ? number(defaults.spacings.paddingBottom) : 0;
  // As much room as the handle takes stays free below, too: a phone may draw its buttons there.
  const maxHeight = useMaxHeight(most - baseline - 2 * handleHeight - bottomRoom - number(paddingTop));

  const isAtTop = useRef(true);
  const scrolled = useDebouncedCallback(({ y }: { y: number }) => {
    isAtTop.current = y === 0;
  }, SCROLL_REST);
  const swipe = useSwipe('y', ({ direction }) => isAtTop.current && onSwipe?.(direction), { threshold });
  const gestures = onSwipe && swipe();

  const sx = { bg: drawer.appearances[appearance]?.backgroundColor ?? defaults.backgroundColor };
  const padded = { paddingLeft: number(padding), paddingRight: number(padding) };
  if (!scroll)
    return (
      <Box sx={sx} styles={padded} {...gestures}>
        {children}
      </Box>
    );
  return (
    <Box.Animated sx={sx} styles={{ width: '100%', overflow: 'hidden' }} style={{ maxHeight }}>
      <Box
        styles={{ width: '100%' }}
        scroll={{
          onScroll: onSwipe ? scrolled : noop,
          native: { bounce: false, scrollEventThrottle: 10, keyboardShouldPersistTaps: 'handled' },
        }}
        {...gestures}
      >
        <Box styles={padded}>{children}</Box>
      </Box>
    </Box.Animated>
  );
};

/** The padded area that holds what a drawer is about. */
export const DrawerContent = Object.assign(withTheme('drawer')(Content), { displayName: 'DrawerContent' });
