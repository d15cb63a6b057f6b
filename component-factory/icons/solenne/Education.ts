import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/graduation-cap-fill.svg';
import { fitted } from '#artwork/transform.ts';

export const Education = createIcon('Education', 24, { fill: fitted(fill) });
