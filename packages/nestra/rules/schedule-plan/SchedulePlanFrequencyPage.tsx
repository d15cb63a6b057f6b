import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  EventLabelSchedulePlanFrequencyType as Labels,
  NestraFirebaseActionEventsCreators,
  NestraFirebaseScreenEventsCreators,
} from '#analytics/index.ts';
import { DatePickerInputBlock, useUpcomingDay } from '#fields/index.ts';
import type { PlanFrequency } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { RULE_CALENDAR } from '#rules/ruleCalendar.ts';
import { RuleStep } from '#rules/steps/RuleStep.tsx';
import { SchedulePlanFrequencyChips } from './SchedulePlanFrequencyChips.tsx';
import { useSuggestedAmount } from './useSuggestedAmount.ts';

const events = NestraFirebaseActionEventsCreators.timelineCreateRulesSchedulePlanFreq;

/** Asks how often money moves into the vault, and from when on. */
export const SchedulePlanFrequencyPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const { params = {} } = useNestraRoute<typeof NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_FREQUENCY>();
  const [frequency, setFrequency] = useState(params.frequency);
  const [chosenDate, setDate] = useState(params.date ?? undefined);
  const date = useUpcomingDay(chosenDate);
  const { ask, amountFor, hasAnswer } = useSuggestedAmount(params);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.timelineCreateRulesSchedulePlanFreq(), []));

  const choose = (chosen?: PlanFrequency) => {
    setFrequency(chosen);
    if (!chosen) return;
    events.choosePlanDate(Labels[chosen]);
    if (!hasAnswer) void ask(date);
  };
  const goOn = () => {
    if (!frequency || !date) return;
    events.continueFreq(Labels[frequency]);
    navigate(NestraPaths.NESTRA_RULES_SCHEDULE_PLAN_AMOUNT, { amount: amountFor(frequency), frequency, date });
  };
  return (
    <RuleStep
      headerTitle={t('nestra.rules.schedulePlanFrequency.header')}
      title={t('nestra.rules.schedulePlanFrequency.title')}
      canGoOn={Boolean(frequency && date)}
      goOn={goOn}
    >
      <SchedulePlanFrequencyChips selected={frequency} onChange={choose} />
      {frequency && (
        <Box sx={{ ph: 's7', pt: 's6' }}>
          <DatePickerInputBlock
            {...RULE_CALENDAR}
            infoInput={{ type: 'inputField', label: t('nestra.rules.schedulePlanFrequency.startOn') }}
            activeDate={date}
            updateDate={(day) => setDate(day.toISOString())}
            onPressConfirm={() => void ask(date)}
          />
        </Box>
      )}
    </RuleStep>
  );
};
