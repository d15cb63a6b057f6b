import { type StyleRecord, View } from '@component-factory/base';
import type { ReactNode } from 'react';
import { type KeyframeStyle, poseBetween } from './poses.ts';
import { type CycleTiming, useCycle } from './useCycle.ts';

export type KeyframesProps = CycleTiming & {
  from: KeyframeStyle;
  to: KeyframeStyle;
  styles?: StyleRecord;
  native?: { styles?: StyleRecord };
  /** For web pages only: the last pose always stays. */
  fillMode?: 'forwards';
  children?: ReactNode;
};

/** Moves its content from one pose to another, again and again. */
export const Keyframes = ({ from, to, styles, native, children, ...timing }: KeyframesProps) => {
  const progress = useCycle(timing, JSON.stringify([from, to]));
  const fixed: StyleRecord = { flexDirection: 'column', width: '100%', height: '100%', ...styles };
  return (
    <View.Animated styles={fixed} native={native} style={poseBetween(progress, from, to)}>
      {children}
    </View.Animated>
  );
};
