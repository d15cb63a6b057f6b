import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/light/power-light.svg';

export const TurnOnOffLight = createIcon('TurnOnOffLight', 24, { fill });
