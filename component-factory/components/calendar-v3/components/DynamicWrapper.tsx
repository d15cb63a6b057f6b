import { type LayoutRecord, useHandler, useMeasurements, useSpringValue, View } from '@component-factory/base';
import { type ReactNode, useEffect } from 'react';
import { useCalendarTheme } from './useCalendarTheme.ts';

export type DynamicWrapperProps = {
  /** The height to start with, in rows of days. */
  rows?: number;
  /** The content is measured again when these change. */
  deps?: readonly unknown[];
  onAnimationEnd?: (measurements: LayoutRecord) => void;
  children?: ReactNode;
};

/** Its height follows its content on a spring. */
export const DynamicWrapper = ({ rows, deps, onAnimationEnd, children }: DynamicWrapperProps) => {
  const { y } = useCalendarTheme().getCalendarSizeFn({ rows });
  const height = useSpringValue(y, { config: { tension: 200, friction: 26 } });
  const [content, , measurements] = useMeasurements({}, deps);
  const follow = useHandler(async (measured: LayoutRecord) => {
    const { finished } = await height.start({ to: measured.height });
    if (finished) onAnimationEnd?.(measured);
  });
  useEffect(() => {
    const subscription = measurements.subscribe((measured) => void follow(measured));
    return () => subscription.unsubscribe();
  }, [measurements, follow]);
  return (
    <View.Animated styles={{ position: 'relative', width: '100%', overflow: 'hidden' }} style={{ height }}>
      <View ref={content} styles={{ position: 'absolute', top: 0, left: 0, width: '100%', flexDirection: 'column' }}>
        {children}
      </View>
    </View.Animated>
  );
};
