import { Box, type BoxHandle, type IconForm, type SxColor } from '@component-factory/base';
import { ComposedElement, HeaderTitle } from '@component-factory/components';
import { NavClose, NavMoreV } from '@component-factory/icons/aurelle';
import { MobileCancel, MobileHorizontalDots } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import type { Ref } from 'react';
import { ChatbotLogo } from '#header/ChatbotLogo.tsx';

interface Look {
  menu: IconForm;
  close: IconForm;
  closeBackground?: SxColor;
  closeAtRight: boolean;
}
const useLook = createLook<Look>({
  tvq: { menu: NavMoreV.Outline, close: NavClose.Outline, closeBackground: 'color_01.50', closeAtRight: false },
  qx: { menu: MobileHorizontalDots.Fill, close: MobileCancel.Fill, closeAtRight: true },
});

export const WalkthroughHeaderMenuButton = ({ reference }: { reference?: Ref<BoxHandle> }) => (
  <Box ref={reference} sx={{ bg: 'color_01.50', br: 'full' }}>
    <ComposedElement mode="inner" size="medium" icon={{ source: useLook().menu }} fill="color_01.500" />
  </Box>
);

/** The chat's header. */
export const WalkthroughHeader = ({ menuButtonRef }: { menuButtonRef: Ref<BoxHandle> }) => {
  const { close, closeBackground, closeAtRight } = useLook();
  const menu = <WalkthroughHeaderMenuButton reference={menuButtonRef} />;
  const cross = <ComposedElement mode="inner" size="small" icon={{ source: close }} fill="black" sx={{ bg: closeBackground }} />;
  return (
    <HeaderTitle
      disableBackground
      startContent={{ type: 'custom', content: closeAtRight ? menu : cross }}
      middleContent={{ type: 'custom', content: <ChatbotLogo /> }}
      endContent={{ type: 'custom', content: closeAtRight ? cross : menu }}
    />
  );
};
