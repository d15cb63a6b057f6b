import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/list-checks-light.svg';

export const OthersChecklist = createIcon('OthersChecklist', 24, { outline });
