import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/cloud-light.svg';
import { scaled } from '#artwork/transform.ts';

export const Cloud = createIcon('Cloud', 24, { outline: scaled(outline, 0.83, 9.8, 7.14) });
