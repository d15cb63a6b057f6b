import { useEffect } from 'react';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { CharacterCell, type CharacterCellProps } from './CharacterCell.tsx';

const DIGITS = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'];
const DELAY = 500;
/** Digits roll a little beyond their place before they rest there. */
const ROLLING = { duration: 3000, easing: Easing.elastic(0.6) };

/** All ten digits below each other, moved so that one of them is seen. */
export const Digit = ({ character, height, appearance }: CharacterCellProps) => {
  const place = -height * Number(character);
  const offset = useSharedValue(place);
  useEffect(() => {
    if (offset.get() !== place) offset.set(withDelay(DELAY, withTiming(place, ROLLING)));
  }, [offset, place]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <Animated.View style={style}>
      {DIGITS.map((digit) => (
        <CharacterCell key={digit} character={digit} height={height} appearance={appearance} />
      ))}
    </Animated.View>
  );
};
