import { ComposedElement, type ComposedElementProps, HeaderTitle, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { MobileCancel } from '@component-factory/icons/solenne';
import { createLook, useIsConnected, usePreventBack } from '@vantor/core/screen-kit';
import { Broadcast } from './Broadcast.tsx';
import { ChatbotLogo } from './ChatbotLogo.tsx';
import { ChatConnectionStatus } from './ChatConnectionStatus.tsx';
import { ChatMenu } from './ChatMenu.tsx';
import { useLeaveChat } from './useLeaveChat.ts';

interface Look {
  cross: Pick<ComposedElementProps, 'icon' | 'mode' | 'size' | 'sx'>;
  isCrossAtEnd: boolean;
}

const useLook = createLook<Look>({
  tvq: {
    cross: { icon: { source: NavClose.Outline }, mode: 'inner', size: 'small', sx: { bg: 'color_01.50' } },
    isCrossAtEnd: false,
  },
  qx: { cross: { icon: { source: MobileCancel.Fill }, mode: 'full', size: 'xSmall' }, isCrossAtEnd: true },
});

/** Stays above the conversation: who speaks, the menu and the way out. */
export const ChatHeader = () => {
  const { cross, isCrossAtEnd } = useLook();
  const isConnected = useIsConnected() === true;
  const leave = useLeaveChat();
  usePreventBack({ onBackAction: leave });
  const { close } = useActionLabels();
  const way = <ComposedElement {...cross} fill="color_01.500" onPress={leave} accessibility={{ accessibilityLabel: close }} />;
  const menu = <ChatMenu />;
  return (
    <HeaderTitle
      disableBackground
      startContent={{ type: 'custom', content: isCrossAtEnd ? menu : way }}
      middleContent={{ type: 'custom', content: isConnected ? <ChatbotLogo /> : <ChatConnectionStatus /> }}
      endContent={{ type: 'custom', content: isCrossAtEnd ? way : menu }}
      bottomContent={<Broadcast />}
    />
  );
};
