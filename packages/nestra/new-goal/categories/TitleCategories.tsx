import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StepTitle } from '#new-goal/StepTitle.tsx';

const TitleCategoriesTvq = () => <StepTitle text={useTranslation().t('nestra.newGoal.categories.title')} />;

const TitleCategoriesQx = () => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', gap: 's4' }}>
      <Typography accessibilityRole="header" appearance="headline-200-02" textAlign="center">
        {t('nestra.newGoal.categories.title')}
      </Typography>
      <Typography appearance="body-100-01" colorToken="secondary-02-light" textAlign="center">
        {t('nestra.newGoal.categories.description')}
      </Typography>
    </Box>
  );
};

/** Asks what the goal is for. */
export const TitleCategories = withMultiApp<object>({ tvq: TitleCategoriesTvq, qx: TitleCategoriesQx });
