/*
 * Fills its parent with one layer and passes the layer's elevation, floor and window origin down
 * by context, so that what opens inside can be placed against it. The same value decides what the
 * layer covers as an open dialog, and whether it can be read itself. A layer on its way out stops
 * covering others at once, while its content stays drawn with a tap cover after it.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewElement } from '#elements/View.tsx';
import { measureOnPage } from '#platform/measureElement.ts';
import { useCovering, useReadable } from './covering.ts';
import { DoubleTapCover } from './DoubleTapCover.tsx';
import { hiddenStyle } from './hiddenStyle';
import { LayerContext, type Point } from './LayerContext.ts';
import { usePlace } from './place.ts';
import { loseSecondTap, touchWatch } from './secondTap.tsx';
import { type Dialog, useDialogFocus } from './useDialogFocus.ts';

type LayerViewProps = {
  elevation: number;
  dialog?: Dialog;
  /** It keeps its state, unseen. */
  isHidden: boolean;
  /** Whether its screen is in front at this moment. */
  askIsInFront: () => boolean;
  isLeaving?: boolean;
  onCloseRequest?: () => void;
  children?: ReactNode;
};

const WINDOW: Point = { x: 0, y: 0 };

/** The area of a layer, over all that lies lower. */
export const LayerView = ({ elevation, dialog, isHidden, askIsInFront, isLeaving = false, onCloseRequest, children }: LayerViewProps) => {
  const view = useRef<ViewElement>(null);
  const [origin, setOrigin] = useState(WINDOW);
  const { floor } = usePlace();
  const layer = useMemo(() => ({ elevation, origin, floor }), [elevation, origin, floor]);
  const isDialog = useDialogFocus(view, dialog, askIsInFront);
  useCovering(isDialog && !isHidden && !isLeaving, layer);
  // The cleanup runs when isLeaving turns true, or when a layer goes without having been leaving.
  // Either way the second tap is lost once: the effect of a leaving layer has no cleanup.
  useEffect(() => (isLeaving ? undefined : loseSecondTap), [isLeaving]);
  // A layout that finds the same place keeps the known object, so the memoized layer and the
  // context's readers don't change.
  const locate = () =>
    view.current && measureOnPage(view.current, (x, y) => setOrigin((known) => (known.x === x && known.y === y ? known : { x, y })));
  return (
    <View
      ref={view}
      onLayout={locate}
      pointerEvents={isHidden ? 'none' : 'box-none'}
      {...touchWatch}
      {...useReadable(layer)}
      aria-hidden={isHidden}
      style={[styles.layer, { zIndex: elevation }, isHidden && hiddenStyle]}
      onAccessibilityEscape={onCloseRequest}
      {...(isDialog && { role: 'dialog', 'aria-modal': true, 'aria-label': dialog?.label, tabIndex: -1 })}
    >
      <LayerContext value={layer}>{children}</LayerContext>
      {isLeaving && <DoubleTapCover />}
    </View>
  );
};

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 } });
