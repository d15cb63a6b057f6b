import { createIcon } from '@component-factory/base/icon';
import chatCircle from '@phosphor-icons/core/assets/fill/chat-circle-fill.svg';
import thumbsDown from '@phosphor-icons/core/assets/fill/thumbs-down-fill.svg';
import { scaled } from '#artwork/transform.ts';

export const DislikeBubble = createIcon('DislikeBubble', 24, { fill: chatCircle + scaled(thumbsDown, 0.5) });
