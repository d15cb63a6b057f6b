import { type AnimatedStyle, type StyleRecord, View } from '@component-factory/base';
import type { AnimationProps } from './types.ts';
import { type MovingValues, useMovingValues } from './useMovingValues.ts';

const movingStyle = (values: MovingValues, fixed: StyleRecord): AnimatedStyle => {
  const { opacity, height, width, top, scale, scaleY, rotate, translateX, translateY } = values;
  const transform = [
    ...(scale ? [{ scale }] : []),
    ...(scaleY ? [{ scaleY }] : []),
    ...(rotate ? [{ rotate: rotate.to([0, 1], ['0deg', '1deg']) }] : []),
    ...(translateX ? [{ translateX }] : []),
    ...(translateY ? [{ translateY }] : []),
  ];
  return {
    ...(opacity && fixed.opacity === undefined && { opacity }),
    ...(height && fixed.height === undefined && { height }),
    ...(width && fixed.width === undefined && { width }),
    ...(top && fixed.top === undefined && { top }),
    ...(transform.length > 0 && { transform }),
  };
};

/** Moves its content to each new target. */
export const Animation = (props: AnimationProps) => {
  const { generic, transform, styles = {}, native, children } = props;
  const values = useMovingValues({ ...generic, ...transform }, props);
  return (
    <View.Animated styles={{ flexDirection: 'column', ...styles }} native={native} style={movingStyle(values, styles)}>
      {children}
    </View.Animated>
  );
};
