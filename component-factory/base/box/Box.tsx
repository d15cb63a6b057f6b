import { use, useCallback, useMemo } from 'react';
import { type AccessibilityProps, type LayoutChangeEvent, View } from 'react-native';
import { springAnimated } from '#motion/springAnimated.tsx';
import { fragmentStyle } from '#styles/css.ts';
import { partsOf } from '#styles/responsive.ts';
import type { StyleRecord, Sx, SxRecord } from '#styles/types.ts';
import { ScreenClassContext, ThemeContext } from '#theme/access/contexts.ts';
import { missingProvider } from '#theme/access/missingProvider.ts';
import { createBoxController, type NativeBox } from './BoxHandle.ts';
import { type BoxKind, type BoxRecords, boxStyle } from './boxStyle.ts';
import { PressBox } from './PressBox.tsx';
import { ScrollBox } from './ScrollBox.tsx';
import type { BoxAccessibility, BoxProps, BoxScroll } from './types.ts';

/** Only a responsive record depends on the screen. */
const useRecords = (styles?: StyleRecord, native?: StyleRecord, sx?: Sx): BoxRecords =>
  sx?.type === 'responsive' ? [styles, native, ...partsOf<SxRecord>(sx, use(ScreenClassContext))] : [styles, native, sx];

const kindOf = (scroll?: BoxScroll, hasOuterBorder = false): BoxKind => {
  const kind = scroll ? (`${scroll.direction ?? 'vertical'} scroll` as const) : 'box';
  return hasOuterBorder ? `${kind} with an outer border` : kind;
};

const toAccessibilityProps = ({ native, accessibilityState, ...texts }: BoxAccessibility = {}, disabled?: boolean): AccessibilityProps => ({
  ...texts,
  ...native,
  // Android takes a box with a state for something of its own, and reads what is in it twice.
  ...((disabled !== undefined || accessibilityState) && { accessibilityState: { disabled, ...accessibilityState } }),
  ...(native?.accessible === false && { importantForAccessibility: 'no' }),
});

const toViewProps = ({ styles: _styles, outerBorder: _outerBorder, ...props }: NonNullable<BoxProps['native']>) => props;

/** The design system's layout element: a row that takes tokens, can be pressed, can scroll and can be measured. */
export const BoxBase = ({
  styles,
  sx,
  native,
  web: _web,
  styleInterpolation,
  style,
  scroll,
  accessibility,
  ref,
  onLayoutChanged,
  onPress,
  onLongPress,
  delayLongPress,
  onTouchStart,
  onTouchEnd,
  disabled,
  link,
  ...props
}: BoxProps) => {
  const theme = use(ThemeContext);
  if (!theme) throw missingProvider();

  const isObserved = ref !== undefined || onLayoutChanged !== undefined || scroll !== undefined;
  const controller = useMemo(() => (isObserved ? createBoxController() : undefined), [isObserved]);
  const attach = useCallback((view: NativeBox | null) => controller?.attach(view, ref), [controller, ref]);

  const look = boxStyle(theme, kindOf(scroll, native?.outerBorder), useRecords(styles, native?.styles, sx));
  const isPressable = Boolean(onPress || onLongPress || onTouchStart || onTouchEnd || link);
  const isStyledOnce = !style && !styleInterpolation && look.opacity === undefined;
  // Most boxes: a view without more properties costs less, and a phone may draw it as a part of its parent.
  const isPlain = isStyledOnce && !controller && !isPressable && !native && !accessibility && disabled === undefined;
  if (isPlain) return <View {...props} style={look} />;

  const reportLayout = (event: LayoutChangeEvent) => {
    props.onLayout?.(event);
    const { x, y, width, height } = event.nativeEvent.layout;
    onLayoutChanged?.({ x, y, width, height });
    controller?.reportLayout(event);
  };
  const viewProps = {
    ref: controller && attach,
    style: [look, styleInterpolation && fragmentStyle(styleInterpolation, { ...props, theme }), style],
    needsOffscreenAlphaCompositing: true,
    ...toAccessibilityProps(accessibility, disabled),
    ...props,
    ...(controller && { onLayout: reportLayout }),
    ...(native && toViewProps(native)),
  };
  const trackOffset = ref === undefined ? undefined : controller?.reportScroll;
  if (scroll) return <ScrollBox {...viewProps} scroll={scroll} onPress={onPress} trackOffset={trackOffset} />;
  if (!isPressable) return <View {...viewProps} />;
  const press = { onPress, onLongPress, delayLongPress, onTouchStart, onTouchEnd, disabled, link };
  return <PressBox {...viewProps} {...press} />;
};

export const Box = Object.assign(BoxBase, { Animated: springAnimated(BoxBase) });
