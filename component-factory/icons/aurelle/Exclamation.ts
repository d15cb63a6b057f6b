import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/exclamation-mark-bold.svg';
import outline from '@phosphor-icons/core/assets/light/exclamation-mark-light.svg';

export const Exclamation = createIcon('Exclamation', 24, { fill, outline });
