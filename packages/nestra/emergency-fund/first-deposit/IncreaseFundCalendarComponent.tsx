import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DatePickerInputBlock } from '#fields/index.ts';
import { RULE_CALENDAR } from '#rules/ruleCalendar.ts';

interface IncreaseFundCalendarComponentProps {
  /** An ISO text. */
  date?: string;
  onChangeDate: (date: string) => void;
}

const useNoticeLook = createLook({
  tvq: { appearance: 'microcopy-100-02', colorToken: 'feedback-disabled-200' },
  qx: { appearance: 'microcopy-75-01', colorToken: 'secondary-light' },
} as const);

/** The day of the first of several transfers. */
export const IncreaseFundCalendarComponent = ({ date, onChangeDate }: IncreaseFundCalendarComponentProps) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's5' }}>
      <DatePickerInputBlock
        {...RULE_CALENDAR}
        infoInput={{ type: 'inputField', label: t('nestra.rules.schedulePlanFrequency.startOn') }}
        activeDate={date}
        updateDate={(day) => onChangeDate(day.toISOString())}
      />
      <Typography {...useNoticeLook()}>{t('nestra.emergencyFund.increaseFund.disclamer')}</Typography>
    </Box>
  );
};
