import { type ColorValue, useSpringValueReaction, View, withTheme, type WithTheme } from '@component-factory/base';
import type { SliderPartProps } from './SliderBar.tsx';

const Handle = ({
  theme: { slider },
  currentInteractiveState: state,
  shade,
  disabled,
  handleBackgroundColor,
}: SliderPartProps & { handleBackgroundColor?: ColorValue; theme: WithTheme<'slider'> }) => {
  const { springConfig: config, handle, interactiveStates, shades } = slider;
  const { enabled, disabled: atRest } = shades[shade].handle;
  const size = useSpringValueReaction(interactiveStates[state].handle.width, { config });
  const borderColor = useSpringValueReaction((disabled ? atRest : enabled[state]).internalBorderColor, { config });
  const { borderRadius } = handle.internalBorderStyles;
  return (
    <View.Animated
      testID="slider-handle-external-circle"
      styles={{ ...handle.styles, borderRadius }}
      sx={{ bg: handleBackgroundColor ?? handle.sx.backgroundColor }}
      style={{ width: size, height: size }}
    >
      <View.Animated
        testID="slider-handle-internal-circle"
        styles={{ ...handle.internalBorderStyles, width: '100%' }}
        style={{ borderColor }}
      />
    </View.Animated>
  );
};

/** What is dragged. */
export const SliderHandle = withTheme('slider')(Handle);
