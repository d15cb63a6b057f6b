import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/hand-withdraw-light.svg';

export const Outcome = createIcon('Outcome', 24, { outline });
