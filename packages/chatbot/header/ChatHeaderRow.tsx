import { ComposedElement, type ComposedElementProps, HeaderTitle, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { MobileCancel } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useIsConnected } from '@vantor/core/screen-kit/hooks';
import type { ReactNode } from 'react';
import { ChatbotLogo } from './ChatbotLogo.tsx';
import { ChatConnectionStatus } from './ChatConnectionStatus.tsx';

interface ChatHeaderRowProps {
  /** What opens it. */
  menu: ReactNode;
  onLeave: () => void;
  bottomContent?: ReactNode;
}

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

/** Who speaks, between the menu and the way out. */
export const ChatHeaderRow = ({ menu, onLeave, bottomContent }: ChatHeaderRowProps) => {
  const { cross, isCrossAtEnd } = useLook();
  const isConnected = useIsConnected() === true;
  const { close } = useActionLabels();
  const way = <ComposedElement {...cross} fill="color_01.500" onPress={onLeave} accessibility={{ accessibilityLabel: close }} />;
  return (
    <HeaderTitle
      disableBackground
      startContent={{ type: 'custom', content: isCrossAtEnd ? menu : way }}
      middleContent={{ type: 'custom', content: isConnected ? <ChatbotLogo /> : <ChatConnectionStatus /> }}
      endContent={{ type: 'custom', content: isCrossAtEnd ? way : menu }}
      bottomContent={bottomContent}
    />
  );
};
