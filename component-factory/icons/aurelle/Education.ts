import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/graduation-cap-fill.svg';
import outline from '@phosphor-icons/core/assets/light/graduation-cap-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Education = createIcon('Education', 24, { fill: fitted(fill), outline: fitted(outline) });
