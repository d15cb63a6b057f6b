import { Image } from '@component-factory/base';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { useImageVault } from '#images/useImageVault.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { useMeasures } from '#vault/measures.ts';
import type { Celebration } from '#vault/useCelebration.ts';
import { BalanceVaultTopContent } from './BalanceVaultTopContent.tsx';
import { SplashAnimation } from './SplashAnimation.tsx';
import { useCollapse } from './useCollapse.ts';
import { VaultInformation } from './VaultInformation.tsx';

const SHADE = ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.5)'];

interface TopContentProps {
  /** How far the list below is scrolled. */
  translateY: SharedValue<number>;
  celebration: Celebration;
}

/** The vault's picture with its goal and its balance. It collapses as far as the list scrolls, which it lies over. */
export const TopContent = ({ translateY, celebration }: TopContentProps) => {
  const isFocused = useIsFocused();
  const vault = useSelector(selectSelectedVault);
  const { image } = useImageVault(vault?.image);
  const { minHeaderHeight, statusBarAndHeaderHeight } = useMeasures();
  /** Of the goal, as it is first drawn. */
  const [headerHeight, setHeaderHeight] = useState(0);
  const { maxY, containerStyle, pictureStyle } = useCollapse(translateY, headerHeight);
  return (
    <>
      <Animated.View style={[styles.container, containerStyle]}>
        <Animated.View aria-hidden style={[styles.picture, { height: minHeaderHeight }, pictureStyle]}>
          <Image source={image} resizeMode="cover" />
          <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <View style={{ height: statusBarAndHeaderHeight }} />
        {vault && <VaultInformation vault={vault} onLayoutChanged={({ height }) => setHeaderHeight((first) => first || height)} />}
        {celebration.isOn && isFocused && <SplashAnimation handleFinishAnimation={celebration.end} />}
      </Animated.View>
      {vault && <BalanceVaultTopContent vault={vault} translateY={translateY} maxY={maxY} showAnimation={celebration.isOn} />}
    </>
  );
};

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0, width: '100%', justifyContent: 'space-between', pointerEvents: 'none' },
  picture: { position: 'absolute', width: '100%' },
});
