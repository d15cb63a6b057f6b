import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/check-light.svg';
import { scaled } from '#artwork/transform.ts';

export const SmallTick = createIcon('SmallTick', 24, { outline: scaled(outline, 0.6) });
