import { type BoxProps, n, type ToggleSize, type ToggleVariant } from '@component-factory/base';
import { Animation } from '#animation/index.ts';
import { useHeldValue } from '#checkbox/index.ts';
import { fingerSlop } from '#finger-area/index.ts';
import { Thumb } from './Thumb.tsx';
import { Toggle } from './Toggle.tsx';
import { nativeStyles, type ToggleSelectors, useToggleLook } from './toggleLook.ts';
import { Track } from './Track.tsx';

export type ToggleButtonProps = Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID'> & {
  /** The position of a switch that its owner moves. */
  on?: boolean;
  /** The first position of a switch that moves by itself. */
  initialOn?: boolean;
  size?: ToggleSize;
  variant?: ToggleVariant;
};

const MIDDLE = { height: '100%', justifyContent: 'center' } as const;

/** A switch. Without `onPress` it only shows a position, and touches go to what it stands on. */
export const ToggleButton = ({
  on,
  initialOn,
  size = 'medium',
  variant = 'light',
  disabled = false,
  onPress,
  accessibility,
  testID,
}: ToggleButtonProps) => {
  const [isOn, flip] = useHeldValue({ initial: on ?? initialOn, given: on });
  const selectors: ToggleSelectors = { variant, size, status: disabled ? 'disabled' : 'default', options: isOn ? 'on' : 'off' };
  const { container, thumb } = useToggleLook(selectors, 'Toggle');
  const press: BoxProps | undefined = onPress && {
    disabled,
    hitSlop: fingerSlop(n(nativeStyles(container).height)),
    onPress: () => {
      flip();
      onPress();
    },
    accessibility: {
      accessibilityRole: 'switch',
      ...accessibility,
      accessibilityState: { checked: isOn, ...accessibility?.accessibilityState },
    },
  };
  return (
    <Toggle {...selectors} {...(press ?? { pointerEvents: 'none' })} testID={testID}>
      <Track {...selectors}>
        <Animation styles={MIDDLE} transform={thumb.root.animation.transform}>
          <Thumb {...selectors} />
        </Animation>
      </Track>
    </Toggle>
  );
};
