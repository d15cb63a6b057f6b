import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/check-bold.svg';
import outline from '@phosphor-icons/core/assets/light/check-light.svg';

export const Tick = createIcon('Tick', 24, { fill, outline });
