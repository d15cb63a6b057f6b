import { Box, type BoxHandle } from '@component-factory/base';
import { type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { type Ref, useRef } from 'react';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { CreateButton } from './CreateButton.tsx';
import { CreateGoalPlanDrawer } from './CreateGoalPlanDrawer.tsx';
import { type ButtonExpandedHandle, useExpansion } from './useExpansion.ts';
import { useStartGoal } from './useStartGoal.ts';

interface ButtonExpandedProps {
  buttonExpandedRef?: Ref<ButtonExpandedHandle>;
  /** Of the button alone, without the room around it. */
  boxRefContainer?: Ref<BoxHandle>;
  disablePress?: boolean;
}

const events = NestraFirebaseActionEventsCreators.dashboard;

const ButtonExpandedCore = ({
  buttonExpandedRef,
  boxRefContainer,
  disablePress = false,
  onPress,
}: ButtonExpandedProps & { onPress: () => void }) => {
  const isExpanded = useExpansion(buttonExpandedRef);
  return (
    <Box styles={{ position: 'absolute', right: 0, justifyContent: 'flex-end' }} sx={{ bottom: 24, pr: 's7' }}>
      <Box ref={boxRefContainer}>
        <CreateButton isExpanded={isExpanded} onPress={disablePress ? undefined : onPress} />
      </Box>
    </Box>
  );
};

const ButtonExpandedTvq = (props: ButtonExpandedProps) => {
  const startGoal = useStartGoal();
  const press = () => {
    events.createGoal();
    startGoal();
  };
  return <ButtonExpandedCore {...props} onPress={press} />;
};

/** The customer's plan may allow no further goal. */
const ButtonExpandedQx = (props: ButtonExpandedProps) => {
  const startGoal = useStartGoal();
  const drawer = useRef<DrawerHandle>(null);
  const isPlanFull = useSelector(({ appState }: NestraRootState) => appState.nestra.customVaultsPlanInfo?.needToUpdate);
  const press = () => {
    if (!isPlanFull) return startGoal();
    events.drawerPlansQX();
    drawer.current?.show();
  };
  return (
    <>
      <ButtonExpandedCore {...props} onPress={press} />
      <CreateGoalPlanDrawer ref={drawer} />
    </>
  );
};

const ButtonExpandedVariant = withMultiApp({ tvq: ButtonExpandedTvq, qx: ButtonExpandedQx });

/** Begins a new goal. */
export const ButtonExpanded = (props: ButtonExpandedProps) =>
  useNestraNavigation().canOpen(NestraPaths.NESTRA_NEW_GOAL_CATEGORIES) && <ButtonExpandedVariant {...props} />;
