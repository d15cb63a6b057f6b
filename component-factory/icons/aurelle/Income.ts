import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/hand-deposit-fill.svg';
import outline from '@phosphor-icons/core/assets/light/hand-deposit-light.svg';

export const Income = createIcon('Income', 24, { fill, outline });
