import type { ChatBalloonRecord, DesignSystemTheme } from '@component-factory/base';
import { mapValues } from 'es-toolkit';
import { createUseStylesheet } from '#screen-kit/brand/index.ts';

/** The design system's look. A conversation sets the distances between its balloons itself. */
export const useChatBalloonTheme = createUseStylesheet(({ components }: DesignSystemTheme): ChatBalloonRecord => {
  const look: ChatBalloonRecord | undefined = components.chatBalloon;
  if (!look) throw new Error('ChatBalloon theme missing');
  const container = mapValues(look.size.container, ({ style }) => ({ style: { ...style, margin: 0 } }));
  return { ...look, size: { ...look.size, container } };
});
