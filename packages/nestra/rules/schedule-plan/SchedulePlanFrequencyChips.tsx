import { Box } from '@component-factory/base';
import { ChipsCarousel } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { FrequencyType } from '#enums/FrequencyType.ts';
import type { PlanFrequency } from '#routes/NestraParamList.ts';

interface SchedulePlanFrequencyChipsProps {
  selected?: PlanFrequency;
  onChange: (frequency: PlanFrequency) => void;
}

const FREQUENCIES = [FrequencyType.MONTH, FrequencyType.WEEK] as const;

export const SchedulePlanFrequencyChips = ({ selected, onChange }: SchedulePlanFrequencyChipsProps) => {
  const { t } = useTranslation();
  return (
    <Box sx={{ ph: 's7' }}>
      <ChipsCarousel
        testIdAll="nestra-rule-frequency-chip"
        marginHorizontalCarousel={0}
        items={[t('nestra.rules.schedulePlanFrequency.monthly'), t('nestra.rules.schedulePlanFrequency.weekly')]}
        indexSelected={selected && FREQUENCIES.indexOf(selected)}
        onPressChip={(index) => onChange(FREQUENCIES[index]!)}
      />
    </Box>
  );
};
