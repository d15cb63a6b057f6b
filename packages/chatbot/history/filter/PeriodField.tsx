import { Box } from '@component-factory/base';
import { ComposedElement, InputField } from '@component-factory/components';
import { Calendar } from '@component-factory/icons/aurelle';
import type { DateRange } from '@vantor/core/screen-kit/range-selection';
import { pretifyDatePickerDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

const ICON = (
  <Box sx={{ bg: 'color_01.70', mr: 's4', br: 'full' }} styles={{ alignSelf: 'center' }}>
    <ComposedElement size="small" icon={{ source: Calendar.Outline }} fill="color_01.400" />
  </Box>
);

/** Looks like a field and is a button: what lies below it is neither touched nor read by itself. */
export const PeriodField = ({ range: { from, to = from }, onPress }: { range: DateRange; onPress: () => void }) => {
  const { t } = useTranslation();
  const label = t('chatbot.homePage.menu.history.filterScreen.datePickerLabel');
  const text = from ? `${pretifyDatePickerDate(from.toISOString())} - ${pretifyDatePickerDate(to?.toISOString())}` : '';
  return (
    <View style={styles.area}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.field}>
        <InputField
          size="xxLarge"
          editable={false}
          label={label}
          placeholder={t('chatbot.homePage.menu.history.filterScreen.datePickerSubtitle')}
          value={text}
          native={{ tabIndex: -1 }}
          _inputContainerStyles={{ borderRadius: 16 }}
          endElement={ICON}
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

const styles = StyleSheet.create({ area: { height: 65 }, field: { pointerEvents: 'none' } });
