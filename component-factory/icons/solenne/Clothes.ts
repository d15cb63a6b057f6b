import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/dress-fill.svg';
import { fitted } from '#artwork/transform.ts';

export const Clothes = createIcon('Clothes', 24, { fill: fitted(fill) });
