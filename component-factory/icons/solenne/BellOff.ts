import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/bell-slash-fill.svg';

export const BellOff = createIcon('BellOff', 24, { fill });
