import { Box, type BoxHandle, type ElementSizeKey, type IconForm, type SxColor } from '@component-factory/base';
import { Callout, type CalloutItemData, ComposedElement, useActionLabels } from '@component-factory/components';
import { NavClose, NavMoreV } from '@component-factory/icons/aurelle';
import { MobileVerticalDots } from '@component-factory/icons/solenne';
import { type ReactNode, useRef } from 'react';
import { withMultiApp } from '#screen-kit/brand/index.ts';
import { IconCalloutClose } from './IconCalloutClose.tsx';

type Glyph = { source: IconForm; fill: SxColor };

type MenuCalloutCoreProps = {
  itemsCallout: readonly CalloutItemData[];
  /** Its owner opens and closes the menu. */
  visible: boolean;
  onShowCallout: () => void;
  onHideCallout: () => void;
  /** The menu has gone: the moment to leave for what was chosen in it. */
  onAnimationEnd?: () => void;
  /** Opens and closes the menu in place of the icons. */
  textCalloutComponent?: ReactNode;
  navIcon: Glyph;
  closeIcon: Glyph & { size?: number };
  composedElementSize?: ElementSizeKey;
  /** Between the icon and the menu. */
  calloutBalloonGap?: number;
};

export type MenuCalloutProps = Omit<MenuCalloutCoreProps, 'navIcon' | 'closeIcon'> &
  Partial<Pick<MenuCalloutCoreProps, 'navIcon' | 'closeIcon'>> & {
    /** What the icon stands on, in the first brand. */
    variant?: 'light' | 'dark';
  };

const MenuCalloutCore = ({
  itemsCallout,
  visible,
  onShowCallout,
  onHideCallout,
  onAnimationEnd,
  textCalloutComponent,
  navIcon,
  closeIcon,
  composedElementSize = 'small',
  calloutBalloonGap = 0,
}: MenuCalloutCoreProps) => {
  const anchor = useRef<BoxHandle>(null);
  const { more } = useActionLabels();
  const text = textCalloutComponent && (
    <Box
      onPress={visible ? onHideCallout : onShowCallout}
      hitSlop={12}
      accessibility={{ accessibilityRole: 'button', accessibilityState: { expanded: visible } }}
    >
      {textCalloutComponent}
    </Box>
  );
  return (
    <>
      <Box ref={anchor}>
        {text || (
          <ComposedElement
            size={composedElementSize}
            icon={{ source: navIcon.source }}
            fill={navIcon.fill}
            onPress={onShowCallout}
            accessibility={{ accessibilityLabel: more }}
          />
        )}
      </Box>
      <Callout
        boxRef={anchor}
        visible={visible}
        items={itemsCallout}
        highlightElement={
          <Box styles={{ height: '100%', alignItems: 'center', justifyContent: 'center' }}>
            {text || <IconCalloutClose icon={closeIcon} onClose={onHideCallout} />}
          </Box>
        }
        balloonGap={calloutBalloonGap}
        onCloseRequest={onHideCallout}
        onAnimationEnd={onAnimationEnd}
      />
    </>
  );
};

const MenuCalloutTvq = ({ variant, ...props }: MenuCalloutProps) => (
  <MenuCalloutCore
    {...props}
    navIcon={{ source: NavMoreV.Outline, fill: variant === 'dark' ? 'color_01.50' : 'color_01.400' }}
    closeIcon={{ source: NavClose.Outline, fill: 'color_01.400' }}
  />
);
const MenuCalloutQx = ({ variant: _variant, ...props }: MenuCalloutProps) => (
  <MenuCalloutCore
    navIcon={{ source: MobileVerticalDots.Fill, fill: 'black' }}
    closeIcon={{ source: NavClose.Outline, fill: 'black' }}
    calloutBalloonGap={12}
    {...props}
  />
);

/** An icon that opens a menu; while it is open, a cross takes its place. */
export const MenuCallout = withMultiApp({ tvq: MenuCalloutTvq, qx: MenuCalloutQx });
