import {
  Box,
  type BoxProps,
  type ElementSizeKey,
  useColorToken,
  useSpringValueReaction,
  useValueChangeReaction,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { AnimatedCheckMark } from './AnimatedCheckMark.tsx';
import { type ControlLookProps, useControlLook } from './useControlLook.ts';
import { useHeldValue } from './useHeldValue.ts';

export type CheckboxProps = ControlLookProps &
  Pick<BoxProps, 'onPress' | 'accessibility' | 'testID' | 'tabIndex'> & {
    /** The value of a controlled box, which presses don't change. */
    checked?: boolean;
    initialChecked?: boolean;
    /** Some of what the box stands for is chosen. */
    partially?: boolean;
    /** Another way to say `disabled` or `error`. */
    status?: 'default' | 'disabled' | 'error';
    size?: ElementSizeKey;
    /** Told the value at the start and after each change. */
    onChange?: (checked: boolean) => void;
  };

const ThemedCheckbox = ({
  theme: { checkbox, core },
  checked,
  initialChecked,
  partially = false,
  status = 'default',
  size = 'small',
  onChange,
  onPress,
  testID,
  tabIndex,
  accessibility,
  ...look
}: CheckboxProps & { theme: WithTheme<'checkbox'> }) => {
  const disabled = look.disabled || status === 'disabled';
  const { surface, colorState, handlers } = useControlLook('Checkbox', { ...look, disabled, error: look.error || status === 'error' });
  const [isChecked, flip] = useHeldValue({ initial: initialChecked, given: checked });
  useValueChangeReaction(isChecked, (value) => onChange?.(value), { onMount: true });

  const { bg, borderColor } = checkbox.colors[isChecked || partially ? 'checked' : 'unchecked'][surface][colorState];
  const backgroundColor = useSpringValueReaction(useColorToken()(bg), { config: { duration: checkbox.animationDuration } });
  const press = () => {
    flip();
    onPress?.();
  };
  return (
    <Box.Animated
      {...handlers}
      testID={testID}
      tabIndex={tabIndex}
      disabled={disabled}
      onPress={press}
      hitSlop={core.elementSize[size].touchTarget}
      accessibility={{
        accessibilityRole: 'checkbox',
        ...accessibility,
        accessibilityState: { checked: partially ? 'mixed' : isChecked, ...accessibility?.accessibilityState },
      }}
      styles={{ alignItems: 'center', justifyContent: 'center', borderStyle: 'solid', borderWidth: 1 }}
      sx={{ ...checkbox.sizes[size].container, size, borderColor }}
      style={{ backgroundColor }}
    >
      <AnimatedCheckMark checkboxSize={size} checked={isChecked} partially={partially} colorState={colorState} surface={surface} />
    </Box.Animated>
  );
};

/** A box to tick. */
export const Checkbox = withTheme('checkbox')(ThemedCheckbox);
