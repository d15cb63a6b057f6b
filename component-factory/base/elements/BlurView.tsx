/*
 * Stacks a platform blur, a half-transparent tint and the children in one clear view. The look is
 * resolved once, and its parts are shared out among the layers.
 */
import { BlurView as PlatformBlurView, type BlurViewProps as PlatformBlurViewProps } from '@sbaiahmed1/react-native-blur';
import { pickBy } from 'es-toolkit';
import { absoluteFillStyle } from '#platform/layout.ts';
import { Platform } from '#platform/Platform.ts';
import { View, type ViewProps } from './View.tsx';
import { useViewStyle } from './viewStyle.ts';

export type BlurViewProps = Omit<ViewProps, 'style'> & {
  amount?: number;
  type?: PlatformBlurViewProps['blurType'];
};

/**
 * Laid over the view's own background, which would otherwise show at full strength under the tint.
 */
const CLEAR = { backgroundColor: 'transparent' };

/** Blurs what lies behind it and tints it with its background colour. */
export const BlurView = ({ amount = 10, type, children, ...props }: BlurViewProps) => {
  const { backgroundColor, ...look } = useViewStyle(props);
  // Both layers need the corner radii, or they would stick out of a rounded view.
  const layer = { ...absoluteFillStyle, ...pickBy(look, (_, name) => name.endsWith('Radius')) };
  // The default of 10 becomes 8 on Android and 12 elsewhere.
  const strength = Math.round(amount * (Platform.is('android') ? 0.8 : 1.2));
  return (
    <View {...props} style={CLEAR}>
      <PlatformBlurView blurType={type ?? 'dark'} blurAmount={strength} style={layer} />
      <View style={{ ...layer, backgroundColor, opacity: type === 'dark' ? 0.8 : 0.9 }} />
      {children}
    </View>
  );
};
