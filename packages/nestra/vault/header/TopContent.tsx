import { Image } from '@component-factory/base';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import LinearGradient from 'react-native-linear-gradient';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { useImageVault } from '#images/useImageVault.ts';
import type { Vault } from '#records/types.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { isToCelebrate } from '#vault/isToCelebrate.ts';
import { useMeasures } from '#vault/measures.ts';
import { BalanceVaultTopContent } from './BalanceVaultTopContent.tsx';
import { SplashAnimation } from './SplashAnimation.tsx';
import { useCollapse } from './useCollapse.ts';
import { VaultInformation } from './VaultInformation.tsx';

const SHADE = ['rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.5)'];

interface TopContentProps {
  /** How far the list below is scrolled. */
  translateY: SharedValue<number>;
}

/** The vault's picture with its goal and its balance. It collapses as far as the list scrolls, which it lies over. */
export const TopContent = ({ translateY }: TopContentProps) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const accountId = useSelectedAccountId();
  const vault = useSelector(selectSelectedVault);
  const { image } = useImageVault(vault?.image);
  const { minHeaderHeight, statusBarAndHeaderHeight } = useMeasures();
  /** Of the goal, as it is first drawn. */
  const [headerHeight, setHeaderHeight] = useState(0);
  const { maxY, containerStyle, pictureStyle } = useCollapse(translateY, headerHeight);
  const showAnimation = isToCelebrate(vault);
  const finishCelebration = ({ id: vaultId }: Vault) => dispatch(NestraActions.noteCelebrationSeen({ accountId, vaultId }));
  return (
    <>
      <Animated.View style={[styles.container, containerStyle]}>
        <Animated.View aria-hidden style={[styles.picture, { height: minHeaderHeight }, pictureStyle]}>
          <Image source={image} resizeMode="cover" />
          <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <View style={{ height: statusBarAndHeaderHeight }} />
        {vault && <VaultInformation vault={vault} onLayoutChanged={({ height }) => setHeaderHeight((first) => first || height)} />}
        {vault && showAnimation && isFocused && <SplashAnimation handleFinishAnimation={() => finishCelebration(vault)} />}
      </Animated.View>
      {vault && <BalanceVaultTopContent vault={vault} translateY={translateY} maxY={maxY} showAnimation={showAnimation} />}
    </>
  );
};

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0, width: '100%', justifyContent: 'space-between', pointerEvents: 'none' },
  picture: { position: 'absolute', width: '100%' },
});
