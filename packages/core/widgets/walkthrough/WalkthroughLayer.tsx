import { absoluteFillStyle, Box, type BoxHandle, offerFocus, type ViewElement } from '@component-factory/base';
import { Overlay, type OverlayProps } from '@component-factory/components';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DialogView } from '#screen-kit/layers/index.ts';
import type { WalkthroughStep } from './WalkthroughStep.ts';
import { WalkthroughStepView } from './WalkthroughStepView.tsx';

export type WalkthroughProps = {
  steps: readonly WalkthroughStep[];
  currentStepIndex?: number;
  /** Ends the tour: called by the cards' cross, and when the tour comes to a step that it doesn't have. */
  closeButton?: { onPress: () => void };
  /** Whether a press beside the card asks to close. */
  closeOnPressOutside?: boolean;
  onCloseRequest?: () => void;
  overlayProps?: OverlayProps;
};

const FIRST_DELAY = 200;
/** Until the step before has faded out. */
const NEXT_DELAY = 400;

/** Dims the screen but for what the current step is about. */
export const WalkthroughLayer = ({
  steps,
  currentStepIndex = 0,
  closeButton,
  closeOnPressOutside = true,
  onCloseRequest,
  overlayProps,
  isContentHidden = false,
}: WalkthroughProps & { isContentHidden?: boolean }) => {
  const dialog = useRef<ViewElement>(null);
  const frame = useRef<BoxHandle>(null);
  const [shown, setShown] = useState<number>();
  useEffect(() => {
    if (shown === currentStepIndex) return undefined;
    const timer = setTimeout(() => setShown(currentStepIndex), shown === undefined ? FIRST_DELAY : NEXT_DELAY);
    return () => clearTimeout(timer);
  }, [shown, currentStepIndex]);

  const step = shown === undefined ? undefined : steps[shown];
  const pressOutside = closeOnPressOutside ? onCloseRequest : undefined;
  return (
    <DialogView ref={dialog} isFilledLater aria-label={steps[shown ?? currentStepIndex]?.title} style={StyleSheet.absoluteFill}>
      <Box ref={frame} styles={absoluteFillStyle}>
        <Overlay zIndex={0} onPress={pressOutside} {...overlayProps} />
        {step && (
          <WalkthroughStepView
            key={shown}
            step={step}
            frame={frame}
            isLeaving={isContentHidden || shown !== currentStepIndex}
            onShown={() => offerFocus(dialog.current)}
            onClose={closeButton?.onPress}
            onPressOutside={pressOutside}
          />
        )}
      </Box>
    </DialogView>
  );
};
