import { pxToNumber, useHandler, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { ExpandableDrawerHeader } from './ExpandableDrawerHeader.tsx';
import { OverlayScreen, type OverlayScreenHandle } from './OverlayScreen.tsx';

type Move = (offset: number, onAnimatedEnd?: () => void) => void;

export type ExpandableDrawerHandle = {
  show: () => void;
  /** To the whole screen. */
  expand: () => void;
  close: () => void;
  /** Of what is longer than the screen, to its beginning. */
  scrollToTop: () => void;
  /** So far below the top of the screen. What is to happen at the end doesn't, when another move comes between. */
  scrollTo: Move;
  /** The same on a spring; the drawer is no longer expanded. */
  scrollToWithDamping: Move;
};

export type ExpandableDrawerProps = {
  /** What is seen of it before it is expanded. */
  initialHeight: number;
  headerTitle?: string;
  /** What a screen reader calls it. */
  label?: string;
  onShow?: () => void;
  /** It begins to close. */
  onClose?: () => void;
  onAnimatedCloseEnd?: () => void;
  ref?: Ref<ExpandableDrawerHandle>;
  children?: ReactNode;
};

const TIMING = { duration: 410 };
const SPRING = { damping: 15, stiffness: 100, mass: 1 };
const BORDER_RADIUS = 24;
/** Nearer to the top of the screen the corners straighten. */
const MIN_HEIGHT_BORDER_RADIUS = 45;

/** A drawer that shows its top first, and all of itself when its owner says so. */
export const ExpandableDrawer = ({
  initialHeight,
  headerTitle,
  label,
  onShow,
  onClose,
  onAnimatedCloseEnd,
  ref,
  children,
}: ExpandableDrawerProps) => {
  const overlay = useRef<OverlayScreenHandle>(null);
  useScreenDimensions(); // a phone may be turned
  const { width, height: hidden } = Dimensions.get('screen');
  const { top } = useSafeAreaInsets();
  /** How much of it is in sight. The whole is more than any side of the screen. */
  const rise = useSharedValue(0);
  const [isExpanded, setIsExpanded] = useState(false);
  const isClosing = useRef(false);

  const move = (way: 'timing' | 'spring', offset: number, onEnd?: () => void) => {
    isClosing.current = false;
    overlay.current?.scrollToTop(); // what lies further down would still be seen when the drawer has gone
    const arrive = (finished?: boolean) => {
      'worklet';
      if (finished && onEnd) scheduleOnRN(onEnd);
    };
    const target = offset === 0 ? Math.max(width, hidden) : hidden - offset;
    rise.set(way === 'timing' ? withTiming(target, TIMING, arrive) : withSpring(target, SPRING, arrive));
  };
  const leave = useHandler(() => {
    onAnimatedCloseEnd?.();
    overlay.current?.hide();
  });
  const close = useHandler(() => {
    if (isClosing.current) return;
    setIsExpanded(false);
    move('timing', hidden, leave);
    isClosing.current = true;
    onClose?.();
  });
  useImperativeHandle(ref, () => ({
    show: () => {
      overlay.current?.show();
      move('spring', hidden - initialHeight);
      onShow?.();
    },
    expand: () => {
      setIsExpanded(true);
      move('timing', 0);
    },
    close,
    scrollToTop: () => overlay.current?.scrollToTop(),
    scrollTo: (offset, onAnimatedEnd) => move('timing', offset, onAnimatedEnd),
    scrollToWithDamping: (offset, onAnimatedEnd) => {
      setIsExpanded(false);
      move('spring', offset, onAnimatedEnd);
    },
  }));

  const panel = useAnimatedStyle(() => {
    const offset = Math.max(0, hidden - rise.get());
    const radius = interpolate(offset, [0, MIN_HEIGHT_BORDER_RADIUS], [0, BORDER_RADIUS], Extrapolation.CLAMP);
    return { transform: [{ translateY: offset }], borderTopLeftRadius: radius, borderTopRightRadius: radius };
  });
  const { colorPalette, spacing } = useDesignSystemTheme();
  const look = { backgroundColor: colorPalette.color_01[50], paddingBottom: pxToNumber(spacing.s7) };
  return (
    <OverlayScreen ref={overlay} label={label} onPressClose={close} isFilled={isExpanded}>
      <Animated.View style={[styles.panel, look, { paddingTop: isExpanded ? top : 0 }, panel]}>
        <ExpandableDrawerHeader headerTitle={headerTitle} isDrawerExpanded={isExpanded} onPressClose={close} />
        {children}
      </Animated.View>
    </OverlayScreen>
  );
};

const styles = StyleSheet.create({ panel: { flexGrow: 1, width: '100%', alignItems: 'center', overflow: 'hidden' } });
