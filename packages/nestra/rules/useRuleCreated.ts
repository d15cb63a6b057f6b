import { useTranslation } from 'react-i18next';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useLeadsToRules } from './useLeadsToRules.ts';

/** The way on from a new rule. */
export const useRuleCreated = () => {
  const { t } = useTranslation();
  const { replace, resetToVault } = useNestraNavigation();
  const leadsToRules = useLeadsToRules();
  return () =>
    leadsToRules
      ? replace(NestraPaths.NESTRA_RULES_ADD_RULES, undefined)
      : resetToVault({ toastMessage: t('nestra.rules.resume.ruleCreated') });
};
