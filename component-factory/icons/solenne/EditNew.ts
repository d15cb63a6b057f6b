import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/note-pencil-light.svg';

export const EditNew = createIcon('EditNew', 24, { outline });
