/*
 * Ends an input field with a calendar icon and a selector that turns as the picker opens. Its box
 * also fills the anchor ref, by which the floating popup finds its place.
 */
import { assertDefined, Box, toBinary, useSpringValueReaction, useThemeComponents } from '@component-factory/base';
import { InputField } from '#input-field/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

const { Action } = InputField.elements;

/** At the end of an input field: opens the picker around the field, which hangs from it. */
export const InputFieldEndElement = ({ onPress }: { onPress?: () => void }) => {
  const { datePicker } = useThemeComponents();
  assertDefined(datePicker, 'The datePicker theme');
  const { calendarIcon: CalendarIcon, selectorIcon: SelectorIcon } = datePicker.components.inputFieldEndElement;
  const { isVisible, setPopupVisible, popup } = useDatePickerContext();
  // Closed is 0 and open is 1, half a turn apart. Clamping holds the angle within that half turn
  // should the spring overshoot.
  const rotate = useSpringValueReaction(toBinary(isVisible)).to([0, 1], ['0deg', '180deg'], 'clamp');
  // The owner's handler runs before the picker opens. A press never closes: on an open picker it
  // sets true again.
  const open = () => {
    onPress?.();
    setPopupVisible(true);
  };
  return (
    <Box ref={popup.anchorRef}>
      <Action
        onPress={open}
        icon={(look) => <CalendarIcon {...look} />}
        selector={(look) => (
          <Box.Animated style={{ transform: [{ rotate }] }}>
            <SelectorIcon {...look} />
          </Box.Animated>
        )}
      />
    </Box>
  );
};
