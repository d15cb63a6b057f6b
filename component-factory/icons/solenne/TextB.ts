import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/text-b-light.svg';
import { scaled } from '#artwork/transform.ts';

export const TextB = createIcon('TextB', 24, { outline: scaled(outline, 1, 11) });
