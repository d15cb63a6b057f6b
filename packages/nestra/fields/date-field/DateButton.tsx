import { absoluteFillStyle, View, type ViewElement } from '@component-factory/base';
import type { ReactNode, Ref } from 'react';

type DateButtonProps = { label: string; onPress: () => void; ref?: Ref<ViewElement>; children: ReactNode };

/** Lies over what shows a date, which is neither touched nor read by itself. */
export const DateButton = ({ label, onPress, ref, children }: DateButtonProps) => (
  <View styles={{ position: 'relative', width: '100%' }}>
    <View aria-hidden styles={{ width: '100%' }} native={{ attributes: { pointerEvents: 'none' } }}>
      {children}
    </View>
    <View ref={ref} testID="nestra-input-calendar" accessibilityLabel={label} onPress={onPress} styles={absoluteFillStyle} />
  </View>
);
