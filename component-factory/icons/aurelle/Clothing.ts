import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/t-shirt-fill.svg';
import outline from '@phosphor-icons/core/assets/light/t-shirt-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Clothing = createIcon('Clothing', 24, { fill: fitted(fill), outline: fitted(outline) });
