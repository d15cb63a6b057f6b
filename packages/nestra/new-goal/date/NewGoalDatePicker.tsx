import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DatePickerInputBlock, type DatePickerInputBlockProps } from '#fields/index.ts';
import { GOAL_CALENDAR } from '#constants/goalCalendar.ts';

type NewGoalDatePickerProps = Pick<DatePickerInputBlockProps, 'activeDate' | 'updateDate'>;

const NewGoalDatePickerTvq = (props: NewGoalDatePickerProps) => (
  <Box sx={{ ph: 's7', pt: 's7', pb: 's6' }}>
    <DatePickerInputBlock {...props} {...GOAL_CALENDAR} infoInput={{ type: 'inputTextBlock' }} />
  </Box>
);

const NewGoalDatePickerQx = (props: NewGoalDatePickerProps) => {
  const { t } = useTranslation();
  const label = t('nestra.newGoal.date.titleDatePicker');
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's6', gap: 's5' }}>
      <Typography appearance="subtitle-100-02">{label}</Typography>
      <DatePickerInputBlock {...props} {...GOAL_CALENDAR} infoInput={{ type: 'inputTextBlock', label }} />
    </Box>
  );
};

export const NewGoalDatePicker = withMultiApp({ tvq: NewGoalDatePickerTvq, qx: NewGoalDatePickerQx });
