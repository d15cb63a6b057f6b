import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/files-light.svg';

export const FileDouble1 = createIcon('FileDouble1', 24, { outline });
