import { NavRight, Rules } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NavigationCard } from './NavigationCard.tsx';

/** Leads to the new goal's rules. */
export const RulesCard = () => {
  const { t } = useTranslation();
  const { canOpen, resetToNewRules } = useNestraNavigation();
  if (!canOpen(NestraPaths.NESTRA_RULES_ADD_RULES)) return null;
  const press = () => {
    NestraFirebaseActionEventsCreators.conclusionGoal.createRule();
    resetToNewRules();
  };
  return (
    <NavigationCard
      title={t('nestra.newGoal.conclusion.navigationCardRules.title')}
      subtitle={t('nestra.newGoal.conclusion.navigationCardRules.subtitle')}
      iconLeft={Rules.Outline}
      iconRight={NavRight.Fill}
      onPress={press}
    />
  );
};
