/*
 * Resolves the design system's styles and draws them on a platform view, or on a Pressable when
 * the properties hold a press handler. Both branches get the same attributes: the merged ref, the
 * layout report, the style and the children.
 */
import { type ComponentRef, type ReactNode, type Ref, useCallback } from 'react';
import { type AccessibilityProps, Pressable, type PressableProps, View as PlatformView } from 'react-native';
import { mergeRefs } from '#interaction/merge.ts';
import { pressProps } from '#interaction/pressProps.ts';
import { springAnimated } from '#motion/springAnimated.tsx';
import type { LayoutListener } from '#platform/layout.ts';
import type { StyleRecord } from '#styles/types.ts';
import { isPressable, type PressProps, usePressHandlers } from './pressHandlers.ts';
import { useLayoutReport } from './useLayoutReport.ts';
import { useViewStyle, type ViewStyles } from './viewStyle.ts';

export type ViewElement = ComponentRef<typeof PlatformView>;

export type ViewProps = Omit<ViewStyles, 'native'> &
  PressProps &
  AccessibilityProps & {
    /** Styles over all others, and further properties of the platform's view. */
    native?: { styles?: StyleRecord; attributes?: Omit<PressableProps, 'style' | 'children'> };
    /** For pages alone; a phone's view ignores it. */
    web?: object;
    ref?: Ref<ViewElement>;
    fwdRef?: Ref<ViewElement>;
    /** Told of each layout, and of nothing when the view goes away. */
    onLayout?: LayoutListener;
    testID?: string;
    children?: ReactNode;
  };

type PressViewProps = { press: PressProps & AccessibilityProps; ref?: Ref<ViewElement> } & Omit<PressableProps, 'ref'>;

const PressView = ({ press, ...attributes }: PressViewProps) => {
  // Taken out because they are not the platform's properties; usePressHandlers still gets them
  // through press.
  const { onPressStart: _onPressStart, onPressEnd: _onPressEnd, ...props } = press;
  const handlers = usePressHandlers(press);
  const answers = pressProps(handlers.onPress, attributes.disabled);
  return <Pressable accessibilityRole={press.onPress && 'button'} {...props} {...handlers} {...answers} {...attributes} />;
};

export const ViewRenderFn = ({
  styles,
  sx,
  inlineSx,
  inlineStyles,
  native,
  style,
  ref,
  fwdRef,
  onLayout,
  web: _web,
  children,
  ...props
}: ViewProps) => {
  const ownStyle = useViewStyle({ styles, sx, inlineSx, inlineStyles, native });
  // Kept between renders, because React calls a changed ref callback with null and then with the
  // element again.
  const attach = useCallback((element: ViewElement | null) => mergeRefs([ref, fwdRef])(element), [ref, fwdRef]);
  // The order counts: native attributes can replace the layout report, but not the style or the
  // children. The plain style comes last in its list and so wins over the resolved one.
  const attributes = {
    ref: ref || fwdRef ? attach : undefined,
    onLayout: useLayoutReport(onLayout, [ref, fwdRef]),
    ...native?.attributes,
    style: style ? [ownStyle, style] : ownStyle,
    children,
  };
  // Gaining or losing the last press handler changes the component type, so React mounts the view
  // and its children anew.
  if (isPressable(props)) return <PressView press={props} {...attributes} />;
  const plain: AccessibilityProps = props;
  return <PlatformView {...plain} {...attributes} />;
};

/** The design system's view: a row, and pressable as soon as it has a handler for it. */
export const View = Object.assign(ViewRenderFn, { displayName: 'View', Animated: springAnimated<ViewProps>(ViewRenderFn) });
