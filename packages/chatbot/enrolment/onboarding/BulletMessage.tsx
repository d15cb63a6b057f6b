import { Box } from '@component-factory/base';
import { ComposableTypography, ComposedElement } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit/brand';
import { ChatBalloon } from '@vantor/core/widgets/chat';
import type { OnboardingChatItem } from './OnboardingChatItem.ts';

const useLook = createLook({
  tvq: { text: 'body-100-02', bold: 'body-100-04', fill: 'color_01.500', maxWidth: 253 },
  qx: { text: 'body-100-01', bold: 'body-100-01', fill: 'color_02.100', maxWidth: 303 },
} as const);

/** Points of a list in one balloon. */
export const BulletMessage = ({ item }: { item: Extract<OnboardingChatItem, { componentType: 'Bullet' }> }) => {
  const { text, bold, fill, maxWidth } = useLook();
  const rows = item.bullets.map((bullet) => (
    <Box key={bullet.text} styles={{ alignItems: 'center' }} sx={{ gap: 8 }}>
      {bullet.icon && <ComposedElement mode="full" size="xSmall" icon={{ source: bullet.icon }} fill={fill} />}
      <Box styles={{ flexDirection: 'column', flexShrink: 1 }}>
        <ComposableTypography text={bullet.text} baseProps={{ appearance: text }} tags={{ b: { appearance: bold } }} />
      </Box>
    </Box>
  ));
  return (
    <ChatBalloon variant={item.isUserMessage ? 'client' : 'bot'} appearance={item.isSequential ? 'sequentialLeft' : 'singleLeft'}>
      <Box styles={{ flexDirection: 'column', maxWidth }} sx={{ gap: 12 }}>
        {rows}
      </Box>
    </ChatBalloon>
  );
};
