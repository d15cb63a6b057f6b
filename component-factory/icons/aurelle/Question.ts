import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/question-mark-bold.svg';
import outline from '@phosphor-icons/core/assets/light/question-mark-light.svg';

export const Question = createIcon('Question', 24, { fill, outline });
