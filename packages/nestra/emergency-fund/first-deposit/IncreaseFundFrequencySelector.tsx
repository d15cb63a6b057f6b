import { Box } from '@component-factory/base';
import { type ChipProps, Typography } from '@component-factory/components';
import { ChipsCarousel, ConvertPxToNumber, createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useLabelLook } from './useLabelLook.ts';

/** In the order of their chips. */
const FREQUENCIES = ['UNIQUE', 'MONTH', 'WEEK'] as const;
export type IncreaseFundFrequency = (typeof FREQUENCIES)[number];

interface IncreaseFundFrequencySelectorProps {
  selected?: IncreaseFundFrequency;
  onChange: (frequency: IncreaseFundFrequency) => void;
}

type ChipLook = Extract<ChipProps, { mode?: 'default' }>;
const useChipsLook = createLook<{ chipsStyles?: ChipLook; chipsStylesPressed?: ChipLook }>({
  tvq: {},
  qx: { chipsStyles: { size: 'small', appearance: 'primary' }, chipsStylesPressed: { appearance: 'secondary' } },
});

/** Whether money goes into the fund once, or again and again. */
export const IncreaseFundFrequencySelector = ({ selected, onChange }: IncreaseFundFrequencySelectorProps) => {
  const { t } = useTranslation();
  const { s2 } = useDesignSystemTheme().spacing;
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's7' }}>
      <Typography appearance={useLabelLook()}>{t('nestra.frequency')}</Typography>
      <Box styles={{ alignSelf: 'flex-start', maxWidth: '100%' }}>
        <ChipsCarousel
          {...useChipsLook()}
          testIdAll="nestra-emergency-fund-frequency-chip"
          marginHorizontalCarousel={0}
          marginBetweenChip={ConvertPxToNumber(s2)}
          items={[t('nestra.emergencyFund.increaseFund.onceOnly'), t('nestra.emergencyFund.monthly'), t('nestra.emergencyFund.weekly')]}
          indexSelected={selected && FREQUENCIES.indexOf(selected)}
          onPressChip={(index) => onChange(FREQUENCIES[index]!)}
        />
      </Box>
    </Box>
  );
};
