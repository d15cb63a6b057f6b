import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/question-light.svg';

export const QuestionB = createIcon('QuestionB', 24, { outline });
