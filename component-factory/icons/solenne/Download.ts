import { createIcon } from '@component-factory/base/icon';
import fill from '@phosphor-icons/core/assets/bold/download-simple-bold.svg';

export const Download = createIcon('Download', 24, { fill });
