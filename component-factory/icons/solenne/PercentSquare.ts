import { createIcon } from '@component-factory/base/icon';
import square from '@phosphor-icons/core/assets/fill/square-fill.svg';
import percent from '@phosphor-icons/core/assets/bold/percent-bold.svg';
import { scaled } from '#artwork/transform.ts';

export const PercentSquare = createIcon('PercentSquare', 24, { fill: square + scaled(percent, 0.55) });
