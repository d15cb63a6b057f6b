import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useImageVault } from '#images/useImageVault.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { ConclusionLayout } from './ConclusionLayout.tsx';
import { RulesCard } from './RulesCard.tsx';

/** Tells that the goal is created, and leads on to its rules or to the goal itself. */
export const ConclusionPage = () => {
  const { newGoalName } = useNestraRoute<typeof NestraPaths.NESTRA_NEW_GOAL_CONCLUSION>().params;
  const { resetToVault } = useNestraNavigation();
  const { image } = useImageVault(useSelector(selectSelectedVault)?.image);
  const seeGoal = () => {
    NestraFirebaseActionEventsCreators.conclusionGoal.goToGoal();
    resetToVault();
  };
  return (
    <ConclusionLayout image={image} goalName={newGoalName} button={{ testID: 'nestra-goal-conclusion-button', onPress: seeGoal }}>
      <RulesCard />
    </ConclusionLayout>
  );
};
