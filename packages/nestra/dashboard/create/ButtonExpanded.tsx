import { Box, type BoxHandle, type ElementSizeKey, type IconForm } from '@component-factory/base';
import { Plus } from '@component-factory/icons/aurelle';
import { PlusLight } from '@component-factory/icons/solenne';
import { type DrawerHandle, withMultiApp } from '@vantor/core/screen-kit';
import { DebounceRoundButtonExpanded } from '@vantor/core/widgets/expandable-round-button';
import { type Ref, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { CreateGoalPlanDrawer } from './CreateGoalPlanDrawer.tsx';
import { type ButtonExpandedHandle, useExpansion } from './useExpansion.ts';
import { useStartGoal } from './useStartGoal.ts';

interface ButtonExpandedProps {
  buttonExpandedRef?: Ref<ButtonExpandedHandle>;
  /** Of the button alone, without the room around it. */
  boxRefContainer?: Ref<BoxHandle>;
  disablePress?: boolean;
}

interface CoreProps extends ButtonExpandedProps {
  icon: IconForm;
  size: ElementSizeKey;
  expandDirection: 'toLeft' | 'toRight';
  onPress: () => void;
}

const ANIMATION_TIME = 300;
const events = NestraFirebaseActionEventsCreators.dashboard;

const ButtonExpandedCore = ({ buttonExpandedRef, boxRefContainer, disablePress = false, icon, onPress, ...look }: CoreProps) => {
  const { t } = useTranslation();
  const isExpanded = useExpansion(buttonExpandedRef);
  return (
    <Box styles={{ position: 'absolute', right: 0, justifyContent: 'flex-end' }} sx={{ bottom: 24, pr: 's7' }}>
      <Box ref={boxRefContainer}>
        <DebounceRoundButtonExpanded
          {...look}
          testID="nestra-dashboard-create-button"
          appearance="primary"
          animationTime={ANIMATION_TIME}
          expandedContent={t('nestra.dashboard.createButton')}
          minimizedContent={{ type: 'icon', source: icon }}
          mode={isExpanded ? 'expanded' : 'collapsed'}
          onPress={() => !disablePress && onPress()}
        />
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
  return <ButtonExpandedCore {...props} icon={Plus.Fill} size="large" expandDirection="toLeft" onPress={press} />;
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
      <ButtonExpandedCore {...props} icon={PlusLight.Fill} size="medium" expandDirection="toRight" onPress={press} />
      <CreateGoalPlanDrawer ref={drawer} />
    </>
  );
};

const ButtonExpandedVariant = withMultiApp({ tvq: ButtonExpandedTvq, qx: ButtonExpandedQx });

/** Begins a new goal. */
export const ButtonExpanded = (props: ButtonExpandedProps) =>
  useNestraNavigation().canOpen(NestraPaths.NESTRA_NEW_GOAL_CATEGORIES) && <ButtonExpandedVariant {...props} />;
