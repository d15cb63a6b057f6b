import { Portal, type StyleRecord, useLayerOrigin, View, type ViewProps } from '@component-factory/base';
import type { ReactNode } from 'react';
import { SILENT } from '#overlay/index.ts';
import type { PopperEngine } from './types.ts';

type AnchorCopyProps = Pick<ViewProps, 'onPress'> & { engine: PopperEngine; elevation: number; styles?: StyleRecord; children?: ReactNode };

const Copy = ({ engine, styles, children, onPress }: Omit<AnchorCopyProps, 'elevation'>) => {
  const origin = useLayerOrigin();
  const { x, y } = engine.measurements.anchor;
  return (
    <View.Animated
      {...SILENT}
      onPress={onPress}
      styles={{ position: 'absolute', ...styles }}
      style={{ top: y - origin.y, left: x - origin.x, opacity: engine.value }}
    >
      {children}
    </View.Animated>
  );
};

/** The anchor once more, above the backdrop. */
export const AnchorCopy = ({ elevation, ...copy }: AnchorCopyProps) => (
  <Portal visible={copy.engine.visibilitySignal} elevation={elevation}>
    <Copy {...copy} />
  </Portal>
);
