import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StepTitle } from '#new-goal/StepTitle.tsx';

const CreateGoalNameImageTitleTvq = () => <StepTitle text={useTranslation().t('nestra.newGoal.nameImage.title')} />;

export const CreateGoalNameImageTitle = withMultiApp<object>({ tvq: CreateGoalNameImageTitleTvq, qx: () => null });
