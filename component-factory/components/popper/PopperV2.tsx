import { type StyleRecord, useScreenDimensions, useValueChangeReaction, View } from '@component-factory/base';
import { type ReactNode, useEffect } from 'react';
import { AnchorCopy } from './AnchorCopy.tsx';
import type { PopperMeasurements } from './geometry.ts';
import { Indicator } from './Indicator.tsx';
import { PopperBackdrop, type PopperBackdropProps } from './PopperBackdrop.tsx';
import { PopUp } from './PopUp.tsx';
import type { PopperHandle, PopperOptions } from './types.ts';
import { usePopperEngine } from './usePopperEngine.ts';

type AnchorState = { isVisible: boolean; measurements: PopperMeasurements; prepare: PopperHandle['prepare'] };

export type PopperV2Props = Partial<Omit<PopperOptions, 'overrideAutoPlacement'>> & {
  /** The anchor, unless `anchorRef` names one. */
  children?: ReactNode | ((state: AnchorState) => ReactNode);
  /** What screen readers call the popup. */
  label?: string;
  /** What pops up. */
  popper?: ReactNode | ((state: { measurements: PopperMeasurements }) => ReactNode);
  /** What a press on the anchor does: "internal" shows, "ref" leaves it to the caller. */
  triggerMode?: 'internal' | 'toggle' | 'ref';
  /** Measures the anchor before it is needed. */
  prepare?: 'onMount' | 'onInteraction';
  closeOnPressOutside?: boolean;
  closeOnPopperPress?: boolean;
  /** Stays open while a mouse is over the popup, and closes when it leaves. */
  persistStatusOnMouseInteraction?: boolean;
  /** Told whether there is something to draw, and whether the popup last came to rest shown. */
  onVisibilityChange?: (isDrawn: boolean, isAtRest: boolean) => void;
  renderBackdrop?: (backdrop: Pick<PopperBackdropProps, 'isVisible' | 'animationValue' | 'styles'>) => ReactNode;
  backdropElevation?: number;
  popperElevation?: number;
  /** An arrow, drawn pointing up. */
  indicator?: ReactNode;
  /** Draws the anchor once more, above the backdrop. */
  cloneAnchor?: boolean;
  anchorStyles?: StyleRecord;
  popperStyles?: StyleRecord;
  /** Draws the anchor alone. */
  disabled?: boolean;
};

const Popper = ({
  children,
  label,
  popper,
  triggerMode = 'internal',
  prepare,
  closeOnPressOutside = true,
  closeOnPopperPress = true,
  persistStatusOnMouseInteraction = false,
  onVisibilityChange,
  renderBackdrop,
  backdropElevation = 10,
  popperElevation = 100_000,
  indicator,
  cloneAnchor = false,
  anchorStyles,
  popperStyles,
  disabled = false,
  visible,
  defaultPlacement,
  gap = 16,
  overflowGap = 16,
  boundaryGap = 16,
  boundaryThreshold = 0,
  autoAdjustmentsResponsiveness = 'slow',
  animationPresets = 'default',
  onContextChange = 'close',
  positionStrategy = 'portal',
  ...options
}: PopperV2Props) => {
  const engine = usePopperEngine({
    ...options,
    visible: visible && !disabled,
    gap,
    overflowGap,
    boundaryGap,
    boundaryThreshold,
    autoAdjustmentsResponsiveness,
    animationPresets,
    onContextChange,
    positionStrategy,
    defaultPlacement: defaultPlacement ?? 'top',
    overrideAutoPlacement: defaultPlacement !== undefined,
  });
  const { visibilitySignal: isDrawn, onRestIsVisible, valueBackdrop, measurements, handlers, refs } = engine;
  const { width } = useScreenDimensions();

  useValueChangeReaction([isDrawn, onRestIsVisible], () => onVisibilityChange?.(isDrawn, onRestIsVisible));
  useEffect(() => {
    if (prepare === 'onMount') void handlers.prepare();
  }, [prepare, handlers]);

  const anchor = typeof children === 'function' ? children({ isVisible: isDrawn, measurements, prepare: handlers.prepare }) : children;
  if (disabled) return anchor;

  const press = {
    internal: () => void handlers.show(),
    toggle: () => void handlers.change(!handlers.isVisible()),
    ref: undefined,
  }[triggerMode];
  const hide = () => void handlers.hide();
  const isInPlace = positionStrategy === 'relative';
  const isOutsideClosing = closeOnPressOutside && !isInPlace && !persistStatusOnMouseInteraction;
  const backdrop = { isVisible: isDrawn, animationValue: valueBackdrop };

  const popup = (
    <PopUp
      engine={engine}
      isInPlace={isInPlace}
      maxWidth={width - 2 * boundaryGap}
      styles={popperStyles}
      elevation={popperElevation + 2}
      dialog={persistStatusOnMouseInteraction ? undefined : { label, opener: options.anchorRef ?? refs.anchorRef, givesWayToWriting: true }}
      onCloseRequest={hide}
      onPress={closeOnPopperPress ? hide : undefined}
      {...(persistStatusOnMouseInteraction && { onPointerEnter: () => void handlers.change(true), onPointerLeave: hide })}
    >
      {indicator !== undefined && <Indicator engine={engine} element={indicator} />}
      {typeof popper === 'function' ? popper({ measurements }) : popper}
    </PopUp>
  );
  return (
    <>
      {renderBackdrop
        ? renderBackdrop({ ...backdrop, styles: { zIndex: backdropElevation } })
        : isOutsideClosing && <PopperBackdrop {...backdrop} styles={{ zIndex: popperElevation }} onPress={hide} />}
      {!options.anchorRef && (
        <View
          ref={refs.anchorRef}
          accessibilityState={press && { expanded: isDrawn }}
          inlineStyles={anchorStyles}
          onPress={press}
          onPressStart={prepare === 'onInteraction' ? () => void handlers.prepare() : undefined}
        >
          {anchor}
          {isInPlace && popup}
        </View>
      )}
      {cloneAnchor && (
        <AnchorCopy engine={engine} elevation={popperElevation + 1} styles={anchorStyles} onPress={press}>
          {anchor}
        </AnchorCopy>
      )}
      {(!isInPlace || options.anchorRef) && popup}
    </>
  );
};

/** Shows a popup beside its anchor, above the screen. */
export const PopperV2 = Object.assign(Popper, { displayName: 'PopperV2', Backdrop: PopperBackdrop });
