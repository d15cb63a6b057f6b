import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/hand-coins-fill.svg';
import outline from '@phosphor-icons/core/assets/light/hand-coins-light.svg';
import { fitted } from '#artwork/transform.ts';

export const LoansRents = createIcon('LoansRents', 24, { fill: fitted(fill), outline: fitted(outline) });
