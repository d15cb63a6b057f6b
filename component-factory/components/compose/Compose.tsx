import {
  type ColorValue,
  type ElementSizeKey,
  type FontWeightKey,
  type InteractionStatus,
  mergeHandlers,
  type StyleRecord,
  type TypographySizeKey,
  type UIComposer,
  UIComposerContext,
  type UIComposition,
  useDevice,
  useInteractiveViewHandlers,
  useSize,
  useTheme,
  useUIComposer,
  View,
  type ViewElement,
  type ViewProps,
} from '@component-factory/base';
import type { Ref } from 'react';

export type ComposeProps = Omit<ViewProps, 'style' | 'ref' | 'fwdRef'> & {
  /** In another composition "" keeps the outer size. */
  size?: ElementSizeKey | '';
  typographySize?: TypographySizeKey;
  foreground?: ColorValue;
  /** The palette family that a `Background` inside paints with. */
  background?: UIComposition['background'];
  square?: boolean;
  /** As round as the box is high, as the size says, or not at all. */
  radius?: 'full' | 'round' | 'none';
  /** Lets a `Background` inside correct the foreground. */
  autoContrast?: boolean;
  borderWidth?: number;
  /** Follows hover and press, and tells the content. */
  interactive?: boolean;
  initStatus?: InteractionStatus;
  weight?: FontWeightKey | number;
  /** Makes the area that can be pressed as large as a finger needs it. */
  touchTarget?: boolean;
  /** Without effect: the text's size follows from the element's. */
  fontSize?: unknown;
  viewRef?: Ref<ViewElement>;
};

/** What an enclosing composition keeps to itself, whatever the inner one says. */
const kept = ({ status, background, weight }: UIComposer) => ({ status, background, weight });

/** A sized, shaped box for a glyph or a short text, which take their size and colour from it. */
export const Compose = ({
  size: ownSize = 'medium',
  typographySize,
  foreground = 'color_01.400',
  background,
  square = false,
  radius = 'full',
  autoContrast = true,
  borderWidth,
  interactive = false,
  initStatus,
  weight,
  touchTarget = false,
  fontSize: _fontSize,
  styles,
  viewRef,
  children,
  ...props
}: ComposeProps) => {
  const outer = useUIComposer({ consumer: 'Compose' });
  const size = ownSize || outer?.size || 'medium';
  const entry = useSize()(size);
  const sizes = useTheme()?.typography.sizes;
  const isTouched = useDevice().is(['mobile', 'tablet']);
  const { status, handlers } = useInteractiveViewHandlers({ enabled: interactive, initialStatus: initStatus });

  const { container, content } = entry;
  const composition: UIComposition = {
    ...outer,
    status,
    background,
    weight,
    size,
    foreground: foreground || outer?.foreground,
    autoContrast,
    radius: radius === 'none' ? undefined : radius,
    fontSize: (typographySize && sizes && Number.parseFloat(sizes[typographySize])) || entry.fontSize,
    typographySize,
    square,
    borderWidth: outer ? entry.borderWidth : (borderWidth ?? entry.borderWidth),
    ...(outer && { container, content, ...kept(outer) }),
    provider: 'Compose',
  };
  const padding = touchTarget && isTouched ? entry.touchTarget : 0;
  const box: StyleRecord = {
    borderRadius: { full: container, round: entry.borderRadius, none: undefined }[radius],
    alignItems: 'center',
    justifyContent: 'center',
    width: square ? container : undefined,
    minWidth: container,
    height: container,
    ...(padding > 0 && { boxSizing: 'content-box', padding }),
  };
  return (
    <View {...mergeHandlers(handlers, props)} fwdRef={viewRef} styles={{ ...box, ...styles }}>
      <UIComposerContext value={composition}>{children}</UIComposerContext>
    </View>
  );
};
