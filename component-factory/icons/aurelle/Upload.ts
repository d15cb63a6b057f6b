import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/upload-simple-bold.svg';
import outline from '@phosphor-icons/core/assets/light/upload-simple-light.svg';

export const Upload = createIcon('Upload', 24, { fill, outline });
