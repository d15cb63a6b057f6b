import { Pressable, type PressableProps } from 'react-native';
import { pressProps } from '#interaction/pressProps.ts';
import { useLinkProps } from '#interaction/useLinkProps.ts';
import type { BoxPress } from './types.ts';

type PressBoxProps = Omit<PressableProps, keyof BoxPress> & BoxPress;

/** The view of a box that reacts to presses, without a look of its own for them. */
export const PressBox = ({ onPress, link, onTouchStart, onTouchEnd, ...props }: PressBoxProps) => {
  const press = useLinkProps(link).onPress ?? onPress;
  return (
    <Pressable {...props} {...pressProps(press && (() => press()), props.disabled)} onPressIn={onTouchStart} onPressOut={onTouchEnd} />
  );
};
