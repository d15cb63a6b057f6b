import {
  type ColorValue,
  type SliderShade,
  type SliderState,
  type SpringValue,
  useSpringValueReaction,
  View,
  withTheme,
  type WithTheme,
} from '@component-factory/base';

export type SliderPartProps = { currentInteractiveState: SliderState; shade: SliderShade; disabled: boolean };
type SliderBarProps = SliderPartProps & { progress: SpringValue; unfilledBackgroundColor?: ColorValue };

const Bar = ({
  theme: { slider },
  progress,
  currentInteractiveState,
  shade,
  disabled,
  unfilledBackgroundColor,
}: SliderBarProps & { theme: WithTheme<'slider'> }) => {
  const colors = slider.shades[shade].bar[disabled ? 'disabled' : 'enabled'];
  const height = useSpringValueReaction(slider.interactiveStates[currentInteractiveState].bar.height, { config: slider.springConfig });
  return (
    <View.Animated
      testID="slider-bar-wrapper"
      styles={{ width: '100%', overflow: 'hidden' }}
      sx={{ br: slider.bar.borderRadius, bg: unfilledBackgroundColor || colors.unfilledBackgroundColor }}
      style={{ height }}
    >
      <View.Animated
        styles={{ height: '100%' }}
        sx={{ bg: colors.filledBackgroundColor }}
        style={{ width: progress.to([0, 1], ['0%', '100%']) }}
      />
    </View.Animated>
  );
};

/** The bar, filled up to the handle. */
export const SliderBar = withTheme('slider')(Bar);
