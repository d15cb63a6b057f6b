import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement, DividerLine } from '@component-factory/components';
import { Lamp } from '@component-factory/icons/aurelle';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { useTranslation } from 'react-i18next';
import { useShortAmount } from '#components/useAmountText.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraService } from '#service/NestraService.ts';
import { isWorthHint } from './isWorthHint.ts';

export interface GoalToReach {
  newGoalDate: Date;
  newGoalAmount: number;
}

const BOLD = { bold: { appearance: 'body-75-04' } } as const;

/** How much to put aside until then; nothing until the service has said it for this very date. */
const useNeededValues = ({ newGoalDate, newGoalAmount: targetAmount }: GoalToReach) => {
  const accountId = useSelectedAccountId();
  const targetDate = newGoalDate.toISOString();
  const { data, isLoading, error } = useFetchOnDependencyUpdate(
    async () =>
      isWorthHint({ newGoalDate, newGoalAmount: targetAmount })
        ? NestraService.calculateSuggestionsOperation({ accountId, targetDate, targetAmount })
        : undefined,
    targetDate,
  );
  return isLoading || error ? undefined : data;
};

/** Tells what it takes to reach the goal on the chosen date. */
export const NewGoalDateInfo = (goal: GoalToReach) => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const { needValuePerWeek: week, needValuePerMonth: month } = useNeededValues(goal) ?? {};
  if (!week && !month) return null;

  const valuePerWeek = write(week ?? 0);
  const valuePerMonth = write(month ?? 0);
  const text = () => {
    if (!month) return t('nestra.newGoal.date.alertWithNeedValuePerWeek', { valuePerWeek });
    if (!week) return t('nestra.newGoal.date.alertWithNeedValuePerMonth', { valuePerMonth });
    return t('nestra.newGoal.date.alertWithNeedValuePerWeekAndMonth', { valuePerWeek, valuePerMonth });
  };
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }} sx={{ ph: 's7', pv: 's7', gap: 's4' }}>
      <Box styles={{ alignItems: 'center' }} sx={{ gap: 's4' }}>
        <DividerLine size="56px" />
        <ComposedElement size="xSmall" icon={{ source: Lamp.Outline }} />
        <DividerLine size="56px" />
      </Box>
      <ComposableTypography text={text()} textAlign="center" baseProps={{ appearance: 'body-75-01' }} tags={BOLD} />
      <DividerLine size="150px" />
    </Box>
  );
};
