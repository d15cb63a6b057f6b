import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/gas-pump-light.svg';

export const GasStation = createIcon('GasStation', 24, { outline });
