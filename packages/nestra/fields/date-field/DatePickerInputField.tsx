import { assertDefined, Box, useThemeComponents } from '@component-factory/base';
import { InputField as DesignSystemInputField } from '@component-factory/components';
import { InputField } from '#fields/InputField.tsx';

const { elements, masks } = DesignSystemInputField;
const MASK = masks.DATE_CUSTOM({ pattern: 'DD/MM/YYYY' });
const UNREACHABLE = { focusable: false, tabIndex: -1 } as const;

/** As at the end of a date picker's field, yet no button. */
const EndElement = () => {
  const { datePicker } = useThemeComponents();
  assertDefined(datePicker, 'The datePicker theme');
  const { calendarIcon: CalendarIcon, selectorIcon: SelectorIcon } = datePicker.components.inputFieldEndElement;
  return <elements.Action icon={(look) => <CalendarIcon {...look} />} selector={(look) => <SelectorIcon {...look} />} />;
};

/** A day, as "DD/MM/YYYY", that looks like the content of a field. Nobody types into it. */
export const DatePickerInputField = ({ label, day = '' }: { label?: string; day?: string }) => (
  <Box styles={{ width: '100%', height: 65 }}>
    <InputField
      mode="calendar"
      size="xxLarge"
      spaceBetween={false}
      label={label}
      value={day}
      mask={MASK}
      endElement={<EndElement />}
      native={UNREACHABLE}
    />
  </Box>
);
