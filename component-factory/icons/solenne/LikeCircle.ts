import { createIcon } from '@component-factory/base/icon';
import circle from '@phosphor-icons/core/assets/fill/circle-fill.svg';
import thumbsUp from '@phosphor-icons/core/assets/fill/thumbs-up-fill.svg';
import { scaled } from '#artwork/transform.ts';

export const LikeCircle = createIcon('LikeCircle', 24, { fill: circle + scaled(thumbsUp, 0.5) });
