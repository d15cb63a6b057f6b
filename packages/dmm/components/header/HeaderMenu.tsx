import { Box, type BoxHandle, type ColorToken, type ElementSizeKey } from '@component-factory/base';
import { Callout, type CalloutItemData, IconButton, RoundButton, useActionLabels } from '@component-factory/components';
import { NavClose, NavMoreV } from '@component-factory/icons/aurelle';
import { Close, MobileVerticalDots } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { type ReactNode, useRef } from 'react';

interface HeaderMenuProps {
  items: readonly CalloutItemData[];
  /** Its owner opens and closes the menu. */
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  /** In place of that, when the customer presses beside the menu. */
  onPressBeside?: () => void;
  /** The menu has gone: the moment to leave for what was chosen in it. */
  onAnimationEnd: () => void;
  /** Of the button. */
  iconSize: ElementSizeKey;
  /** Of the closing button's icon, unless it is the button's own. */
  closeColor?: ColorToken;
  /** The button is told as disabled. */
  isInert?: boolean;
  /** Stands behind the button. */
  children?: ReactNode;
}

const useLook = createLook({
  tvq: { openIcon: NavMoreV.Fill, closeIcon: NavClose.Outline, closeAppearance: 'tertiary-200' },
  qx: { openIcon: MobileVerticalDots.Fill, closeIcon: Close.Outline, closeAppearance: 'primary-200' },
} as const);

/** A button of a page's header that opens a menu. */
export const HeaderMenu = ({
  items,
  isOpen,
  onOpen,
  onClose,
  onPressBeside = onClose,
  onAnimationEnd,
  iconSize,
  closeColor,
  isInert = false,
  children,
}: HeaderMenuProps) => {
  const { openIcon, closeIcon, closeAppearance } = useLook();
  const labels = useActionLabels();
  const anchor = useRef<BoxHandle>(null);
  return (
    <>
      <Box ref={anchor} styles={{ alignItems: 'center', justifyContent: 'center' }}>
        {children}
        <IconButton
          iconSource={openIcon}
          appearance="primary-400"
          size={iconSize}
          onPress={onOpen}
          accessibility={{ accessibilityLabel: labels.more, accessibilityState: { disabled: isInert } }}
        />
      </Box>
      <Callout
        boxRef={anchor}
        visible={isOpen}
        balloonGap={8}
        items={items}
        highlightElement={
          <Box styles={{ height: '100%', alignItems: 'center', justifyContent: 'center' }}>
            <RoundButton
              size="large"
              variant="dark"
              appearance={closeAppearance}
              icon={{ source: closeIcon, svgProps: closeColor && { fill: closeColor } }}
              accessibility={{ accessibilityLabel: labels.close }}
              onPress={onClose}
            />
          </Box>
        }
        onCloseRequest={onPressBeside}
        onAnimationEnd={onAnimationEnd}
      />
    </>
  );
};
