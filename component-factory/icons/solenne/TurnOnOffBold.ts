import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/power-bold.svg';

export const TurnOnOffBold = createIcon('TurnOnOffBold', 24, { fill });
