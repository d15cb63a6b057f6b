/*
 * Draws a round control with a dot in its middle, coloured by the checked state, the surface and
 * the state of the control. The caller holds `checked`, and a press does no more than call
 * `onPress`. Theme colours give way to the caller's own, and the result goes through one spring,
 * so that a change glides instead of jumping.
 */
import {
  Box,
  type BoxProps,
  type ColorValue,
  type ElementSizeKey,
  type StyleRecord,
  useColorToken,
  useSpring,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { type ControlLookProps, useControlLook } from '#checkbox/index.ts';

export type RadioButtonProps = ControlLookProps &
  Pick<BoxProps, 'onPress' | 'accessibility' | 'testID'> & {
    checked?: boolean;
    size?: ElementSizeKey;
    backgroundColor?: ColorValue;
    /** The dot's colour. */
    innerColor?: ColorValue;
    borderColor?: ColorValue;
    layout?: StyleRecord;
  };

const ThemedRadioButton = ({
  theme: { radio, core },
  checked = false,
  size = 'small',
  layout,
  onPress,
  testID,
  accessibility,
  ...props
}: RadioButtonProps & { theme: WithTheme<'radio'> }) => {
  const { surface, colorState, handlers } = useControlLook('RadioButton', props);
  const toColor = useColorToken();
  const colors = radio.colors[checked ? 'checked' : 'unchecked'][surface][colorState];
  const { container, marker } = radio.sizes[size];
  // A colour from the caller stands in for the theme's in every state, so it stays the same when
  // the button is checked or disabled unless the caller changes it too.
  const { backgroundColor, borderColor, dotColor, dotSize } = useSpring({
    to: {
      backgroundColor: toColor(props.backgroundColor ?? colors.bg),
      borderColor: toColor(props.borderColor ?? colors.borderColor),
      dotColor: toColor(props.innerColor ?? colors.color),
      dotSize: marker.size,
    },
    config: radio.animation,
  });
  // The accessibility state is merged key by key after the other accessibility props. Without
  // that, a caller who passes only `checked` would lose `selected`.
  return (
    <Box.Animated
      {...(onPress && handlers)}
      testID={testID}
      disabled={props.disabled}
      onPress={onPress}
      hitSlop={core.elementSize[size].touchTarget}
      accessibility={{
        accessibilityRole: 'radio',
        ...accessibility,
        accessibilityState: { selected: checked, checked, ...accessibility?.accessibilityState },
      }}
      styles={{ alignItems: 'center', justifyContent: 'center', borderStyle: 'solid', ...layout }}
      sx={{ ...container, size, br: 'full' }}
      style={{ backgroundColor, borderColor }}
    >
      <Box.Animated sx={{ br: 'full' }} style={{ width: dotSize, height: dotSize, backgroundColor: dotColor }} />
    </Box.Animated>
  );
};

/** One of several choices; the caller keeps which. Without a handler it only shows it, and a press is that of what it stands on. */
export const RadioButton = withTheme('radio')(ThemedRadioButton);
