import { Box, type ElementSizeKey, type IconForm } from '@component-factory/base';
import { ComposedElement, InputField } from '@component-factory/components';
import { formatDateToDayMonthYear } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { FiltersDraft } from '../draft.ts';

export interface PeriodFieldIcons {
  calendarIcon: { source: IconForm; size: ElementSizeKey };
  selectorIcon: { source: IconForm; size: ElementSizeKey };
}

type PeriodFieldProps = PeriodFieldIcons & { dates: FiltersDraft['dates']; onPress: () => void };

const toText = (day: string) => formatDateToDayMonthYear(new Date(day)).replaceAll('-', '/');

/** Looks like a field and is a button: what lies below it is neither touched nor read by itself. */
export const PeriodField = ({ dates: { startDate, endDate }, calendarIcon, selectorIcon, onPress }: PeriodFieldProps) => {
  const { t } = useTranslation();
  const text = startDate && endDate ? `${toText(startDate)} - ${toText(endDate)}` : '';
  const label = t('DMM.filter.period.inputField');
  return (
    <View>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.field}>
        <InputField
          size="xxLarge"
          editable={false}
          label={label}
          placeholder={t('DMM.filter.period.placeholder')}
          value={text}
          native={{ tabIndex: -1 }}
          _inputContainerStyles={{ borderRadius: 16 }}
          endElement={
            <Box styles={{ alignItems: 'center', gap: 4, paddingRight: 12 }}>
              <ComposedElement mode="full" size={calendarIcon.size} icon={{ source: calendarIcon.source }} />
              <ComposedElement mode="full" size={selectorIcon.size} icon={{ source: selectorIcon.source }} />
            </Box>
          }
        />
      </View>
      <Box
        onPress={onPress}
        accessibility={{ accessibilityRole: 'button', accessibilityLabel: `${label} ${text}`.trim() }}
        styles={StyleSheet.absoluteFill}
      />
    </View>
  );
};

const styles = StyleSheet.create({ field: { pointerEvents: 'none' } });
