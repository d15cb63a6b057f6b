import { useFocusEffect } from '@react-navigation/native';
import { createLook } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useUpcomingDay } from '#fields/index.ts';
import { StepPage } from '#new-goal/StepPage.tsx';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { MIN_AMOUNT_CALCULATE_SUGGESTIONS } from '#suggestions/calculateSuggestions.ts';
import { AnimatedTip } from './AnimatedTip.tsx';
import { ChipsDates } from './ChipsDates.tsx';
import { NewGoalDateLinkButtonBlock } from './NewGoalDateLinkButtonBlock.tsx';
import { NewGoalDatePicker } from './NewGoalDatePicker.tsx';
import { NewGoalDateTitle } from './NewGoalDateTitle.tsx';

const useLook = createLook({ tvq: { hideTip: false }, qx: { hideTip: true } });

/** Asks when the new goal is due, and creates it. */
export const NewGoalDate = () => {
  const { hideTip } = useLook();
  const { newGoalName, newGoalAmount = 0 } = useNestraRoute<typeof NestraPaths.NESTRA_NEW_GOAL_DATE>().params;
  const [chosenDate, setDate] = useState<Date>();
  const date = useUpcomingDay(chosenDate);
  const goal = { newGoalName, newGoalAmount };
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.createGoalDate(), []));
  return (
    <StepPage>
      <NewGoalDateLinkButtonBlock {...goal} newGoalDate={date}>
        <NewGoalDateTitle {...goal} />
        <NewGoalDatePicker activeDate={date} updateDate={setDate} />
        <ChipsDates date={date} onChangeChip={setDate} />
        {date && !hideTip && newGoalAmount > MIN_AMOUNT_CALCULATE_SUGGESTIONS && (
          <AnimatedTip newGoalDate={date} newGoalAmount={newGoalAmount} />
        )}
      </NewGoalDateLinkButtonBlock>
    </StepPage>
  );
};
