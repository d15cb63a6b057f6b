import { Box } from '@component-factory/base';
import { ChipsCarousel } from '@vantor/core/screen-kit';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { FrequencyType } from '#enums/FrequencyType.ts';
import type { PlanFrequency } from '#routes/NestraParamList.ts';

interface SchedulePlanFrequencyChipsProps {
  selected?: PlanFrequency;
  /** Told nothing when the customer takes the choice back. */
  onChange: (frequency?: PlanFrequency) => void;
}

const FREQUENCIES = [FrequencyType.MONTH, FrequencyType.WEEK] as const;
/** Milliseconds in which a finger that presses a chip twice means one press. */
const ONCE = 300;

export const SchedulePlanFrequencyChips = ({ selected, onChange }: SchedulePlanFrequencyChipsProps) => {
  const { t } = useTranslation();
  const latest = useRef<{ frequency: PlanFrequency; at: number }>(undefined);
  useEffect(() => {
    if (latest.current) latest.current.at = Date.now(); // a slow phone shows the choice late
  }, [selected]);
  const press = (frequency: PlanFrequency) => {
    const before = latest.current;
    const at = Date.now();
    if (before?.frequency === frequency && at - before.at < ONCE) return;
    latest.current = { frequency, at };
    onChange(frequency === selected ? undefined : frequency);
  };
  return (
    <Box sx={{ ph: 's7' }}>
      <ChipsCarousel
        testIdAll="nestra-rule-frequency-chip"
        marginHorizontalCarousel={0}
        items={[t('nestra.rules.schedulePlanFrequency.monthly'), t('nestra.rules.schedulePlanFrequency.weekly')]}
        indexSelected={selected && FREQUENCIES.indexOf(selected)}
        onPressChip={(index) => press(FREQUENCIES[index]!)}
      />
    </Box>
  );
};
