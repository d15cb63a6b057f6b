import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/rocket-launch-light.svg';

export const Rocket = createIcon('Rocket', 24, { outline });
