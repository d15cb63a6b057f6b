import { Pressable, type PressableProps } from 'react-native';
import { useLinkProps } from '#interaction/useLinkProps.ts';
import type { BoxPress } from './types.ts';

type PressBoxProps = Omit<PressableProps, keyof BoxPress> & BoxPress;

/** The view of a box that reacts to presses, without a look of its own for them. */
export const PressBox = ({ onPress, link, onTouchStart, onTouchEnd, ...props }: PressBoxProps) => {
  const press = useLinkProps(link).onPress ?? onPress;
  return <Pressable {...props} onPress={press && (() => press())} onPressIn={onTouchStart} onPressOut={onTouchEnd} />;
};
