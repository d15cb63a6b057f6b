import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/cell-tower-bold.svg';
import outline from '@phosphor-icons/core/assets/light/cell-tower-light.svg';
import { fitted } from '#artwork/transform.ts';

export const Telecom = createIcon('Telecom', 24, { fill: fitted(fill), outline: fitted(outline) });
