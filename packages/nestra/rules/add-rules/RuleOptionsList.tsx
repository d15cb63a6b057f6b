import { Box, type IconForm } from '@component-factory/base';
import { ComposedElement, NavigationList, Typography } from '@component-factory/components';
import { Calendar, Income, NavRight } from '@component-factory/icons/aurelle';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { RecurringScheduleRuleType } from '#enums/RecurringScheduleRuleType.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { RuleTypeIcon } from '#rules/active/RuleTypeIcon.tsx';
import type { AddRulesProps } from './types.ts';

interface RuleOption {
  ruleType: RecurringScheduleRuleType;
  icon: IconForm;
  /** Of its texts. */
  name: 'plan' | 'salary';
  report: () => void;
  route: typeof NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY | typeof NestraPaths.NESTRA_RULES_SALARY_PLAN_PAY_DAY;
}

const { scheduledPlan, partSalary } = NestraFirebaseActionEventsCreators.timelineCreateRules;
const OPTIONS: readonly RuleOption[] = [
  {
    ruleType: RecurringScheduleRuleType.Custom,
    icon: Calendar.Outline,
    name: 'plan',
    report: () => scheduledPlan(),
    route: NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY,
  },
  {
    ruleType: RecurringScheduleRuleType.Salary,
    icon: Income.Outline,
    name: 'salary',
    report: () => partSalary(),
    route: NestraPaths.NESTRA_RULES_SALARY_PLAN_PAY_DAY,
  },
];

/** The kinds of rule that the vault doesn't have yet. */
export const RuleOptionsList = ({ rules }: AddRulesProps) => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const toRow = ({ icon, name, report, route }: RuleOption) => ({
    testID: `nestra-rule-option-${name}`,
    onPress: () => {
      report();
      navigate(route, undefined);
    },
    startContent: { content: <RuleTypeIcon icon={icon} /> },
    middleContent: {
      content: (
        <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's2' }}>
          <Typography appearance="body-100-04">{t(`nestra.rules.options.${name}.title`)}</Typography>
          <Typography appearance="microcopy-100-02">{t(`nestra.rules.options.${name}.body`)}</Typography>
        </Box>
      ),
    },
    endContent: { content: <ComposedElement size="small" mode="inner" icon={{ source: NavRight.Fill }} fill="color_01.400" /> },
  });
  const free = OPTIONS.filter(({ ruleType }) => rules.every((rule) => rule.ruleType !== ruleType));
  return <NavigationList divider items={free.map(toRow)} />;
};
