import { type Dialog, Portal, type StyleRecord, useLayerOrigin, View, type ViewProps } from '@component-factory/base';
import type { ReactNode } from 'react';
import { ClosePopupContext } from './ClosePopupContext.ts';
import { SILENT } from '#overlay/index.ts';
import type { PopperEngine } from './types.ts';
import { useAnimatedCoordinates } from './useAnimatedCoordinates.ts';

type SurfaceProps = Pick<ViewProps, 'onPointerEnter' | 'onPointerLeave'> & {
  onPress?: () => void;
  engine: PopperEngine;
  isInPlace: boolean;
  maxWidth: number;
  styles?: StyleRecord;
  children?: ReactNode;
};

/** Its place is a translation, so that it never narrows the content. */
const Surface = ({ engine, isInPlace, maxWidth, styles, children, onPress, ...handlers }: SurfaceProps) => {
  const { positions, onRestIsVisible, refs } = engine;
  const origin = useLayerOrigin();
  const { top, left } = positions.popper.styles;
  const coords = isInPlace ? { top, left } : { top: top - origin.y, left: left - origin.x };
  const place = useAnimatedCoordinates({ coords, isAtRest: onRestIsVisible });
  const { animatedStyles: look } = engine.animatedStyles();
  return (
    <View.Animated
      styles={{ position: 'absolute', top: 0, left: 0 }}
      style={{ opacity: look.opacity, transform: [{ translateX: place.left }, { translateY: place.top }, ...look.transform] }}
    >
      <View {...handlers} {...SILENT} onPress={onPress} ref={refs.popperRef} styles={{ maxWidth, ...styles }}>
        <ClosePopupContext value={onPress}>{children}</ClosePopupContext>
      </View>
    </View.Animated>
  );
};

type PopUpProps = SurfaceProps & { elevation: number; dialog?: Dialog; onCloseRequest: () => void };

/** The popup's layer. */
export const PopUp = ({ elevation, dialog, onCloseRequest, ...surface }: PopUpProps) => (
  <Portal
    visible={surface.engine.visibilitySignal}
    elevation={elevation}
    bypass={surface.isInPlace}
    dialog={dialog}
    isLeaving={surface.engine.isLeaving && !surface.onPointerLeave} // a mouse may bring it back
    onCloseRequest={onCloseRequest}
  >
    <Surface {...surface} />
  </Portal>
);
