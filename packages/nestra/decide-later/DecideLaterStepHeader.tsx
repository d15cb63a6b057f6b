import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useAmountText } from '#components/useAmountText.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { FREQUENCY_TEXTS, usePutAside } from './usePutAside.ts';

interface DecideLaterStepHeaderProps {
  headerTitle: string;
  /** The place of its step. */
  index: number;
}

/** A closed step: what it asks, and the answer. */
export const DecideLaterStepHeader = ({ headerTitle, index }: DecideLaterStepHeaderProps) => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const { frequency, amount, date } = usePutAside();
  const values = [frequency && t(FREQUENCY_TEXTS[frequency]), amount > 0 && toText(amount), date && toLocalDay(date).format('DD/MM/YYYY')];
  return (
    <Box styles={{ height: 65, alignItems: 'center', justifyContent: 'space-between' }} sx={{ ph: 's7' }}>
      <Typography appearance="body-100-02">{headerTitle}</Typography>
      <Typography appearance="body-100-04">{values[index] || ''}</Typography>
    </Box>
  );
};
