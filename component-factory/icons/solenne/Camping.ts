import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/tent-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Camping = createIcon('Camping', 24, { outline: fitted(outline) });
