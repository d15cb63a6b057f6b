import { withMultiApp } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { CongratulationsOverlay } from './CongratulationsOverlay.tsx';
import { VaultEvents } from './events/VaultEvents.tsx';
import { HeaderManageGoal } from './header/HeaderManageGoal.tsx';
import { TopContent } from './header/TopContent.tsx';
import { isToCelebrate } from './isToCelebrate.ts';

interface GoalComponentsProps {
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
}

const GoalComponentsCore = ({ translateY }: GoalComponentsProps) => (
  <View style={{ flex: 1 }}>
    <VaultEvents translateY={translateY} />
    <TopContent translateY={translateY} />
    <HeaderManageGoal />
  </View>
);

const GoalComponentsQx = (props: GoalComponentsProps) => {
  const isReached = useSelector((state: NestraRootState) => isToCelebrate(selectSelectedVault(state)));
  const [{ wasReached, visible }, setShown] = useState({ wasReached: isReached, visible: isReached });
  // A vault that is read again without it doesn't end the celebration.
  if (isReached !== wasReached) setShown({ wasReached: isReached, visible: visible || isReached });
  return (
    <>
      <GoalComponentsCore {...props} />
      {visible && <CongratulationsOverlay handleAnimationFinish={() => setShown({ wasReached, visible: false })} />}
    </>
  );
};

/** The vault's history, below what stays at the top. */
export const GoalComponents = withMultiApp({ tvq: GoalComponentsCore, qx: GoalComponentsQx });
