import { createIcon } from '@component-factory/base/icon';
import outline from '@phosphor-icons/core/assets/light/file-text-light.svg';

export const FileText = createIcon('FileText', 24, { outline });
