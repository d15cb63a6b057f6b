import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewElement } from '#elements/View.tsx';
import { LayerContext, type Point } from './LayerContext.ts';
import { type Dialog, useDialogFocus } from './useDialogFocus.ts';

type LayerViewProps = { elevation: number; dialog?: Dialog; onCloseRequest?: () => void; children?: ReactNode };

const WINDOW: Point = { x: 0, y: 0 };

/** The area of a layer, over all that lies lower. */
export const LayerView = ({ elevation, dialog, onCloseRequest, children }: LayerViewProps) => {
  const view = useRef<ViewElement>(null);
  const [origin, setOrigin] = useState(WINDOW);
  const layer = useMemo(() => ({ elevation, origin }), [elevation, origin]);
  const isDialog = useDialogFocus(view, dialog);
  const locate = () => view.current?.measureInWindow((x, y) => setOrigin((known) => (known.x === x && known.y === y ? known : { x, y })));
  return (
    <View
      ref={view}
      onLayout={locate}
      pointerEvents="box-none"
      style={[styles.layer, { zIndex: elevation }]}
      onAccessibilityEscape={onCloseRequest}
      {...(isDialog && { role: 'dialog', 'aria-modal': true, 'aria-label': dialog?.label, tabIndex: -1 })}
    >
      <LayerContext value={layer}>{children}</LayerContext>
    </View>
  );
};

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 } });
