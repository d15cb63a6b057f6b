import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { RecurringSchedulePeriodicityType } from '#enums/RecurringSchedulePeriodicityType.ts';
import { WeekDayType } from '#enums/WeekDayType.ts';
import type { RecurringScheduleTransfer } from '#records/types.ts';
import { useRuleName } from '#rules/useRuleName.ts';
import { useRuleValue } from './useRuleValue.ts';

interface InfoRuleProps {
  rule: RecurringScheduleTransfer;
}

const WEEK_DAYS = Object.values(WeekDayType);

/** The day of the month or of the week, if the service has told it. */
const RuleDay = ({ rule: { periodicity, monthDay, weekDay = WeekDayType.None } }: InfoRuleProps) => {
  const { t } = useTranslation();
  const isMonthly = periodicity === RecurringSchedulePeriodicityType.Monthly;
  const weekDays = t('shared.dateFriendlyNames.dayOfWeek', { returnObjects: true });
  const day = isMonthly ? monthDay : weekDay !== WeekDayType.None && weekDays[WEEK_DAYS.indexOf(weekDay)];
  if (!day) return null;
  return (
    <Typography appearance="microcopy-100-02">
      {t(`nestra.rules.recurringSchedulePeriodicity.${isMonthly ? 'onDay' : 'every'}`)}{' '}
      <Typography appearance="microcopy-100-04">{day}</Typography>
    </Typography>
  );
};

/** What a rule does, in the first brand. */
export const InfoRule = ({ rule }: InfoRuleProps) => {
  const name = useRuleName(rule);
  const { value } = useRuleValue({ rule });
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Typography appearance="microcopy-50-04" colorToken="secondary-light">
        {name}
      </Typography>
      <Typography appearance="body-100-04">{value}</Typography>
      <RuleDay rule={rule} />
    </Box>
  );
};
