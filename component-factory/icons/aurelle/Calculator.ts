import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/calculator-light.svg';

export const Calculator = createIcon('Calculator', 24, { outline });
