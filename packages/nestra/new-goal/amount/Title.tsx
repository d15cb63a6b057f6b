import { escapeMarkup } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { NewGoalSummary } from '#new-goal/NewGoalSummary.tsx';
import { StepTitle } from '#new-goal/StepTitle.tsx';

type TitleProps = { newGoalName: string };

const TitleTvq = ({ newGoalName }: TitleProps) => (
  <StepTitle text={useTranslation().t('nestra.newGoal.amount.title', { newGoalName: escapeMarkup(newGoalName) })} />
);
const TitleQx = ({ newGoalName }: TitleProps) => <NewGoalSummary name={newGoalName} />;

export const Title = withMultiApp({ tvq: TitleTvq, qx: TitleQx });
