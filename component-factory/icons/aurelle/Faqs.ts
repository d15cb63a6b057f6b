import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/question-fill.svg';
import outline from '@phosphor-icons/core/assets/light/question-light.svg';

export const Faqs = createIcon('Faqs', 24, { fill, outline });
