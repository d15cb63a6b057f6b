import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/fill/file-text-fill.svg';
import outline from '@phosphor-icons/core/assets/light/file-text-light.svg';

export const Doc = createIcon('Doc', 24, { fill, outline });
