import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/piggy-bank-light.svg';
import { fitted } from '#artwork/transform.ts';

export const PigOutline = createIcon('PigOutline', 24, { outline: fitted(outline) });
