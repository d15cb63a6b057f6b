import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/paw-print-light.svg';

export const Paw = createIcon('Paw', 24, { outline });
