/*
 * Lays a gradient behind a growing `BaseContainer` for one brand, and uses the plain page
 * container for the other.
 */
import { useSafeAreaInsets } from '@component-factory/base';
import { StyleSheet, View } from 'react-native';
import RNLinearGradient from 'react-native-linear-gradient';
import { useDesignSystemTheme, withMultiApp } from '#screen-kit/brand/index.ts';
import { BaseContainer, type BaseContainerProps } from './BaseContainer.tsx';
import { BaseContainerConstants } from './BaseContainerConstants.ts';
import { ContainerWhiteGrow } from './containers.tsx';

/**
 * First in the gradient's colours, so it starts at the bottom; the brand colour is reached at 0.8
 * of the way up.
 */
const BOTTOM_COLOR = '#A71373';

/**
 * The top inset pads the outer view, so the content moves down while the absolutely placed
 * gradient still reaches the upper edge.
 */
const InterstitialContainerTvq = (props: BaseContainerProps) => {
  const { top } = useSafeAreaInsets();
  const brandColor = useDesignSystemTheme().colorPalette.color_02[100];
  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <RNLinearGradient {...BaseContainerConstants.GRADIENT} colors={[BOTTOM_COLOR, brandColor]} style={styles.background} />
      <BaseContainer grow {...props} />
    </View>
  );
};

/** For a screen between two flows. */
export const InterstitialContainer = withMultiApp({ tvq: InterstitialContainerTvq, qx: ContainerWhiteGrow });

/**
 * At 105% the gradient is taller than its box, 840 in a box of 800, and `overflow: 'hidden'` cuts
 * off the rest.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  background: { position: 'absolute', top: 0, left: 0, width: '100%', height: '105%' },
});
