import { createIcon } from '@component-factory/base/icon';
import circle from '@phosphor-icons/core/assets/fill/circle-fill.svg';
import star from '@phosphor-icons/core/assets/fill/star-fill.svg';
import { scaled } from '#artwork/transform.ts';

export const StarCircular = createIcon('StarCircular', 24, { fill: circle + scaled(star, 0.55) });
