import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/chart-bar-light.svg';
import { mirrored } from '#artwork/transform.ts';

export const ChartBarVDescending02 = createIcon('ChartBarVDescending02', 24, { outline: mirrored(outline) });
