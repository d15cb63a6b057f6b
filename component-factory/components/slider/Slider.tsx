import {
  Box,
  type BoxProps,
  type ColorValue,
  type SliderRecord,
  type SliderShade,
  type SpringValue,
  View,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import type { AccessibilityActionEvent, KeyDownEvent } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useControlStatus } from '#control-status/index.ts';
import { SliderBar, type SliderPartProps } from './SliderBar.tsx';
import { SliderFooter } from './SliderFooter.tsx';
import { SliderHandle } from './SliderHandle.tsx';
import { type SliderChoice, useSlider } from './useSlider.ts';
import { useSliderGestures } from './useSliderGestures.ts';

export type SliderProps = SliderChoice &
  Pick<BoxProps, 'accessibility' | 'testID'> & {
    disabled?: boolean;
    shade?: SliderShade;
    /** Stand below the ends of the bar. */
    minValueDescription?: string;
    maxValueDescription?: string;
    unfilledBackgroundColor?: ColorValue;
    handleBackgroundColor?: ColorValue;
    zIndex?: number;
  };

/** As wide as a finger, with the handle in its middle. */
const GRIP = 44;
const STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

/** The middle of the handle follows the value, but for the ends, beyond which it reaches by its padding only. */
const handlePlace = (progress: SpringValue, width: number, { interactiveStates, handle }: SliderRecord) => {
  const end = interactiveStates.default.handle.width / 2 - handle.styles.padding;
  const places = [end, end, width - end, width - end].map((middle) => middle - GRIP / 2);
  return progress.to([0, end / width, 1 - end / width, 1], places, 'clamp');
};

const ThemedSlider = ({
  theme: { slider: look },
  disabled = false,
  shade = 'brand',
  minValueDescription,
  maxValueDescription,
  unfilledBackgroundColor,
  handleBackgroundColor,
  zIndex = 2,
  accessibility,
  testID,
  ...choice
}: SliderProps & { theme: WithTheme<'slider'> }) => {
  const { range, chosen, fraction, progress, width, setWidth, choose, chooseAt } = useSlider(choice);
  const { drag, tap, isHeld } = useSliderGestures({ disabled, range, width, progress, onChoose: chooseAt });
  const { status, handlers } = useControlStatus({ disabled });
  const move = ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
    if (!disabled) choose(chosen + (actionName === 'increment' ? range.step : -range.step));
  };
  const moveByKey = (event: KeyDownEvent) => {
    const steps = STEPS[event.nativeEvent.key];
    if (disabled || !steps) return;
    event.preventDefault(); // the page would scroll
    choose(chosen + steps * range.step);
  };
  const accessibilityValue = choice.marks ? { min: 0, max: 100, now: 100 * fraction } : { min: range.min, max: range.max, now: chosen };
  const focus = status === 'focused' ? 'focus' : 'default';
  const part: SliderPartProps = { currentInteractiveState: isHeld ? 'hover' : focus, shade, disabled };
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <GestureDetector gesture={tap} touchAction="pan-y">
        <Box
          testID={testID}
          focusable={!disabled}
          onFocus={handlers.onFocus}
          onBlur={handlers.onBlur}
          onKeyDown={moveByKey}
          onLayoutChanged={(layout) => setWidth(layout.width)}
          accessibility={{
            accessibilityRole: 'adjustable',
            accessibilityState: { disabled },
            ...accessibility,
            native: { accessible: true, accessibilityValue, accessibilityActions: ACTIONS, onAccessibilityAction: move },
          }}
          styles={{ width: '100%', alignItems: 'center', position: 'relative', zIndex, ...look.container.styles }}
        >
          <SliderBar {...part} progress={progress} unfilledBackgroundColor={unfilledBackgroundColor} />
          {width > 0 && (
            <GestureDetector gesture={drag} touchAction="pan-y">
              <View.Animated
                testID="slider-handle-positional-wrapper"
                styles={{
                  position: 'absolute',
                  left: 0,
                  width: GRIP,
                  height: '100%',
                  alignItems: 'center',
                  justifyContent: 'center',
                  zIndex,
                }}
                style={{ transform: [{ translateX: handlePlace(progress, width, look) }] }}
              >
                <SliderHandle {...part} handleBackgroundColor={handleBackgroundColor} />
              </View.Animated>
            </GestureDetector>
          )}
        </Box>
      </GestureDetector>
      {(minValueDescription || maxValueDescription) && (
        <SliderFooter
          shade={shade}
          disabled={disabled}
          minValueDescription={minValueDescription}
          maxValueDescription={maxValueDescription}
        />
      )}
    </Box>
  );
};

/** Chooses a value of a range, or one of some marks, by dragging a handle along a bar or touching the bar. */
export const Slider = withTheme('slider')(ThemedSlider);
