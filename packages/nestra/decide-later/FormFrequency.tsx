import { Box } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { EventLabelFrequencyType, NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { StepBody } from './StepBody.tsx';
import { FREQUENCY_TEXTS, type PutAsideFrequency, STEPS, usePutAside } from './usePutAside.ts';

const FREQUENCIES = ['WEEK', 'MONTH', 'UNIQUE'] as const;

/** Asks how often money is put aside. */
export const FormFrequency = () => {
  const { t } = useTranslation();
  const { form, frequency, amount } = usePutAside();

  const choose = (chosen: PutAsideFrequency) => {
    const isOnce = chosen === 'UNIQUE';
    form.updateFormData({ name: 'Frequency', data: { value: chosen } });
    form.changeToItem({ indexItem: STEPS.amount });
    form.setItemShow({ indexItem: STEPS.date, show: !isOnce });
    if (isOnce) {
      form.updateFormData({ name: 'Date', data: {} });
      if (amount > 0) form.submitForm();
      else form.unsubmitForm();
    } else if (!frequency || frequency === 'UNIQUE') {
      form.setItemEnable({ indexItem: STEPS.date, enable: amount > 0 });
      form.unsubmitForm();
    }
    NestraFirebaseActionEventsCreators.decideLaterFrequency.frequencyChip(EventLabelFrequencyType[chosen]);
  };
  return (
    <StepBody title={t('nestra.newGoal.decideLater.cardFrequencyTitle')} height={168}>
      <Box styles={{ flexWrap: 'wrap' }} sx={{ p: 's7', gap: 's4' }}>
        {FREQUENCIES.map((value, index) => (
          <Chip
            key={value}
            size="large"
            appearance="primary"
            testID={`nestra-decidelater-frequency-chip${index}`}
            label={t(FREQUENCY_TEXTS[value])}
            selected={value === frequency}
            onPress={() => choose(value)}
          />
        ))}
      </Box>
    </StepBody>
  );
};
