import { escapeMarkup } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useShortAmount } from '#components/useAmountText.ts';
import { NewGoalSummary } from '#new-goal/NewGoalSummary.tsx';
import { StepTitle } from '#new-goal/StepTitle.tsx';

interface NewGoalDateTitleProps {
  newGoalName: string;
  /** 0 for none. */
  newGoalAmount: number;
}

const NewGoalDateTitleTvq = ({ newGoalName, newGoalAmount: amount }: NewGoalDateTitleProps) => {
  const { t } = useTranslation();
  const write = useShortAmount();
  const text = amount
    ? t('nestra.newGoal.date.titleWithAmount', { newGoalAmount: write(amount) })
    : t('nestra.newGoal.date.titleWithoutAmount', { newGoalName: escapeMarkup(newGoalName) });
  return <StepTitle text={text} />;
};
const NewGoalDateTitleQx = ({ newGoalName, newGoalAmount }: NewGoalDateTitleProps) => (
  <NewGoalSummary name={newGoalName} amount={newGoalAmount} />
);

export const NewGoalDateTitle = withMultiApp({ tvq: NewGoalDateTitleTvq, qx: NewGoalDateTitleQx });
