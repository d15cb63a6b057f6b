import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/piggy-bank-fill.svg';
import outline from '@phosphor-icons/core/assets/light/piggy-bank-light.svg';
import { fitted } from '#artwork/transform.ts';

export const InvestSaving = createIcon('InvestSaving', 24, { fill: fitted(fill), outline: fitted(outline) });
