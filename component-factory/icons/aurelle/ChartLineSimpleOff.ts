import { createIcon } from '@component-factory/base/icon';
import x from '@phosphor-icons/core/assets/bold/x-bold.svg';
import trendUp from '@phosphor-icons/core/assets/light/trend-up-light.svg';
import { scaled } from '#artwork/transform.ts';

export const ChartLineSimpleOff = createIcon('ChartLineSimpleOff', 24, { outline: trendUp + scaled(x, 0.42, 19, 18.6) });
