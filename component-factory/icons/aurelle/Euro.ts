import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/currency-eur-bold.svg';
import outline from '@phosphor-icons/core/assets/light/currency-eur-light.svg';
import { scaled } from '#artwork/transform.ts';

export const Euro = createIcon('Euro', 24, { fill: scaled(fill, 1, 13.5), outline: scaled(outline, 1, 13.5) });
