import { Box, type ElementSizeKey, type IconForm } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { FieldButton } from '@vantor/core/screen-kit';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import type { FiltersDraft } from '../draft.ts';

export interface PeriodFieldIcons {
  calendarIcon: { source: IconForm; size: ElementSizeKey };
  selectorIcon: { source: IconForm; size: ElementSizeKey };
}

type PeriodFieldProps = PeriodFieldIcons & { dates: FiltersDraft['dates']; onPress: () => void };

const toText = (day: string) => formatDate(DateFormats.DD_MM_AAAA_DETAILS, day);

/** The chosen days. A press opens their choice. */
export const PeriodField = ({ dates: { startDate, endDate }, calendarIcon, selectorIcon, onPress }: PeriodFieldProps) => {
  const { t } = useTranslation();
  return (
    <FieldButton
      label={t('DMM.filter.period.inputField')}
      placeholder={t('DMM.filter.period.placeholder')}
      value={startDate && endDate ? `${toText(startDate)} - ${toText(endDate)}` : ''}
      endElement={
        <Box styles={{ alignItems: 'center', gap: 4, paddingRight: 12 }}>
          <ComposedElement mode="full" size={calendarIcon.size} icon={{ source: calendarIcon.source }} />
          <ComposedElement mode="full" size={selectorIcon.size} icon={{ source: selectorIcon.source }} />
        </Box>
      }
      onPress={onPress}
    />
  );
};
