import { ArrowRightUp } from '@component-factory/icons/aurelle';
import { useThrottleCallback } from '@vantor/core/screen-kit/hooks';
import { GalleryCardCarousel } from '@vantor/core/widgets/gallery-carousel';
import { ActionTypeEnum } from '#enums/ActionTypeEnum.ts';
import type { BotButton, ComponentOf } from '#messages/index.ts';
import { useChatTurns } from '#state/useChatTurns.ts';
import { classifyLink } from './classifyLink.ts';
import { getIconType } from './getIconType.ts';
import { useOpenLink } from './useOpenLink.tsx';

interface ChatPanelsCarouselProps {
  items?: NonNullable<ComponentOf<'PanelsCarousel'>['panelsCarousel']>['panels'];
  stopTTS?: () => void;
  pressable?: boolean;
}

const OUTWARDS = { source: ArrowRightUp.Outline, svgProps: { fill: 'black' } } as const;

const iconOf = ({ type, payload = '' }: BotButton) => {
  if (type === 'Redirect') return OUTWARDS;
  return type?.toLowerCase() === 'link' ? getIconType(payload) : undefined;
};

/** Cards with pictures and what leads on from them. */
export const ChatPanelsCarousel = ({ items, stopTTS, pressable = true }: ChatPanelsCarouselProps) => {
  const { sendMessage } = useChatTurns();
  const { openLink } = useOpenLink();
  const { callback: choose } = useThrottleCallback(({ type, payload, text: label }: BotButton) => {
    if (!pressable || !payload) return;
    stopTTS?.();
    if (type === 'Link') openLink({ address: payload, label });
    if (type !== 'Link' || classifyLink(payload) !== 'deepLink') sendMessage({ type: ActionTypeEnum.Linked, payload, label });
  });
  return (
    <GalleryCardCarousel
      items={(items ?? []).map(({ imageUrl, title = '', description = '', buttons }) => ({
        image: { source: imageUrl },
        title: { text: title },
        description: { text: description },
        items: buttons.map((button) => ({ text: button.text ?? '', icon: iconOf(button), onPress: () => choose(button) })),
      }))}
    />
  );
};
