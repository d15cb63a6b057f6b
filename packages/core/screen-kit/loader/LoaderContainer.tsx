/*
 * Shows a looping animation over the whole screen while the store's loading number is above zero.
 * Each brand supplies its own animation and size to the same core, which mounts the loader only
 * while it is needed.
 */
import { Lottie, type LottieProps, useActionLabels } from '@component-factory/components';
import { Animations as AnimationsTvq } from '@component-factory/theme-aurelle/assets';
import { Animations as AnimationsQx } from '@component-factory/theme-solenne/assets';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import type { CoreRootState } from '#state/CoreRootState.ts';
import { useAnimation } from './useAnimation.ts';

/**
 * The size serves as both width and height.
 */
type LoaderProps = { source: LottieProps['animationData']; size: number };

const FullScreenLoader = ({ source, size }: LoaderProps) => {
  // Starts the animation from an effect that runs once per mount. It therefore belongs in this
  // component, which is mounted anew for each loading, and not in the core, which stays.
  const { animRef } = useAnimation();
  const { loading } = useActionLabels();
  return (
    <View style={styles.container} accessible accessibilityRole="progressbar" accessibilityLabel={loading}>
      <Lottie ref={animRef} animationData={source} loop width={size} height={size} native={{ resizeMode: 'cover' }} />
    </View>
  );
};

const LoaderContainerCore = (props: LoaderProps) => {
  // Selects a boolean and not the number, so a step from 1 to 2 causes no redraw.
  const isLoading = useSelector(({ appState }: CoreRootState) => appState.interface.loading > 0);
  return isLoading ? <FullScreenLoader {...props} /> : null;
};

const LoaderContainerTvq = () => <LoaderContainerCore source={AnimationsTvq.LoaderBrand} size={100} />;
const LoaderContainerQx = () => <LoaderContainerCore source={AnimationsQx.LoadingContent} size={200} />;

/** Covers the screen while anything keeps the global loader up. */
export const LoaderContainer = withMultiApp({ tvq: LoaderContainerTvq, qx: LoaderContainerQx });

/**
 * No background is set, so the screen stays visible behind the animation.
 */
const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center' },
});
