import { Box, type BoxHandle } from '@component-factory/base';
import { Callout, ComposedElement, useActionLabels } from '@component-factory/components';
import { MobileHorizontalDots } from '@component-factory/icons/solenne';
import { MenuCallout, usePreventBack, withMultiApp } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { Broadcast } from './Broadcast.tsx';
import { ChatHeaderRow } from './ChatHeaderRow.tsx';
import { useChatMenu } from './useChatMenu.tsx';
import { useLeaveChat } from './useLeaveChat.ts';

interface HeaderProps {
  menu: Omit<ReturnType<typeof useChatMenu>, 'drawers'>;
  onLeave: () => void;
}

const ChatHeaderTvq = ({ menu: { items, visible, open, close, goOn }, onLeave }: HeaderProps) => (
  <ChatHeaderRow
    menu={<MenuCallout itemsCallout={items} visible={visible} onShowCallout={open} onHideCallout={close} onAnimationEnd={goOn} />}
    onLeave={onLeave}
    bottomContent={<Broadcast />}
  />
);

const FULL_WIDTH = { width: '100%' } as const;
const BLURRED = { blur: true, blurAmount: 10 };

/** The open menu has a copy of the row above it, from which it can be closed and the chat be left. */
const ChatHeaderQx = ({ menu: { items, visible, open, close, goOn }, onLeave }: HeaderProps) => {
  const { more } = useActionLabels();
  const header = useRef<BoxHandle>(null);
  const dots = (
    <ComposedElement
      size="xSmall"
      icon={{ source: MobileHorizontalDots.Fill }}
      fill="color_01.500"
      onPress={visible ? close : open}
      accessibility={{ accessibilityLabel: more, accessibilityState: { expanded: visible } }}
    />
  );
  return (
    <>
      <Box ref={header} styles={FULL_WIDTH}>
        <ChatHeaderRow menu={dots} onLeave={onLeave} bottomContent={<Broadcast />} />
      </Box>
      <Callout
        boxRef={header}
        visible={visible}
        items={items}
        overlayProps={BLURRED}
        highlightElement={
          <Box sx={{ bg: 'color_01.50' }}>
            <ChatHeaderRow menu={dots} onLeave={onLeave} />
          </Box>
        }
        onCloseRequest={close}
        onAnimationEnd={goOn}
      />
    </>
  );
};

const HeaderWithMenu = withMultiApp({ tvq: ChatHeaderTvq, qx: ChatHeaderQx });

/** Stays above the conversation: who speaks, the menu and the way out. */
export const ChatHeader = () => {
  const { drawers, ...menu } = useChatMenu();
  const onLeave = useLeaveChat(menu.close);
  usePreventBack({ onBackAction: onLeave });
  return (
    <>
      <HeaderWithMenu menu={menu} onLeave={onLeave} />
      {drawers}
    </>
  );
};
