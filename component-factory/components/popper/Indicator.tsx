import { View } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { PopperEngine } from './types.ts';

/** The arrow from the popup to its anchor. */
export const Indicator = ({ engine, element }: { engine: PopperEngine; element: ReactNode }) => (
  <View ref={engine.refs.arrowRef} style={{ position: 'absolute', ...engine.positions.arrow }}>
    {element}
  </View>
);
