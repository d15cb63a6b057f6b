import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/download-simple-bold.svg';
import outline from '@phosphor-icons/core/assets/light/download-simple-light.svg';

export const Download = createIcon('Download', 24, { fill, outline });
