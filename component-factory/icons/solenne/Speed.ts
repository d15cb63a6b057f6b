import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/speedometer-fill.svg';

export const Speed = createIcon('Speed', 24, { fill });
