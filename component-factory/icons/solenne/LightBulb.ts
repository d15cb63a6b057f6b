import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/lightbulb-light.svg';

export const LightBulb = createIcon('LightBulb', 24, { outline });
