import { Box, useCurrencyFormatter } from '@component-factory/base';
import { ComposableTypography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';

interface ConclusionRuleResumeProps {
  frequency: FrequencyType;
  /** The first transfer's day. */
  date: string;
  amount: number;
}

const BOLD = { b: { appearance: 'subtitle-100-04' } } as const;

/** Says in a sentence how money will come by itself. */
export const ConclusionRuleResume = ({ frequency, date, amount: value }: ConclusionRuleResumeProps) => {
  const { t } = useTranslation();
  const amount = useCurrencyFormatter()(value, true);
  const day = toLocalDay(date);
  const dayOfWeek = t('shared.dateFriendlyNames.dayOfWeekLong', { returnObjects: true })[day.day()];
  const text =
    frequency === FrequencyType.MONTH
      ? t('nestra.rules.resume.conclusionMonth', { dayOfMonth: day.date(), amount })
      : t('nestra.rules.resume.conclusionWeek', { dayOfWeek, amount });
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7' }}>
      <ComposableTypography text={text} baseProps={{ appearance: 'subtitle-100-01' }} tags={BOLD} />
    </Box>
  );
};
