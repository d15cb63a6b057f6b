import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { DatePickerInputBlock, useUpcomingDay } from '#fields/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { RULE_CALENDAR } from '#rules/ruleCalendar.ts';
import { RuleStep } from '#rules/steps/RuleStep.tsx';

/** Asks when the customer is paid next. */
export const SalaryPlanPayDayPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const [chosenDate, setDate] = useState<string>();
  const date = useUpcomingDay(chosenDate);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesPartSalaryDay(), []));

  const goOn = () => {
    if (!date) return;
    NestraFirebaseActionEventsCreators.timelineCreateRulesPartSalaryDay.continueDay();
    navigate(NestraPaths.NESTRA_RULES_SALARY_PLAN_AMOUNT, { date });
  };
  return (
    <RuleStep
      headerTitle={t('nestra.rules.salaryPlanPayDay.header')}
      title={t('nestra.rules.salaryPlanPayDay.title')}
      canGoOn={date !== undefined}
      goOn={goOn}
    >
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's8', gap: 's6' }}>
        <DatePickerInputBlock
          {...RULE_CALENDAR}
          infoInput={{ type: 'inputTextBlock' }}
          activeDate={date}
          updateDate={(day) => setDate(day.toISOString())}
        />
        <Typography appearance="microcopy-100-01" textAlign="center">
          {t('nestra.rules.salaryPlanPayDay.transferNonWorkingDay')}
        </Typography>
      </Box>
    </RuleStep>
  );
};
