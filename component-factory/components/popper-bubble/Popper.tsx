import { type ColorValue, Portal, type PortalProps } from '@component-factory/base';
import type { Ref } from 'react';
import { Overlay } from '#overlay/index.ts';
import { Content, type ContentProps } from './Content.tsx';
import { type PopperEvents, type PopperHandle, usePopperPhase } from './usePopperPhase.ts';

export type PopperProps = PopperEvents &
  Pick<ContentProps, 'anchorRef' | 'arrow' | 'animation' | 'measurementConfig' | 'position' | 'children'> &
  Partial<Pick<ContentProps, 'placement' | 'allowedAutoPlacements' | 'gapContent' | 'spaceFromAnchor' | 'spaceHorizontal'>> &
  Pick<PortalProps, 'appendToId'> & {
    ref?: Ref<PopperHandle>;
    visible?: boolean;
    /** Its z-order among all layers. */
    zIndex?: number | `${number}`;
    /** What the screen behind it is covered with. */
    overlayColor?: ColorValue;
    closeOnPressOutside?: boolean;
    closeOnBackButtonPressed?: boolean;
    /** Finds its place again when the screen turns, instead of closing. */
    disableAutoClose?: boolean;
  };

/** A bubble beside an element, without a look of its own. */
export const Popper = ({
  ref,
  visible = false,
  zIndex = 2,
  overlayColor = 'transparent',
  closeOnPressOutside = true,
  closeOnBackButtonPressed = true,
  disableAutoClose = false,
  onShowStart,
  onCloseRequest,
  onCloseEnd,
  appendToId,
  placement = 'bottom',
  allowedAutoPlacements = false,
  gapContent = 0,
  spaceFromAnchor = 0,
  spaceHorizontal = 0,
  ...content
}: PopperProps) => {
  const { isOpen, isShown, hide } = usePopperPhase({
    ref,
    visible,
    duration: content.animation?.duration ?? 1,
    closesWithScreen: !disableAutoClose,
    onShowStart,
    onCloseRequest,
    onCloseEnd,
  });
  return (
    <Portal
      visible={isOpen}
      elevation={Number(zIndex)}
      appendToId={appendToId}
      dialog={{ opener: content.anchorRef, givesWayToWriting: true }}
      onCloseRequest={closeOnBackButtonPressed && isShown ? hide : undefined}
    >
      {closeOnPressOutside && <Overlay backgroundColor={overlayColor} zIndex={0} onPress={hide} />}
      <Content
        {...content}
        placement={placement}
        allowedAutoPlacements={allowedAutoPlacements}
        gapContent={gapContent}
        spaceFromAnchor={spaceFromAnchor}
        spaceHorizontal={spaceHorizontal}
        isShown={isShown}
      />
    </Portal>
  );
};
