import { useDebounceOnPress } from '#screen-kit/buttons/index.ts';
import { CoreRoundButtonExpanded, type CoreRoundButtonExpandedProps } from './CoreRoundButtonExpanded.tsx';

export type DebounceRoundButtonExpandedProps = CoreRoundButtonExpandedProps & {
  /** After a press, for how long further ones are ignored, in milliseconds. */
  debounceTimeMs?: number;
};

/** A round button with a label that comes out of it. A double tap presses it once. */
export const DebounceRoundButtonExpanded = ({ debounceTimeMs = 300, onPress, ...props }: DebounceRoundButtonExpandedProps) => {
  const { onPressButton } = useDebounceOnPress({ debounceTimeMs, disabled: props.disabled, onPress: () => onPress?.() });
  return <CoreRoundButtonExpanded {...props} onPress={() => onPressButton.next(undefined)} />;
};
