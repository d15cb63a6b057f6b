import type { ReactNode, Ref } from 'react';
import type { AccessibilityProps, GestureResponderEvent, ScrollViewProps, ViewProps } from 'react-native';
import type { Link } from '#interaction/useLinkProps.ts';
import type { StyleFragment } from '#styles/css.ts';
import type { StyleRecord, Sx } from '#styles/types.ts';
import type { BoxHandle } from './BoxHandle.ts';

type Offset = { x: number; y: number };

export type BoxScroll = {
  direction?: 'vertical' | 'horizontal';
  onScroll?: (offset: Offset) => void;
  showScrollBar?: boolean;
  native?: {
    /** The style of the scrolled content. */
    containerProps?: StyleRecord;
    bounce?: boolean;
    onScrollEndDrag?: (offset: Offset) => void;
    onMomentumScrollEnd?: (offset: Offset) => void;
  } & Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'snapToOffsets' | 'decelerationRate' | 'scrollEventThrottle'>;
};

export type BoxAccessibility = Pick<
  AccessibilityProps,
  'accessibilityState' | 'accessibilityHint' | 'accessibilityLabel' | 'accessibilityRole'
> & {
  native?: Pick<
    ViewProps,
    'accessibilityValue' | 'accessible' | 'importantForAccessibility' | 'accessibilityActions' | 'onAccessibilityAction' | 'tabIndex'
  >;
};

export type BoxPress = {
  onPress?: () => void;
  onLongPress?: () => void;
  /** Milliseconds until a press counts as a long one. */
  delayLongPress?: number;
  onTouchStart?: (event: GestureResponderEvent) => void;
  onTouchEnd?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  link?: Link;
};

/** What is measured or moves belongs in `style`; `styles` and `sx` are kept by their contents. */
export type BoxProps = Omit<ViewProps, keyof BoxPress | keyof AccessibilityProps | 'ref'> &
  BoxPress & {
    /** Styles as a style sheet spells them. */
    styles?: StyleRecord;
    /** Styles with the theme's tokens; they win over `styles`. */
    sx?: Sx;
    /** Styles that win over all others, and properties for the native view. */
    native?: {
      styles?: StyleRecord;
      /** The border lies outside the box's width and height. */
      outerBorder?: boolean;
    } & Omit<ViewProps, 'style' | 'ref'>;
    /** For web pages only. */
    web?: object;
    styleInterpolation?: StyleFragment<BoxProps>;
    scroll?: BoxScroll;
    accessibility?: BoxAccessibility;
    onLayoutChanged?: (layout: { x: number; y: number; width: number; height: number }) => void;
    ref?: Ref<BoxHandle>;
    children?: ReactNode;
  };
