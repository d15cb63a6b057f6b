import {
  absoluteFillStyle,
  BlurView,
  type ColorValue,
  type OverlayRecord,
  type OverlayVariant,
  type SxSize,
  useSxStyles,
  useThemeSelector,
  View,
  type ViewProps,
} from '@component-factory/base';
import { SILENT } from './silent.ts';
import { usePressAfterOpening } from './usePressAfterOpening.ts';

export type OverlayProps = Omit<ViewProps, 'sx'> & {
  variant?: OverlayVariant;
  visible?: boolean;
  /** Blurs also where the variant doesn't. */
  blur?: boolean;
  blurAmount?: SxSize;
  backgroundColor?: ColorValue;
  opacity?: number;
  zIndex?: number;
};

const USUAL_BLUR = 4;

/** The looks of the overlay by variant. */
export const useOverlayTheme = (): OverlayRecord | undefined => useThemeSelector(({ overlay }) => overlay, { componentName: 'Overlay' });

/** Covers the screen behind something that lies in front of it. */
export const Overlay = ({
  variant = 'modal',
  visible = true,
  blur = false,
  blurAmount,
  backgroundColor,
  opacity,
  zIndex,
  inlineStyles,
  styles,
  onPress,
  ...props
}: OverlayProps) => {
  const press = usePressAfterOpening(visible, onPress);
  const look = useOverlayTheme()?.[variant];
  const { width: amount } = useSxStyles({ width: blurAmount || look?.blurAmount });
  if (!visible || !look) return null;

  const layer: ViewProps = {
    ...SILENT,
    ...props,
    onPress: press,
    sx: { bg: backgroundColor || look.bg },
    styles: { ...absoluteFillStyle, ...styles },
    inlineStyles: { zIndex: zIndex ?? look.zIndex, opacity, ...inlineStyles },
  };
  const strength = typeof amount === 'number' ? amount : 0;
  if (!blur && strength <= 0) return <View {...layer} />;
  return <BlurView {...layer} amount={strength || USUAL_BLUR} type={look.blurViewType} />;
};
