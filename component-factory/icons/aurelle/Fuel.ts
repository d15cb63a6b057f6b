import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/gas-pump-fill.svg';
import outline from '@phosphor-icons/core/assets/light/gas-pump-light.svg';

export const Fuel = createIcon('Fuel', 24, { fill, outline });
