import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/lightbulb-fill.svg';
import outline from '@phosphor-icons/core/assets/light/lightbulb-light.svg';

export const Lamp = createIcon('Lamp', 24, { fill, outline });
