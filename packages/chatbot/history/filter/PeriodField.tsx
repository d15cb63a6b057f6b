import { InputField } from '@component-factory/components';
import { Calendar } from '@component-factory/icons/aurelle';
import { FieldButton } from '@vantor/core/screen-kit';
import type { DateRange } from '@vantor/core/screen-kit/range-selection';
import { pretifyDatePickerDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

const ICON = (
  <InputField.elements.Action
    icon={() => <Calendar.Outline size="small" fill="color_01.400" />}
    selector={() => null}
    backgroundColor="color_01.70"
  />
);

/** The chosen days. A press opens their choice. */
export const PeriodField = ({ range: { from, to = from }, onPress }: { range: DateRange; onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <View style={{ height: 65 }}>
      <FieldButton
        label={t('chatbot.homePage.menu.history.filterScreen.datePickerLabel')}
        placeholder={t('chatbot.homePage.menu.history.filterScreen.datePickerSubtitle')}
        value={from ? `${pretifyDatePickerDate(from.toISOString())} - ${pretifyDatePickerDate(to?.toISOString())}` : ''}
        endElement={ICON}
        onPress={onPress}
      />
    </View>
  );
};
