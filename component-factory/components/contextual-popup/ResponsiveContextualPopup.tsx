import { bodyScroll, useDevice } from '@component-factory/base';
import { type ReactNode, type Ref, useEffect } from 'react';
import { DrawerNative } from '#drawer-native/index.ts';
import { type PopperHandle, PopperV2, type PopperV2Props } from '#popper/index.ts';

export type ResponsiveContextualPopupProps = {
  visible: boolean;
  /** What screen readers call it. */
  label?: string;
  /** It has closed, whatever closed it. */
  onClose?: () => void;
  /** Beside this it pops up on laptops. */
  anchorRef: NonNullable<PopperV2Props['anchorRef']>;
  /** For laptops: a drawer finds its place by itself. */
  popperRef?: Ref<PopperHandle>;
  /** Holds a web page still behind it. */
  lockScroll?: boolean;
  children?: ReactNode;
};

/** Shows what belongs to an element: in a drawer on phones and tablets, beside it on laptops. */
export const ResponsiveContextualPopup = ({
  visible,
  label,
  onClose,
  anchorRef,
  popperRef,
  lockScroll = false,
  children,
}: ResponsiveContextualPopupProps) => {
  const isFloating = useDevice().is(['laptop']);
  useEffect(() => {
    if (lockScroll) (visible ? bodyScroll.disable : bodyScroll.enable)();
  }, [lockScroll, visible]);

  if (!isFloating)
    return (
      <DrawerNative visible={visible} onClose={onClose} dialog={{ label, opener: anchorRef }} isExtensible={false} useScrollView={false}>
        {children}
      </DrawerNative>
    );
  return (
    <PopperV2
      ref={popperRef}
      visible={visible}
      label={label}
      anchorRef={anchorRef}
      triggerMode="ref"
      closeOnPressOutside={false}
      autoAdjustmentsResponsiveness="fast"
      animationPresets="translate" // in a browser, a list that is scaled measures itself wrongly
      allowedPlacements={['bottomEnd', 'topEnd']}
      onContextChange="close"
      overflowGap={8}
      popper={children}
      onVisibilityChange={(isDrawn) => {
        if (!isDrawn) onClose?.();
      }}
    />
  );
};
