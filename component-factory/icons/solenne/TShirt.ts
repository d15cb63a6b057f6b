import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/t-shirt-light.svg';
import { fitted } from '#artwork/transform.ts';

export const TShirt = createIcon('TShirt', 24, { outline: fitted(outline) });
