import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/plus-bold.svg';

export const PlusBold = createIcon('PlusBold', 24, { fill });
