import { Box } from '@component-factory/base';
import { Button, type ButtonProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ChatBubble } from '#bubbles/ChatBubble.tsx';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import { BulletMessage } from './BulletMessage.tsx';
import type { OnboardingChatItem } from './OnboardingChatItem.ts';

interface OnboardingItemProps {
  item: OnboardingChatItem;
  /** Of a button. */
  onPress?: () => void;
}

const useButtonLook = createLook<ButtonProps>({
  tvq: { appearance: 'outline', size: 'xLarge' },
  qx: { appearance: 'primary', size: 'xLarge', fullWidth: true },
});

const Content = ({ item, onPress }: OnboardingItemProps) => {
  const buttonLook = useButtonLook();
  switch (item.componentType) {
    case 'Text':
      return (
        <ChatBubble
          variant={item.isUserMessage ? 'client' : 'bot'}
          isSequential={item.isSequential}
          text={item.isUserMessage ? item.text : <HtmlToTypography html={item.text} />}
        />
      );
    case 'Bullet':
      return (
        <Box sx={{ mb: item.isSequential ? 's2' : 's6' }}>
          <BulletMessage item={item} />
        </Box>
      );
    default:
      return (
        <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's6' }}>
          <Button {...(item.componentType === 'Button' ? buttonLook : { appearance: 'primary', size: 'small' })} onPress={onPress}>
            {item.text}
          </Button>
        </Box>
      );
  }
};

const ENTRANCE = FadeIn.duration(1000);

/** One step of the scripted conversation, which fades in. */
export const OnboardingItem = (props: OnboardingItemProps) => (
  <Animated.View entering={ENTRANCE}>
    <Content {...props} />
  </Animated.View>
);
