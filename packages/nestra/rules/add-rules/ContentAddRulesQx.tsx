import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Calendar, Rooster } from '@component-factory/icons/solenne';
import { ContinueButton } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { RuleCard } from './RuleCard.tsx';
import type { AddRulesProps } from './types.ts';

const {
  NESTRA_MANAGE_GOAL,
  NESTRA_NEW_GOAL_DATE,
  NESTRA_RULES_EDIT_RULES,
  NESTRA_RULES_SALARY_PLAN_PAY_DAY,
  NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY,
} = NestraPaths;

const CARDS = [
  { ruleType: RecurringScheduleRuleType.Custom, name: 'plan', icon: Rooster.Outline, route: NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY },
  { ruleType: RecurringScheduleRuleType.Salary, name: 'salary', icon: Calendar.Outline, route: NESTRA_RULES_SALARY_PLAN_PAY_DAY },
] as const;

/** The way on for a customer who comes from a new goal or a new rule. */
const BottomContentAddRules = ({ pageBelow }: Pick<AddRulesProps, 'pageBelow'>) => {
  const { t } = useTranslation();
  const { resetToVault } = useNestraNavigation();
  const onPress = () => resetToVault();
  if (pageBelow === NESTRA_MANAGE_GOAL) return null;
  if (pageBelow === NESTRA_NEW_GOAL_DATE) {
    const label = t('nestra.rules.addRules.bottomContent.buttonAddLater');
    return <ContinueButton link={{ variant: 'light', appearance: 'outline', children: label, onPress }} />;
  }
  return (
    <>
      <Typography appearance="body-100-01" colorToken="secondary-200-light" textAlign="center">
        {t('nestra.rules.addRules.bottomContent.buttonContinue.description')}
      </Typography>
      <ContinueButton button={{ children: t('nestra.rules.addRules.bottomContent.buttonContinue.title'), onPress }} />
    </>
  );
};

/** The second brand shows both kinds of rule, and marks those that the vault has. */
export const ContentAddRulesQx = ({ rules, pageBelow }: AddRulesProps) => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  return (
    <Box styles={{ flexDirection: 'column', flexGrow: 1 }} sx={{ ph: 's7', pt: 's4' }}>
      {CARDS.map(({ ruleType, name, icon, route }) => {
        const rule = rules.find((other) => other.ruleType === ruleType);
        return (
          <RuleCard
            key={ruleType}
            icon={icon}
            title={t(`nestra.rules.addRules.rules.${name}.title`)}
            body={t(`nestra.rules.addRules.rules.${name}.body`)}
            isActive={rule !== undefined}
            onPress={() => (rule ? navigate(NESTRA_RULES_EDIT_RULES, { rule }) : navigate(route, undefined))}
          />
        );
      })}
      <Box styles={{ flexDirection: 'column', flexGrow: 1, justifyContent: 'flex-end' }}>
        <BottomContentAddRules pageBelow={pageBelow} />
      </Box>
    </Box>
  );
};
