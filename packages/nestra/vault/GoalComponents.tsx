import { withMultiApp } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { CongratulationsOverlay } from './CongratulationsOverlay.tsx';
import { EventSectionList } from './events/EventSectionList.tsx';
import { HeaderManageGoal } from './header/HeaderManageGoal.tsx';
import { TopContent } from './header/TopContent.tsx';
import { isToCelebrate } from './isToCelebrate.ts';

interface GoalComponentsProps {
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
}

const GoalComponentsCore = ({ translateY }: GoalComponentsProps) => (
  <View style={{ flex: 1 }}>
    {/* Read before the list that it lies over. */}
    <View style={styles.above}>
      <HeaderManageGoal />
      <TopContent translateY={translateY} />
    </View>
    <EventSectionList translateY={translateY} />
  </View>
);

const GoalComponentsQx = (props: GoalComponentsProps) => {
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const vault = useSelector(selectSelectedVault);
  const isReached = isToCelebrate(vault);
  const [{ wasReached, visible }, setShown] = useState({ wasReached: isReached, visible: isReached });
  // A vault that is read again without it doesn't end the celebration.
  if (isReached !== wasReached) setShown({ wasReached: isReached, visible: visible || isReached });
  const finish = () => {
    setShown({ wasReached, visible: false });
    if (vault) dispatch(NestraActions.noteCelebrationSeen({ accountId, vaultId: vault.id }));
  };
  return (
    <>
      <GoalComponentsCore {...props} />
      {visible && <CongratulationsOverlay handleAnimationFinish={finish} />}
    </>
  );
};

/** The vault's history, below what stays at the top. */
export const GoalComponents = withMultiApp({ tvq: GoalComponentsCore, qx: GoalComponentsQx });

const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' } });
