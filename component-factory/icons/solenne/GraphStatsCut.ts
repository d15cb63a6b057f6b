import { createIcon } from '@component-factory/base/icon';
import x from '@phosphor-icons/core/assets/bold/x-bold.svg';
import chartLine from '@phosphor-icons/core/assets/light/chart-line-light.svg';
import { scaled } from '#artwork/transform.ts';

export const GraphStatsCut = createIcon('GraphStatsCut', 24, { outline: chartLine + scaled(x, 0.36, 16.2, 5.4) });
