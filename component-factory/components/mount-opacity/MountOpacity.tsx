import { useSpringAction, View, type ViewProps } from '@component-factory/base';
import { useEffect } from 'react';

/** Fades its content in when it comes on screen; with `bypass` it is there at once. */
export const MountOpacity = ({ bypass = false, ...props }: Omit<ViewProps, 'style'> & { bypass?: boolean }) => {
  const { source, start } = useSpringAction();
  useEffect(() => void start(1), [start]);
  return bypass ? <View {...props} /> : <View.Animated {...props} style={{ opacity: source }} />;
};
