import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/x-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const CancelSmall = createIcon('CancelSmall', 24, { fill: scaled(fill, 0.6) });
